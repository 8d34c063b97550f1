import { useCallback, useEffect, useRef, useState } from 'react';

const DEFAULT_EXPIRY = 180;
const DEFAULT_RESEND = 60;

type Deadlines = { expiry: number; resend: number };

const secondsTo = (deadline: number) => Math.ceil((deadline - Date.now()) / 1000);

/** Seconds for which the code is good, and until the next one may be asked for. */
export function useCountdowns(onTick: (secondsLeft: number) => void) {
  const [deadlines, setDeadlines] = useState<Deadlines>();
  const [seconds, setSeconds] = useState({ expiry: DEFAULT_EXPIRY, resend: DEFAULT_RESEND });
  const report = useRef(onTick);
  report.current = onTick;

  useEffect(() => {
    if (!deadlines) return;
    // Timers rest while the phone sleeps, so each tick looks at the clock.
    const timer = setInterval(() => {
      const expiry = secondsTo(deadlines.expiry);
      setSeconds({ expiry: Math.max(0, expiry), resend: secondsTo(deadlines.resend) });
      report.current(expiry);
    }, 1000);
    return () => clearInterval(timer);
  }, [deadlines]);

  const start = useCallback((expiry?: number, resend?: number) => {
    const begun = { expiry: Number(expiry) || DEFAULT_EXPIRY, resend: Number(resend) || DEFAULT_RESEND };
    setSeconds(begun);
    setDeadlines({
      expiry: Date.now() + begun.expiry * 1000,
      resend: Date.now() + begun.resend * 1000,
    });
  }, []);
  const stop = useCallback(() => setDeadlines(undefined), []);
  return { seconds, start, stop };
}

export const minutesAndSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
