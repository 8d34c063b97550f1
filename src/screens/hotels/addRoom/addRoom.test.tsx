/*
 * Runs the hook that adds a room against a fake booking engine and the app's own store. The tests
 * check three things: the record sent to the engine, the cart ids left in the store and the
 * message the guest sees. A test first changes the engine's replies where it needs to, then calls
 * `add`, and afterwards reads the outcome with `recordOf` and `cartOf`. The store is shared by the
 * tests, so the session and cart are set anew before each.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { engine, type Reply } from '../../../booking/fakeEngine';
import { AlertContext } from '../../../components/dialogs/AlertProvider';
import { systemAlert } from '../../../platform/systemAlert';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { ADD_ROOM_SCREENS, useAddRoom } from './useAddRoom';

// Jest lifts these mocks above the imports, so the hook is loaded with the fake engine already in
// place.
jest.mock('../../../api/platformClient', () => jest.requireActual('../../../booking/fakeEngine'));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/**
 * Builds the row of one night in the engine's form, with `a:` before each name and each value in a
 * list: `night('350.00')` holds `'a:prhmRate1': ['350.00']`. Whatever is in `more` replaces the
 * defaults. The rate id contains the price, which shows in a joined record which night came first.
 */
const night = (price: string, more: Record<string, string> = {}) =>
  Object.fromEntries(
    Object.entries({
      RoomTypeCode: 'DLX',
      prhmRate1: price,
      SellingPrice: '400.00',
      HID: '11',
      PPRDID: '5',
      PPID: '5',
      PID: '1',
      DSID: '0',
      ppdProductID: 'HO1',
      RainmakerRateID: `rate ${price}`,
      CustSegment: '0',
      ADTValue: '0',
      prhmTierSeq: '1',
      PaymentCategory: '1',
      PaymentMode: '1',
      rateCategory: '1',
      pType: '1',
      Paymode1: '1',
      DCTPID: '0',
      DPCID: '0',
      hBkCutOffTime: '23:59',
      hasTrans: 'false',
      pMaxNight: '7',
      pMinNight: '1',
      prhmDCID1: '1',
      prhmPMID1: '1',
      ...more,
    }).map(([name, value]) => [`a:${name}`, [value]]),
  );

/**
 * The answer to a successful add; its 900 is the cart id that `cartOf` finds afterwards.
 */
const added = { result: [{ 'a:OTCID': ['900'], 'a:OTCSMID': ['901'], 'a:IPAddress': '10.0.0.1' }] };
/**
 * The 5th to the 7th is two nights, which fits the two rows that the engine answers with by
 * default.
 */
const choice = {
  checkIn: dayjs('2027-01-05'),
  checkOut: dayjs('2027-01-07'),
  roomCount: 1,
  hotelID: '11',
  hotelCode: '2',
  ppid: '5',
  productID: 'HO1',
  roomTypeCode: 'DLX',
  isComp: false,
  canSelectDate: false,
};

const showAlert = jest.fn();
/**
 * Presses the button by the rules of the named screen. The context catches alerts shown through
 * the provider in `showAlert`, while those of the platform go to the mocked `systemAlert`.
 */
const add = async (screen: keyof typeof ADD_ROOM_SCREENS, more = {}, isFirstOfTwo = false) => {
  const { result } = renderHook(() => useAddRoom(ADD_ROOM_SCREENS[screen]), {
    wrapper: ({ children }) => <AlertContext value={showAlert}>{children}</AlertContext>,
  });
  // The add isn't awaited, since it may wait for timers that move only with the next call; a
  // minute of fake time lets it run.
  await act(async () => {
    void result.current.addRoom({ ...choice, ...more }, isFirstOfTwo);
    await jest.advanceTimersByTimeAsync(60_000);
  });
};
const { recordOf } = engine;
/**
 * The default is worked out at each call, so it reads the store as it is then.
 */
const cartOf = ({ otcid, ipsession } = store.getState().home) => [otcid, ipsession];

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  store.dispatch(HomeActions.passOtcid('', '', ''));
  engine.reset({
    GetHotelPriceDetail: { result: [night('350.00'), night('360.00')] },
    NUVInsertMultProductValidTempCart: added,
    PackageSearchAddToCart: added,
    nodeGetBookingDetailAddOnList: { result: [{}] },
  });
});

it('books the nights by their rates and keeps the cart', async () => {
  await add('roomDetail');
  // Nights are joined by commas in the order of the rows. The names cross over: `prhmRate1` of
  // 350.00 goes out as `sellingprice` 350, while `SellingPrice` of 400.00 goes out as `oriprice`,
  // decimals kept.
  expect(recordOf('NUVInsertMultProductValidTempCart')).toMatchObject({
    rainmakerid: 'rate 350.00,rate 360.00',
    sellingprice: '350,360',
    oriprice: '400.00,400.00',
    nights: '2',
    productID: 'HO1',
  });
  expect(cartOf()).toEqual(['900', 'Mob.1']);
  expect(systemAlert).not.toHaveBeenCalled();
});

describe('while the price is on its way', () => {
  const addAfter = async (meanwhile: () => void) => {
    const prices = { isSuccessful: true, success: true, result: [night('404.00')] };
    // A getter runs `meanwhile` at the moment the reply is looked up, when the request is under
    // way but its answer hasn't been used.
    Object.defineProperty(engine.replies, 'GetHotelPriceDetail', {
      get: () => {
        meanwhile();
        return prices;
      },
    });
    await add('roomDetail');
    return recordOf('NUVInsertMultProductValidTempCart');
  };

  it('a room stays in the currency in which it was booked', async () => {
    const record = await addAfter(() => store.dispatch(HomeActions.setPaymentByVp(true)));
    // Put back by hand, because `beforeEach` doesn't reset this setting and the store outlives the
    // test.
    store.dispatch(HomeActions.setPaymentByVp(false));
    expect(record).toMatchObject({ sellingprice: '404', dccode: 'MYR', dpmid: '1' });
    expect(recordOf('GetValidTempCartTypeZ')).toMatchObject({ dcid: '1' });
  });

  it('a room doesn’t go to the member who signs in', async () => {
    // The sign-in is checked once the prices are in and before the cart is touched, so no insert
    // may be recorded.
    expect(await addAfter(beginNextSignIn)).toBeUndefined();
  });
});

it('adds a package with the picked ticket', async () => {
  // The type of the first night is enough to make the booking a package, whatever the screen's
  // rules say.
  engine.replies.GetHotelPriceDetail = { result: [night('350.00', { pType: '7' })] };
  await add('roomDetail', {
    checkOut: dayjs('2027-01-06'),
    ticket: { sschid: '20270105', ppdProductID: 'TP1', slotIds: ['101', '201'] },
  });
  // The two prices cross over here as well, and the ids of the slots are joined by a hyphen.
  expect(recordOf('PackageSearchAddToCart')).toMatchObject({
    SellingPrice: '350',
    prhmRate1: '400.00',
    sschid: '20270105',
    otcsstrItems: '101-201',
    NoOfNight: '1',
  });
});

it('books only the nights of the chosen room type, and sends back "" for what they lack', async () => {
  // Overrides use the full `a:` names, as the night is already built. With no payment category,
  // two nights give two empty texts, joined to a lone comma.
  const chosen = { ...night('350.00'), 'a:RoomTypeCode': ['SUP'], 'a:PaymentCategory': undefined };
  engine.replies.GetHotelPriceDetail = { result: [night('500.00'), chosen, night('510.00'), chosen] };
  await add('roomDetail', { roomTypeCode: 'SUP' });
  expect(recordOf('NUVInsertMultProductValidTempCart')).toMatchObject({
    sellingprice: '350,350',
    paymentcat: ',',
  });
});

it('has no room when the rate plan is free for other room types only', async () => {
  // Both default rows are of type DLX, so none is left for SUP and the add stops before the cart.
  await add('rateCalendar', { roomTypeCode: 'SUP' });
  expect(recordOf('NUVInsertMultProductValidTempCart')).toBeUndefined();
  expect(showAlert.mock.calls[0][0]).toContain('no available room package');
});

it('leaves the cart unseen after the first of two rooms', async () => {
  await add('roomDetail', {}, true);
  expect(recordOf('GetValidTempCartTypeZ')).toBeUndefined();
  // Only the look at the cart is left out; its ids are kept all the same.
  expect(cartOf()).toEqual(['900', 'Mob.1']);
});

/**
 * Each case has a name, the replies that make it fail and the text to expect. The first three stop
 * before the insert is sent. In the last two it has been sent but its outcome is unknown, so the
 * guest is pointed to the cart.
 */
const failures: [string, Record<string, Reply>, RegExp][] = [
  ['no free room', { GetHotelPriceDetail: { result: [] } }, /no available room package/],
  ['no price', { GetHotelPriceDetail: new Error('lost') }, /Something went wrong/],
  ['a night without a price', { GetHotelPriceDetail: { result: [night('')] } }, /Something went wrong/],
  ['a refused room', { NUVInsertMultProductValidTempCart: { success: false, msg: 'Sold out' } }, /Sold out/],
  ['a lost connection', { NUVInsertMultProductValidTempCart: new Error('lost') }, /Your cart shows whether/],
  [
    'an answer without a cart',
    { NUVInsertMultProductValidTempCart: { result: [] } },
    /Your cart shows whether/,
  ],
];
it.each(failures)('tells of %s and keeps what was in the cart', async (_, failing, text) => {
  store.dispatch(HomeActions.passOtcid('801', '800', '10.0.0.1'));
  // `failing` is merged last, so it wins over the defaults. The cart check succeeds here, which is
  // why the earlier cart 800 survives.
  Object.assign(engine.replies, { GetValidTempCartTypeZ: { result: [{}] } }, failing);
  await add('roomDetail');
  expect(jest.mocked(systemAlert).mock.calls[0][1]).toMatch(text);
  expect(cartOf()).toEqual(['800', 'Mob.1']);
});

it('does not ask for a second add when the connection is lost after the first', async () => {
  // The insert succeeds and only the calls after it fail, so the new cart must be kept without an
  // alert.
  engine.replies.nodeGetBookingDetailAddOnList = new Error('lost');
  engine.replies.GetValidTempCartTypeZ = new Error('lost');
  await add('rateCalendar');
  expect(showAlert).not.toHaveBeenCalled();
  expect(cartOf()).toEqual(['900', 'Mob.1']);
});

it('forgets a cart that has run out, so that the next add is taken', async () => {
  store.dispatch(HomeActions.passOtcid('801', '800', '10.0.0.1'));
  engine.replies.NUVInsertMultProductValidTempCart = { success: false, msg: 'Cart expired' };
  // Here the cart check is refused too, unlike in the failures above, and that is what clears the
  // id.
  engine.replies.GetValidTempCartTypeZ = { success: false };
  await add('roomDetail');
  await waitFor(() => expect(cartOf()[0]).toBe(''));
});

it('begins a new cart when the engine has lost the one that was filled', async () => {
  engine.replies.GetValidTempCartTypeZ = { success: false };
  await add('rateCalendar');
  expect(showAlert.mock.calls[0][0]).toContain('Your cart has expired');
  // Both halves change: the cart id is emptied and the session is replaced by another.
  expect(cartOf()).toEqual(['', expect.not.stringMatching('Mob.1')]);
});
