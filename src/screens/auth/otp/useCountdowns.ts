import { useCallback, useEffect, useRef, useState } from 'react';

const DEFAULT_EXPIRY = 180;
const DEFAULT_RESEND = 60;

/** Seconds for which the code is good, and until the next one may be asked for. */
export function useCountdowns(onTick: (secondsLeft: number) => void) {
  const [seconds, setSeconds] = useState({ expiry: DEFAULT_EXPIRY, resend: DEFAULT_RESEND });
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const report = useRef(onTick);
  report.current = onTick;

  const stop = useCallback(() => clearInterval(timer.current), []);
  const start = useCallback(
    (expiryTime?: number, resendTime?: number) => {
      stop();
      const expiry = Number(expiryTime) || DEFAULT_EXPIRY;
      const resend = Number(resendTime) || DEFAULT_RESEND;
      const begun = Date.now();
      setSeconds({ expiry, resend });
      timer.current = setInterval(() => {
        // Timers rest while the phone sleeps, so each tick looks at the clock.
        const passed = Math.round((Date.now() - begun) / 1000);
        setSeconds({ expiry: Math.max(0, expiry - passed), resend: resend - passed });
        report.current(expiry - passed);
      }, 1000);
    },
    [stop],
  );
  useEffect(() => stop, [stop]);
  return { seconds, start, stop };
}

export const minutesAndSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
