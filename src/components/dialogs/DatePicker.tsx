import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform } from 'react-native';
import type { DatePickerProps } from './DatePicker.types';
import { DatePickerDialog } from './DatePickerDialog';

/** A dialog in which one picks a day: the system's own on Android, its wheels in a dialog of the app on iOS. */
export function DatePicker({ isOpen, ...picker }: DatePickerProps) {
  if (!isOpen) return null;
  return Platform.OS === 'ios' ? <WheelDialog {...picker} /> : <SystemDialog {...picker} />;
}

type OpenPickerProps = Omit<DatePickerProps, 'isOpen'>;

const SystemDialog = ({ date, minimumDate, maximumDate, onConfirm, onCancel }: OpenPickerProps) => (
  <DateTimePicker
    mode="date"
    value={date}
    minimumDate={minimumDate}
    maximumDate={maximumDate}
    onValueChange={(_event, picked) => onConfirm(picked)}
    onDismiss={onCancel}
  />
);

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
