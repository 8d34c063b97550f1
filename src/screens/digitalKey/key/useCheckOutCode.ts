import { useState } from 'react';

const LENGTH = 4;

const drawCode = () => Array.from({ length: LENGTH }, () => String(Math.floor(Math.random() * 10)));

/** A code that the guest copies before a check-out, so that nobody leaves by a stray touch. */
export function useCheckOutCode() {
  const [code, setCode] = useState(drawCode);
  const [typed, setTyped] = useState('');
  return {
    code,
    typed,
    setTyped,
    isWrong: typed.length === LENGTH && typed !== code.join(''),
    isRight: typed === code.join(''),
    /** Another code, for the next time. */
    renew: () => {
      setCode(drawCode());
      setTyped('');
    },
  };
}
