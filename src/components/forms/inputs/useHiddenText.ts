import { useState } from 'react';

/** Whether a field hides its text. A change of `password` undoes what the eye button had chosen. */
export function useHiddenText(password: boolean) {
  const [isHidden, setIsHidden] = useState(password);
  const [lastPassword, setLastPassword] = useState(password);
  if (password !== lastPassword) {
    setLastPassword(password);
    setIsHidden(password);
  }
  return [isHidden, setIsHidden] as const;
}
