/**
 * The words and address that both versions of `shareText` take.
 */
export interface SharedText {
  title: string;
  message: string;
  url: string;
}
