import { InputField, type InputFieldProps } from './InputField';

type PinFieldProps = Pick<InputFieldProps, 'maxLength' | 'onSubmitEditing'> & {
  label: string;
  pin: string;
  onChange: (pin: string) => void;
};

/** Takes a PIN: digits that the phone hides and doesn't learn. */
export const PinField = ({ label, pin, onChange, ...more }: PinFieldProps) => (
  <InputField
    {...more}
    password
    isPrivate
    fieldName="pin"
    placeHolderText={label}
    keyboardType="number-pad"
    value={pin}
    onChange={(_, text) => onChange(text)}
  />
);
