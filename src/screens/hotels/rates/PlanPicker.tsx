import { useState } from 'react';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { highSelect } from '../../../components/forms/selects/selectStyles';

interface PlanPickerProps<Choice> {
  options: Choice[];
  value?: Choice;
  placeholder?: string;
  /** May take its time, and may leave everything as it was. */
  onChange: (choice: Choice) => unknown;
}

/** A select control that shows what its screen has chosen, also when a pick came to nothing. */
export function PlanPicker<Choice extends { name: string }>({
  options,
  value,
  placeholder,
  onChange,
}: PlanPickerProps<Choice>) {
  // The control remembers its pick, so a new one is drawn once the screen has answered it.
  const [answered, setAnswered] = useState(0);
  const pick = async (index: number) => {
    await onChange(options[index]);
    setAnswered((count) => count + 1);
  };

  return (
    <DropdownV2
      key={[answered, value?.name, ...options.map(({ name }) => name)].join()}
      options={options.map(({ name }) => name)}
      value={value?.name}
      placeholder={placeholder}
      disabled={options.length === 0}
      onChange={(_, index) => pick(index)}
      pickerContainerStyle={highSelect}
    />
  );
}
