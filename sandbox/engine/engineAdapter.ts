import { type Adapter, ok } from '../adapter';
import { getAddOns } from './addOns';
import { addPackage, addRoom } from './addRooms';
import { addAnnualPasses, addTickets } from './addTickets';
import { resetBookings } from './bookings';
import { adding, emptyCart, removeFromCart, viewCart } from './cartOperations';
import { resetCarts } from './carts';
import { getPayModes, getTerms } from './checkout';
import { currencyRows } from './currencies';
import { retrieveOcuid } from './engineSession';
import { getPackages, getPriceDetail, getRateCalendar, getRoomTypes } from './hotelRates';
import { getPromotion, getRoomList, getValidHotelList, resetHotelSearch } from './hotelSearch';
import { getTicketDates, getTicketTimes } from './packageTickets';
import { getFixedPayment, requestPayment, resetCharges, updateStatus } from './payments';
import { resetRates } from './rates';
import { resetSeeds } from './seedBookings';
import {
  getParkCategories,
  getParkPromotions,
  getProducts,
  getShowDates,
  getShows,
  getTicketSchedule,
} from './ticketLists';
import { getTicketRates } from './ticketRates';
import { tripProcedures } from './tripHistory';

/** The booking engine: rooms, tickets, carts and payments. */
export const engineAdapter: Adapter = {
  name: 'v1_4NuvariAdapter',
  procedures: {
    nodeRetrieveOCUID: retrieveOcuid,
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
  reset: () => {
    resetCarts();
    resetRates();
    resetHotelSearch();
    resetCharges();
    resetBookings();
    resetSeeds();
  },
};
