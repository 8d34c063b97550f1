import { shownLanguage } from '../../i18n/i18n';
import type { TripHotel } from './trips';

/** The hotels' names by their property codes. */
const NAMES: Record<string, { en: string; mandarin: string } | undefined> = {
  '1': { en: 'Ambrel', mandarin: '安博酒店' },
  '2': { en: 'Valmora Cirrane Hotel', mandarin: 'Valmora Cirrane酒店' },
  '3': { en: 'Tarrow Hotel', mandarin: '塔若酒店' },
  '4': { en: 'Meridel Hotel', mandarin: '美瑞酒店' },
  '5': { en: 'Solvane Serin', mandarin: '索凡澜岫瑟林' },
  '8': { en: 'Brennock Hotel', mandarin: '布雷诺酒店' },
  E: { en: 'Valmora Grand', mandarin: '澜宏酒店' },
};

export const getHotelName = (code: string) => NAMES[code]?.[shownLanguage()] ?? '';

/** The hotels' own system writes their names in English only. */
export const hotelOfStay = ({ PropertyCode, ProductName }: TripHotel) =>
  getHotelName(String(PropertyCode ?? '')) || (ProductName ?? '');
