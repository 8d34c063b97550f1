import { readText } from '../../../api/bookingEngine/records';
import type { HotelPriceRecord } from '../../../api/bookingEngine/roomRates';

/** What the engine calls the members of a night's price, and under which names they are booked. */
const COLUMNS = {
  sellingprice: 'a:prhmRate1',
  oriprice: 'a:SellingPrice',
  hid: 'a:HID',
  pprdid: 'a:PPRDID',
  ppid: 'a:PPID',
  pid: 'a:PID',
  dsid: 'a:DSID',
  productid: 'a:ppdProductID',
  rainmakerid: 'a:RainmakerRateID',
  custsegment: 'a:CustSegment',
  adtvalue: 'a:ADTValue',
  tierseq: 'a:prhmTierSeq',
  paymentcat: 'a:PaymentCategory',
  paymentmode: 'a:PaymentMode',
  ratecat: 'a:rateCategory',
  ptype: 'a:pType',
  payMode: 'a:Paymode1',
  dctpid: 'a:DCTPID',
  dpcid: 'a:DPCID',
  hBkCutOffTime: 'a:hBkCutOffTime',
  hasTrans: 'a:hasTrans',
  pMaxNight: 'a:pMaxNight',
  pMinNight: 'a:pMinNight',
  DCID: 'a:prhmDCID1',
  PMID: 'a:prhmPMID1',
} as const;

/** One list for each member of the price rows, with one element for each night. */
export type PriceDetailColumns = Record<keyof typeof COLUMNS, string[]>;

/**
 * The engine lists the nights one by one, and takes them back as parallel lists. What a night lacks goes back as ""; only
 * its price must be there.
 */
export function toColumns(nights: readonly HotelPriceRecord[]): PriceDetailColumns {
  const columns = Object.fromEntries(
    Object.entries(COLUMNS).map(([name, member]) => [name, nights.map((night) => readText(night, member))]),
  ) as PriceDetailColumns;
  if (columns.sellingprice.includes('')) throw new Error('A night has no price.');
  return { ...columns, sellingprice: columns.sellingprice.map((price) => String(Number(price))) };
}
