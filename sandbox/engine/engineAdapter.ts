import { type Adapter, ok } from '../adapter';
import { addPackage, addRoom } from './addRooms';
import { emptyCart, removeFromCart, viewCart } from './cartOperations';
import { resetCarts } from './carts';
import { currencyRows } from './currencies';
import { retrieveOcuid } from './engineSession';
import { getPackages, getPriceDetail, getRateCalendar, getRoomTypes } from './hotelRates';
import { getPromotion, getRoomList, getValidHotelList, resetHotelSearch } from './hotelSearch';
import { getTicketDates, getTicketTimes } from './packageTickets';
import { resetRates } from './rates';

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

    NUVInsertMultProductValidTempCart: addRoom,
    PackageSearchAddToCart: addPackage,
    GetValidTempCartTypeZ: viewCart,
    RemoveTempCartTypeZ: removeFromCart,
    LogOutRemoveTempCart: emptyCart,
  },
  reset: () => {
    resetCarts();
    resetRates();
    resetHotelSearch();
  },
};
