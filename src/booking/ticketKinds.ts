import {
  GetAllThemeParkProduct,
  GetAllThemeParkProduct_FB,
  GetAllThemeParkProduct_Nocta,
  GetAllTransportProduct,
} from '../api/bookingEngine/products';
import { GetDateForTransportProduct, GetTPDateForSID } from '../api/bookingEngine/schedules';
import { BOOKING_STACK_NAV } from '../navigation/routes';

/**
 * The tickets that are products of one form: where each kind is listed, and the page of its days. The ticket pages and
 * the content pages that lead there have a row for each.
 */
export const TICKET_KINDS = {
  nightLife: {
    listProducts: GetAllThemeParkProduct_Nocta,
    listDates: GetTPDateForSID,
    datesRoute: BOOKING_STACK_NAV.nightlifesDateTab,
  },
  lifestyle: {
    listProducts: GetAllThemeParkProduct_FB,
    listDates: GetTPDateForSID,
    datesRoute: BOOKING_STACK_NAV.lifestyleDateTab,
  },
  transport: {
    listProducts: GetAllTransportProduct,
    listDates: GetDateForTransportProduct,
    datesRoute: BOOKING_STACK_NAV.transportDateTab,
  },
  themePark: {
    listProducts: GetAllThemeParkProduct,
    listDates: GetTPDateForSID,
    datesRoute: BOOKING_STACK_NAV.themeparkDateTab,
  },
};

export type TicketKind = keyof typeof TICKET_KINDS;
