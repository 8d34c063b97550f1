import type { AddOnItem } from '../../utils/engine/engineRows';

/** What the screens that fill the cart hand over; without ids there is no cart. */
export type SummaryParams = {
  otcID?: string;
  /** The line group of the last add. */
  otcsmid?: string;
  /** The address that the engine ties the cart to. */
  ip?: string;
  addOnDetails?: AddOnItem[] | null;
  /** The ticket flow that was used; hotel flows and the booking tab's cart button have none. */
  type?: 'SH' | 'TP';
  isTransportProduct?: boolean;
  /** A complimentary stay. */
  isComp?: boolean;
  /** The cart is only looked at: its way back leads to where the member was. */
  isFromAvatarDropDown?: boolean;
};

export type PriceSubtotalParams = {
  title: string;
  roomName: string;
  daysValue: { dataVal: string; price: string }[];
  subTotal: number | string;
  currency: string;
};

export type BookingConfirmationParams = { refNo: string };

/** Where there is no booking to show. */
export const NO_REFERENCE = '0';

/** Texts in the shown language. */
export type BookingFailedParams = {
  /** Or `NO_REFERENCE`. */
  refNo: string;
  errorTab: string;
  errorTitle: string;
  errorMsg: string;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'summary-tab': SummaryParams | undefined;
    'price-subtotal-tab': PriceSubtotalParams;
    'booking-confirmation-tab': BookingConfirmationParams;
    'booking-failed-tab': BookingFailedParams;
  }
}
