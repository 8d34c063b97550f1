import { useFramedPage } from '../../../platform/payment/useFramedPage.web';
import type { BankPageProps } from './BankPage.types';

/** The page on which the member pays at the bank. Its messages hold the address that the frame has gone to. */
export function BankPage({ url, onAddress, onLost }: BankPageProps) {
  const frame = useFramedPage({
    onMessage(data) {
      const { address } = (data ?? {}) as { address?: unknown };
      if (typeof address === 'string') onAddress(address);
    },
    onLost,
  });
  return <iframe {...frame} title="Online banking" src={url} style={{ flex: 1, width: '100%', border: 0 }} />;
}
