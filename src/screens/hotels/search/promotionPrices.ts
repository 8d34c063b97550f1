import type { RoomRecord } from '../../../api/bookingEngine/hotels';
import { readText } from '../../../api/bookingEngine/records';

const CASH_RATES = ['b:RoomMinCashRate', 'b:RoomMaxCashRate'] as const;

/**
 * A promotion's room as it costs in the member's currency: its search names none, so that the engine answers
 * in MYR. `exchangerate` is the price of one unit in MYR.
 */
export function inCurrency(room: RoomRecord, exchangerate: string): RoomRecord {
  const converted = { ...room };
  for (const name of CASH_RATES) {
    const myr = Number(readText(room, name));
    // What isn't above 0 is no price but says that the room is free of charge or sold out.
    if (myr > 0) converted[name] = [(myr / (Number(exchangerate) || 1)).toFixed(2)];
  }
  return converted;
}
