export interface DatePickerProps {
  isOpen: boolean;
  /** The day on which the picker opens. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
