import { POINTS } from '../../utils/money/currency';
/** Who books, and with which cart: what most procedures want to know. */
export type EngineMember = {
  memberid: string;
  /** The engine session. */
  device_id: string;
  ocuid: string;
  cardtypeid: string;
  cardtypecode: string;
  nationalityid: string;
  otcid: string;
  otcsmid: string;
};

/** What a booking is paid with. */
export type EngineCurrency = {
  dccode: string;
  /** "1" is money, "2" points. */
  dpmid: string;
  dcid: string;
  exchangerate: string;
};

/** Loyalty points as a currency, whatever currency the member has chosen. */
export const VP_Detail = {
  dccode: POINTS,
  dpmid: '2',
  dcid: '6',
  exchangerate: '1.0000',
} as const satisfies EngineCurrency;

/** Searches and prices of hotels know points under the currency id of money. */
export const currencyIdOf = ({ dccode, dcid }: Pick<EngineCurrency, 'dccode' | 'dcid'>) =>
  dccode === VP_Detail.dccode ? '1' : dcid;
