import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A date as it is, or a text of exactly this format. Null when it is neither. */
export function readDate(value: Dayjs | Date | string | null | undefined, format: string) {
  if (!value) return null;
  const date = typeof value === 'string' ? dayjs(value, format, true) : dayjs(value);
  return date.isValid() ? date : null;
}
