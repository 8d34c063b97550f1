import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLeavingForeground } from '../../../platform/device/useLeavingForeground';
import {
  type EwalletResponse,
  type EwalletTransaction,
  ewalletErrorText,
  isDelivered,
} from '../../../services/wallet/client';
import { timeLeftUntil } from '../../../utils/dates/timeLeft';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetTransactionByQR } from '../api';
import { CODE_SECONDS, customQRCode } from './customQRCode';
import { useWalletKeys } from './useWalletKeys';

type Handlers = {
  /** Somebody has used the code, and that has ended well or badly. */
  onDone: (answer: EwalletResponse<EwalletTransaction>) => void;
  /** The payment waits for the member's PIN. */
  onPinWanted: (code: string) => void;
  /** The wallet's own words. */
  onRefused: (message: string) => void;
  /** An answer without success, or whatever was thrown. */
  onFailed: (failure: unknown) => void;
};

type PayQrCode = {
  text: string;
  endsAt: number;
  isOver: boolean;
};

const TICK = 1000;
/** Who has scanned a code at its last moment may charge it a little later, so an ended one is still asked about. */
const AFTERMATH = 60_000;
const TICKS_BETWEEN_LATE_LOOKS = 5;

/**
 * A code for a merchant or a kiosk to scan. It lives for a minute and ends early when the app leaves the front;
 * meanwhile the wallet is asked what became of it.
 */
export function usePaymentCode(handlers: Handlers) {
  const { keys, hasFailed, fetchKeys } = useWalletKeys();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  /** The code on display and, before it, ended ones that may still have been used. */
  const codes = useRef<PayQrCode[]>([]);
  const [text, setText] = useState('');
  const [timeLeft, setTimeLeft] = useState('');
  const [isExpired, setIsExpired] = useState(false);
  const lastTrouble = useRef<string>(undefined);

  const endCode = () => {
    for (const code of codes.current) code.isOver = true;
    setTimeLeft('');
    setIsExpired(true);
  };

  function renew() {
    if (!keys) return;
    const now = new Date();
    const code = {
      text: customQRCode(keys, now),
      endsAt: now.getTime() + CODE_SECONDS * 1000,
      isOver: false,
    };
    codes.current.push(code);
    setText(code.text);
    setTimeLeft('');
    setIsExpired(false);
  }

  /** Goes on to a receipt or the PIN. Answers that are still on their way don't count any more. */
  function leaveFor(next: () => void) {
    endCode();
    codes.current = [];
    next();
  }

  /** A trouble that lasts isn't told every second. */
  function tell(trouble: string, show?: () => void) {
    if (lastTrouble.current !== trouble) show?.();
    lastTrouble.current = trouble;
  }

  function read(code: PayQrCode, answer: EwalletResponse<EwalletTransaction>) {
    if (answer.error) {
      const message = ewalletErrorText(answer.error);
      return tell(message, () => handlers.onRefused(message));
    }
    if (!isDelivered(answer)) return tell('failure', () => handlers.onFailed(answer));
    tell('');
    const status = answer.item?.status;
    if (status === 'SUCCESS' || status === 'FAILED') leaveFor(() => handlers.onDone(answer));
    // Else the next look opens the page for it, once the member is back.
    if (status === 'PENDING_PIN' && isInFront()) leaveFor(() => handlers.onPinWanted(code.text));
  }

  async function ask(code: PayQrCode, isCurrent: () => boolean) {
    const isWanted = () => isCurrent() && codes.current.includes(code);
    const isLastLook = Date.now() > code.endsAt + AFTERMATH;
    try {
      const answer = await GetTransactionByQR(code.text);
      if (!isWanted()) return;
      read(code, answer);
      if (isLastLook) codes.current = codes.current.filter((other) => other !== code);
    } catch (failure) {
      if (isWanted()) tell('failure', () => handlers.onFailed(failure));
    }
  }

  const tick = useEffectEvent((ticks: number, isCurrent: () => boolean) => {
    const isLateLook = ticks % TICKS_BETWEEN_LATE_LOOKS === 0;
    for (const code of codes.current) if (!code.isOver || isLateLook) void ask(code, isCurrent);
    const shown = codes.current.at(-1);
    if (!shown || shown.isOver) return;
    const left = timeLeftUntil(shown.endsAt);
    if (left) setTimeLeft(left);
    else endCode();
  });

  const makeFirstCode = useEffectEvent(renew);
  const canMake = !!keys;
  useEffect(() => {
    if (canMake) makeFirstCode();
  }, [canMake]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each code has full seconds
  useEffect(() => {
    const isCurrent = begin();
    let ticks = 0;
    const timer = setInterval(() => {
      ticks += 1;
      tick(ticks, isCurrent);
    }, TICK);
    return () => clearInterval(timer);
  }, [text]);

  useLeavingForeground(endCode);

  return { code: text, timeLeft, isExpired, renew, hasFailed, retry: fetchKeys };
}
