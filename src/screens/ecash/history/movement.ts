import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { commaFunction } from '../../../utils/text/numbers';
import type { EcashHistoryRow } from '../api';

dayjs.extend(customParseFormat);

/** "50", and whether it is money out. */
export function readMovement(value: number | string = 0) {
  return {
    isOut: String(value).includes('-'),
    amount: commaFunction(Math.abs(Number(value)) || 0),
  };
}

/** The parts of "25 Dec 2026, 9:05AM", as the receipt writes them. */
export function readMoment(text = '') {
  const moment = dayjs(text, 'DD MMM YYYY, h:mmA');
  return moment.isValid()
    ? { date: moment.format('DD MMM YYYY'), time: moment.format('h:mma') }
    : { date: text, time: '' };
}

/** The values of a place that comes as the JSON text of a record; any other text as it is. */
export function readPlace(area: EcashHistoryRow['locationArea']) {
  if (!area) return '';
  try {
    const place: unknown = JSON.parse(area);
    return typeof place === 'object' && place ? Object.values(place).map(String).join(' ') : area;
  } catch {
    return area;
  }
}
