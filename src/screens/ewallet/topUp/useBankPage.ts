import { useEffect, useRef, useState } from 'react';
import type { EwalletTransaction } from '../../../services/wallet/client';
import { readBankReturn } from './bankReturn';

/** The bank's page, on which the member pays. */
export function useBankPage() {
  const [url, setUrl] = useState<string>();
  // Pages tell their address more than once, also between two drawings.
  const end = useRef<(result?: EwalletTransaction) => void>(undefined);

  function finish(result?: EwalletTransaction) {
    end.current?.(result);
    end.current = undefined;
    setUrl(undefined);
  }
  useEffect(() => () => end.current?.(), []);

  return {
    url,
    /** Shows the page until it ends; it gives nothing when it has told no result. */
    show: (address: string) =>
      new Promise<EwalletTransaction | undefined>((resolve) => {
        end.current = resolve;
        setUrl(address);
      }),
    close: () => finish(),
    follow(address: string) {
      const result = readBankReturn(address);
      if (result) finish(result.transaction);
    },
  };
}
