import type { Dayjs } from 'dayjs';
import { AddItemToCart, PackageSearchAddToCart } from '../../../api/bookingEngine/addRoom';
import { readText } from '../../../api/bookingEngine/records';
import { GetHotelPriceDetail, type HotelPriceRecord } from '../../../api/bookingEngine/roomRates';
import type { EngineCurrency } from '../../../api/bookingEngine/session';
import { type Addition, NotAsked } from '../../../booking/addToCart';
import type { CartView } from '../../../booking/cart';
import { engineMember, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { getNoOfNights } from '../../../utils/dates/bookingDates';
import { isTrue } from '../../../utils/isTrue';
import { addZeroToFront } from '../../../utils/text/numbers';
import { guardThisSignIn } from '../../../utils/waiting/currentSignIn';
import { type PriceDetailColumns, toColumns } from './priceColumns';

/** A room with its rate plan, for a stay. */
export type RoomChoice = {
  checkIn: Dayjs;
  checkOut: Dayjs;
  roomCount: number;
  hotelID: string;
  hotelCode: string;
  ppid: string;
  /** The room type, as the engine names its product. */
  productID: string;
  /** The rate plan may hold for other room types too, whose nights come along. */
  roomTypeCode: string;
  /** Whether the member has the room for free. */
  isComp: boolean;
  /** The rate plan holds a ticket whose day the guest picks. */
  canSelectDate: boolean;
  ticket?: PickedTicket;
};

export type PickedTicket = {
  sschid: string;
  ppdProductID: string;
  /** One time for each part of a combined ticket. */
  slotIds: string[];
};

/** The differences between the screens that add a room. */
export type AddRoomRules = {
  /** The engine gets the member id as it is, or with zeros in front. */
  padsMemberId: boolean;
  /** A stay of several nights with a ticket is a package too. */
  addsLongStaysAsPackage: boolean;
  /** A package goes into the cart that the member has, or into one of its own. */
  joinsCart: boolean;
  rechecks: number;
};

const PACKAGE = '7';

/** What puts a room into the cart, and how the cart is shown then. Call it when the guest presses. */
export function roomAddition(
  choice: RoomChoice,
  rules: AddRoomRules,
): { request: Addition; getView: () => CartView } {
  const refuseNextMember = guardThisSignIn();
  const state = store.getState();
  // The engine wants the rate of the member's own currency, for points as well.
  const currency = { ...paymentCurrency(state), exchangerate: state.home.exchangerate };
  let isComp = choice.isComp;
  return {
    request: async () => {
      const nights = await getNights(choice, rules, currency).catch(() => {
        throw new NotAsked('noPrice');
      });
      refuseNextMember();
      if (nights.ppid.length === 0) throw new NotAsked('noRoom');
      isComp = nights.sellingprice.includes('0');
      return isPackage(choice, nights, rules)
        ? addPackage(choice, nights, rules, currency)
        : addRoom(choice, nights, rules, currency);
    },
    getView: () => ({
      family: 'HO',
      summary: { isComp },
      dcid: currency.dcid,
      rechecks: rules.rechecks,
    }),
  };
}

const memberOf = ({ padsMemberId }: AddRoomRules) => {
  const member = engineMember(store.getState());
  return padsMemberId ? { ...member, memberid: addZeroToFront(member.memberid) } : member;
};

const datesOf = ({ checkIn, checkOut }: RoomChoice) => ({ checkindate: checkIn, checkoutdate: checkOut });

/** The nights of the stay with the ids that book them; none when the room isn't free. */
async function getNights(choice: RoomChoice, rules: AddRoomRules, currency: EngineCurrency) {
  const answer = await GetHotelPriceDetail({
    ...memberOf(rules),
    ...currency,
    ...datesOf(choice),
    ppid: choice.ppid,
    hotelid: choice.hotelID,
    hotelcode: choice.hotelCode,
    iscomp: choice.isComp,
  });
  const rows = isTrue(answer.success) ? (answer.result ?? []) : [];
  return toColumns(rows.filter((night) => isOfRoom(night, choice)));
}

/** Told by the code of the type of room; by its product where the night or the room has no code. */
function isOfRoom(night: HotelPriceRecord, { roomTypeCode, productID }: RoomChoice) {
  const marks = [
    [readText(night, 'a:RoomTypeCode'), roomTypeCode],
    [readText(night, 'a:ppdProductID'), productID],
  ];
  const [ofNight, ofRoom] = marks.find((mark) => mark.every(Boolean)) ?? [];
  return ofNight === ofRoom;
}

function isPackage(
  { canSelectDate, checkIn, checkOut }: RoomChoice,
  nights: PriceDetailColumns,
  rules: AddRoomRules,
) {
  if (nights.ptype[0] === PACKAGE) return true;
  return canSelectDate && (rules.addsLongStaysAsPackage || getNoOfNights(checkIn, checkOut) === 1);
}

const addRoom = (
  choice: RoomChoice,
  nights: PriceDetailColumns,
  rules: AddRoomRules,
  currency: EngineCurrency,
) =>
  AddItemToCart({
    ...memberOf(rules),
    ...currency,
    ...datesOf(choice),
    ...nights,
    productID: nights.productid[0],
  });

function addPackage(
  choice: RoomChoice,
  nights: PriceDetailColumns,
  { joinsCart }: AddRoomRules,
  { exchangerate }: EngineCurrency,
) {
  const { checkIn, checkOut, ticket } = choice;
  return PackageSearchAddToCart({
    ...engineMember(store.getState()),
    ...(!joinsCart && { otcid: '0', otcsmid: '0' }),
    exchangerate,
    dtStayDate: checkIn,
    noOfRoom: choice.roomCount,
    NoOfNight: getNoOfNights(checkIn, checkOut),
    ...nights,
    PPID: nights.ppid,
    PID: nights.pid,
    RainmakerRateID: nights.rainmakerid,
    ADTValue: nights.adtvalue,
    CustSegment: nights.custsegment,
    // The engine has these two the other way round than their names say.
    SellingPrice: nights.sellingprice,
    prhmRate1: nights.oriprice,
    PayMode: nights.payMode[0],
    PMID: nights.PMID[0],
    DCID: nights.DCID[0],
    CanSelectDate: choice.canSelectDate,
    sschid: ticket?.sschid,
    ppdProductID: ticket?.ppdProductID,
    otcsstrItems: ticket?.slotIds.join('-') ?? '',
  });
}
