import DateTimePicker from '@react-native-community/datetimepicker';
import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { DatePickerProps } from './DatePicker.types';
import { DatePickerDialog } from './DatePickerDialog';

/** A dialog in which one picks a day: the system's own on Android, its wheels in a dialog of the app on iOS. */
export function DatePicker({ isOpen, ...picker }: DatePickerProps) {
  if (!isOpen) return null;
  return Platform.OS === 'ios' ? <WheelDialog {...picker} /> : <SystemDialog {...picker} />;
}

type OpenPickerProps = Omit<DatePickerProps, 'isOpen'>;

function SystemDialog(picker: OpenPickerProps) {
  const latest = useRef(picker);
  latest.current = picker;
  // Another day or function would take the open calendar back to where it began.
  const [opening] = useState(() => ({
    value: picker.date,
    onValueChange: (_event: unknown, picked: Date) => latest.current.onConfirm(picked),
    onDismiss: () => latest.current.onCancel(),
  }));
  const { minimumDate, maximumDate } = picker;
  return <DateTimePicker mode="date" {...{ minimumDate, maximumDate }} {...opening} />;
}

function WheelDialog({ date, minimumDate, maximumDate, onConfirm, onCancel }: OpenPickerProps) {
  const [picked, setPicked] = useState(date);
  return (
    <DatePickerDialog onConfirm={() => onConfirm(picked)} onCancel={onCancel}>
      <DateTimePicker
        mode="date"
        display="spinner"
        themeVariant="light"
        value={picked}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onValueChange={(_event, next) => setPicked(next)}
      />
    </DatePickerDialog>
  );
}
