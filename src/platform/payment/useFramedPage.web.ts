import { useEffect, useEffectEvent, useRef } from 'react';

/** How long a page may take to send its message once the frame has loaded it. */
const PATIENCE = 1000;

interface FramedPageListeners {
  onMessage: (data: unknown) => void;
  /** The frame shows the browser's own error page. */
  onLost: () => void;
}

/**
 * The frame of a payment page. Browsers tell neither where the page in a frame goes nor whether it could be loaded:
 * each page sends a message to the window around it, so that silence means a lost one.
 */
export function useFramedPage(listeners: FramedPageListeners) {
  const ref = useRef<HTMLIFrameElement>(null);
  // The message may come before or after the frame has loaded.
  const hasSpoken = useRef(false);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);

  function stopWaiting() {
    clearTimeout(silence.current);
    silence.current = undefined;
  }

  const read = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    // The page has no origin to know it by; any other window may send messages too.
    if (!source || source !== ref.current?.contentWindow) return;
    hasSpoken.current = silence.current === undefined;
    stopWaiting();
    listeners.onMessage(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => read(event);
    window.addEventListener('message', listener);
    return () => {
      window.removeEventListener('message', listener);
      clearTimeout(silence.current);
    };
  }, []);

  return {
    ref,
    sandbox: 'allow-scripts allow-forms',
    referrerPolicy: 'no-referrer',
    onLoad() {
      stopWaiting();
      if (!hasSpoken.current) silence.current = setTimeout(listeners.onLost, PATIENCE);
      hasSpoken.current = false;
    },
  } as const;
}
