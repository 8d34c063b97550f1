import type { RoomRecord } from '../api/bookingEngine/hotels';
import { readText } from '../api/bookingEngine/records';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { getRoomImageUrl } from '../utils/engine/engineImage';
import { isTrue } from '../utils/isTrue';

/** A room with one of its rate plans, read from the engine's row. Prices are texts, "-1" or less when sold out, "" unknown. */
export type RoomInfo = {
  roomName: string;
  roomImage: string;
  hotelID: string;
  hotelCode: string;
  roomTypeCode: string;
  /** What the rate plan includes. */
  description: string;
  priceInVP: string;
  priceInCurrency: string;
  maxPriceInCurrency: string;
  /** In percent. */
  discount: string;
  ppid: string;
  productID: string;
  rateCode: string;
  /** The guest makes the bed. */
  isMYOB: boolean;
  /** The rate plan holds a ticket whose day the guest picks. */
  canSelectDate: boolean;
  /** The member has the room for free. */
  isComp: boolean;
};

/** Rooms that a promotion code opened have their members under "b:", all others under "a:". */
export function toRoomInfo(row: RoomRecord): RoomInfo {
  const read = (name: 'HotelID' | 'PPID' | 'PPrdRateCode' | 'RoomProductID' | 'RoomTypeCode' | RoomMember) =>
    readText(row, `a:${name}`, `b:${name}`);
  const lowestRate = readText(row, 'a:RoomMinCashRate');
  return {
    roomName: read('RoomName'),
    roomImage: getRoomImageUrl({
      'a:RoomImage': readText(row, 'a:RoomImage'),
      'b:RoomImage': readText(row, 'b:RoomImage'),
    }),
    hotelID: read('HotelID'),
    hotelCode: readText(row, 'a:HotelCode'),
    roomTypeCode: read('RoomTypeCode'),
    description: read('RoomRateEntitlement'),
    priceInVP: read('RoomMinVPRate'),
    priceInCurrency: read('RoomMinCashRate'),
    maxPriceInCurrency: read('RoomMaxCashRate'),
    discount: read('RoomDiscount'),
    ppid: read('PPID'),
    productID: read('RoomProductID'),
    rateCode: read('PPrdRateCode'),
    isMYOB: isTrue(row.isMYOB),
    canSelectDate: isTrue(row['a:CanSelectDate']),
    isComp: lowestRate !== '' && Number(lowestRate) === 0,
  };
}

export const readRooms = ({ result = [] }: AdapterResponse<RoomRecord[]>) => result.map(toRoomInfo);

type RoomMember =
  | 'RoomName'
  | 'RoomRateEntitlement'
  | 'RoomMinVPRate'
  | 'RoomMinCashRate'
  | 'RoomMaxCashRate'
  | 'RoomDiscount';
