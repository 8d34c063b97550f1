import { useState } from 'react';
import { showAmount } from '../../../utils/money/amounts';
import { typeAmount, withinLimits } from './amounts';

/** An amount that is typed or chosen, and brought within its limits when the field is left. */
export function useAmount(least: number, most: number) {
  const [amount, setAmount] = useState(0);
  const [text, setText] = useState(showAmount(0));

  const choose = (value: number) => {
    setAmount(value);
    setText(showAmount(value));
  };
  const settle = () => choose(withinLimits(amount, least, most));

  return {
    amount,
    /** Not so while a field that is still being typed in holds too little or too much. */
    isUsable: amount > 0 && amount === withinLimits(amount, least, most),
    choose,
    fieldProps: {
      value: text,
      onFocus: () => {
        setAmount(0);
        setText(text ? '' : showAmount(0));
      },
      onChangeText: (typed: string) => {
        const shown = typeAmount(text, typed);
        setAmount(Number(shown));
        setText(shown);
      },
      onBlur: () => (text ? settle() : choose(0)),
      onSubmitEditing: settle,
    },
  };
}
