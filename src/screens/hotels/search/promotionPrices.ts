import type { RoomInfo } from '../../../booking/roomInfo';

/**
 * A promotion's room as it costs in the member's currency: its search names none, so that the engine answers
 * in MYR. `exchangerate` is the price of one unit in MYR.
 */
export function inCurrency(room: RoomInfo, exchangerate: string): RoomInfo {
  // What isn't above 0 is no price but says that the room is free of charge or sold out.
  const convert = (myr: string) =>
    Number(myr) > 0 ? (Number(myr) / (Number(exchangerate) || 1)).toFixed(2) : myr;
  return {
    ...room,
    priceInCurrency: convert(room.priceInCurrency),
    maxPriceInCurrency: convert(room.maxPriceInCurrency),
  };
}
