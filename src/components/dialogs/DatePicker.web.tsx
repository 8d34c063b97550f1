/*
 * Lets the user pick a day in a browser date field inside the shared dialog card. The day travels
 * as text: the given dates become YYYY-MM-DD strings for the field, each change is stored together
 * with the browser's verdict on it, and confirming parses the text back into a Date.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useTheme } from '../../theme/ThemeProvider';
import type { DatePickerProps } from './DatePicker.types';
import { DatePickerDialog } from './DatePickerDialog';

const INPUT_FORMAT = 'YYYY-MM-DD';
/**
 * An absent limit stays undefined, which leaves `min` or `max` off the field.
 */
const toInput = (date?: Date) => date && dayjs(date).format(INPUT_FORMAT);

/** A dialog in which one picks a day, with the browser's own date field. */
export function DatePicker({ isOpen, ...picker }: DatePickerProps) {
  // Closing unmounts the dialog and drops its state, so the next opening starts from `date` again.
  return isOpen ? <FieldDialog {...picker} /> : null;
}

function FieldDialog({
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: Omit<DatePickerProps, 'isOpen'>) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [text, setText] = useState(toInput(date));
  const [isAllowed, setIsAllowed] = useState(true);

  return (
    <DatePickerDialog
      canConfirm={isAllowed}
      onConfirm={() => onConfirm(dayjs(text, INPUT_FORMAT).toDate())}
      onCancel={onCancel}
    >
      <input
        type="date"
        aria-label={t('package_selection.select_date')}
        required
        value={text}
        min={toInput(minimumDate)}
        max={toInput(maximumDate)}
        onChange={({ target }) => {
          setText(target.value);
          // An emptied field or a day outside the limits is invalid and disables confirming, so ''
          // is not parsed.
          setIsAllowed(target.validity.valid);
        }}
        onClick={({ currentTarget }) => currentTarget.showPicker?.()}
        style={{
          ...theme.fontBook.largeRegular,
          lineHeight: undefined,
          height: 44,
          padding: theme.spacing.single,
          border: `1px solid ${theme.color.lightGrey}`,
          borderRadius: 12,
          textAlign: 'center',
        }}
      />
    </DatePickerDialog>
  );
}
