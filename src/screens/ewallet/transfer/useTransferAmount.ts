import { useState } from 'react';
import { Keyboard } from 'react-native';
import { toAmountText } from '../../../utils/money';
import { commaFunction } from '../../../utils/numbers';

const NOTHING = '0.00';

/** The field for an amount in ringgit: it shows what is typed, and sets it in order once the member is done. */
export function useTransferAmount() {
  const [amount, setAmount] = useState(0);
  const [text, setText] = useState('0');

  function show(value: number) {
    const rounded = toAmountText(value);
    setAmount(Number(rounded));
    setText(commaFunction(rounded));
  }

  /** Only amounts to send are taken: text that is no number, or less than something, empties the field. */
  function change(typed: string) {
    const value = Number(typed || NOTHING);
    if (value > 0) {
      setAmount(value);
      return setText(typed);
    }
    show(0);
    Keyboard.dismiss();
  }

  function focus() {
    setText(text ? '' : NOTHING);
    setAmount(0);
  }

  return { amount, text, change, focus, blur: () => show(text ? amount : 0) };
}
