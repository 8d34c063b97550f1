/*
 * Maps the procedure names of the booking engine to their handlers and offers one reset for the
 * state behind them. Several names can share a handler: five rate procedures end in getTicketRates
 * and three schedule procedures in getTicketSchedule, while getProducts is called once for each
 * product group as the table is built. Handlers that put something into the cart are wrapped in
 * adding; viewing, removing and emptying are registered bare. The trip procedures are spread in
 * last, so a name that they shared with an entry above would replace that entry.
 */
import { type Adapter, ok } from '../adapter';
import { resetBookings } from './bookings';
import { getAddOns } from './cart/addOns';
import { adding, emptyCart, removeFromCart, viewCart } from './cart/cartOperations';
import { resetCarts } from './cart/carts';
import { getPayModes, getTerms } from './cart/checkout';
import { getFixedPayment, requestPayment, resetCharges, updateStatus } from './cart/payments';
import { currencyRows } from './currencies';
import { retrieveOcuid } from './engineSession';
import { addPackage, addRoom } from './hotels/addRooms';
import { getPackages, getPriceDetail, getRateCalendar, getRoomTypes } from './hotels/hotelRates';
import { getPromotion, getRoomList, getValidHotelList, resetHotelSearch } from './hotels/hotelSearch';
import { getTicketDates, getTicketTimes } from './hotels/packageTickets';
import { resetRates } from './rates';
import { resetSeeds } from './seedBookings';
import { addAnnualPasses, addTickets } from './tickets/addTickets';
import {
  getParkCategories,
  getParkPromotions,
  getProducts,
  getShowDates,
  getShows,
  getTicketSchedule,
} from './tickets/ticketLists';
import { getTicketRates } from './tickets/ticketRates';
import { tripProcedures } from './tripHistory';

/** The booking engine: rooms, tickets, carts and payments. */
export const engineAdapter: Adapter = {
  name: 'v1_4NuvariAdapter',
  procedures: {
    nodeRetrieveOCUID: retrieveOcuid,
    // currencyRows takes no arguments, so this wrapper drops the call. The rows are built anew for
    // each request.
    GetCurrencyCode: () => ok(currencyRows()),

    GetValidHotelList: getValidHotelList,
    GetRoomListByHid: getRoomList,
    GetPromotionDetailByCode: getPromotion,
    GetCalendarByPPID: getRateCalendar,
    GetAllHotelProductByCardType2: getRoomTypes,
    GetAllPackageByHotelRoom: getPackages,
    GetHotelPriceDetail: getPriceDetail,
    GetRoomPackageSelectDate: getTicketDates,
    GetRoomPackageComboItemsTime: getTicketTimes,

    GetAllThemeParkProduct: getProducts('parks'),
    GetAllThemeParkProduct_Nocta: getProducts('night'),
    GetAllThemeParkProduct_FB: getProducts('lifestyle'),
    GetAllTransportProduct: getProducts('transport'),
    nodeGetShowList: getShows,
    GetOTPDetails_MyKad: getParkCategories,
    GetOTPThemePromotion: getParkPromotions,
    nodeGetShowDate: getShowDates,
    GetTPDateForSID: getTicketSchedule,
    GetDateForTransportProduct: getTicketSchedule,
    GetOutdoorTPScheduler: getTicketSchedule,
    nodeGetShowRate: getTicketRates,
    GetTPRate: getTicketRates,
    GetAllRatesForTransport: getTicketRates,
    GetAllRates_Nocta: getTicketRates,
    GetOutdoorTPRate: getTicketRates,

    // "H" is a room; shows and all other tickets have codes of their own.
    NUVInsertMultProductValidTempCart: adding((call) =>
      call.params.type === 'H' ? addRoom(call) : addTickets(call),
    ),
    InsertOTPAnnualPassTicket: adding(addAnnualPasses),
    PackageSearchAddToCart: adding(addPackage),
    GetValidTempCartTypeZ: viewCart,
    RemoveTempCartTypeZ: removeFromCart,
    LogOutRemoveTempCart: emptyCart,
    nodeGetBookingDetailAddOnList: getAddOns,

    GetTermAndConditions: getTerms,
    nodeGetPayMode: getPayModes,
    nodeGetFixPaymentId: getFixedPayment,
    nodeDoOtherPayment: requestPayment,
    nodeUpdateBookingStatus: updateStatus,

    ...tripProcedures,
  },
  // The state lives in the separate modules and not in this object. A module that starts to keep
  // state between requests needs its own call here, or its data outlasts a reset.
  reset: () => {
    resetCarts();
    resetRates();
    // Forgets which hotels have already failed, so a hotel with failsFirst fails once more for
    // each member.
    resetHotelSearch();
    resetCharges();
    resetBookings();
    resetSeeds();
  },
};
