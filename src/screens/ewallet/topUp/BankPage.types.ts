export interface BankPageProps {
  url: string;
  /** Tells every address that the page goes to; some more than once. */
  onAddress: (address: string) => void;
  /** The page couldn't be loaded. Loading it again could pay again. */
  onLost: () => void;
}
