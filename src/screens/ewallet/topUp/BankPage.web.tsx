import { useEffect, useEffectEvent, useRef } from 'react';
import type { BankPageProps } from './BankPage.types';

/**
 * The page on which the member pays at the bank. Browsers don't tell where a page in a frame goes: the last one
 * sends its address itself.
 */
export function BankPage({ url, onAddress }: BankPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const read = useEffectEvent(({ source, data }: MessageEvent<{ address?: unknown } | null>) => {
    // The frame has no origin to know it by; any other window may send messages too.
    if (!source || source !== frame.current?.contentWindow) return;
    if (typeof data?.address === 'string') onAddress(data.address);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => read(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Online banking"
      src={url}
      sandbox="allow-scripts allow-forms"
      referrerPolicy="no-referrer"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
