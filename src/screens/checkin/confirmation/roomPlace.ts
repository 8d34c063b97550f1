import { AppConfig } from '../../../config/appConfig';

const ENDINGS: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** "1st", "12th", "22nd", "113th". */
export function ordinal(floor: string) {
  const number = Number(floor);
  const isTeen = [11, 12, 13].includes(number % 100);
  return `${floor}${(!isTeen && ENDINGS[number % 10]) || 'th'}`;
}

const { AMBREL_HOTEL, VALMORA_GRAND_HOTEL } = AppConfig.PROPERTY_CODE;

/** These hotels hand out key cards at the reception, the others at their kiosks. */
export const hasReceptionKeys = (propertyCode: string) =>
  [AMBREL_HOTEL, VALMORA_GRAND_HOTEL].some((code) => code === propertyCode);
