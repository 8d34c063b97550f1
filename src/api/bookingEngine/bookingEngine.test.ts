/*
 * Checks the records that the booking functions send, without a network. The platform client is
 * replaced by one that notes each request and answers with success and no rows, so a test calls a
 * function, awaits it and looks at the newest note. Values are compared as text, since that is how
 * they reach the adapter. The member, currency and stay below are shared by the tests.
 */
import i18n from '../../i18n/i18n';
import { AddItemToCart, PackageSearchAddToCart } from './addRoom';
import { AddTPItemToCart } from './addTickets';
import { GetRoomListByHid, GetRoomListByHidWithFilter, GetValidHotelList } from './hotels';
import { UpdateBookingStatus } from './payment';
import { GetCalendarByPPID } from './roomRates';
import { VP_Detail } from './session';

/** The record that reached the adapter last, with its procedure. */
const sent: { path: string; record: Record<string, string> }[] = [];
/**
 * The notes pile up over all tests and aren't cleared, so this means the right request only once
 * the call under test has been awaited.
 */
const last = () => sent[sent.length - 1];

// Replaces the lowest layer, so that the real code for picking fields, dropping undefined ones and
// turning values into text still runs.
jest.mock('../platformClient', () => ({
  sendResourceRequest: async ({ path, params }: { path: string; params: string }) => {
    // `params` is JSON text of a list, and the record is its first element.
    sent.push({ path, record: JSON.parse(params)[0] });
    return { isSuccessful: true, success: true, result: [] };
  },
}));

const member = {
  memberid: '12345',
  device_id: 'Mob0000012345.1',
  ocuid: '77',
  cardtypeid: '3',
  cardtypecode: 'C',
  nationalityid: '196',
  otcid: '900',
  otcsmid: '901',
};
const money = { dccode: 'MYR', dpmid: '1', dcid: '1', exchangerate: '1.0000' };
/**
 * Months count from 0, so this is 5 to 8 January: three nights.
 */
const stay = { checkindate: new Date(2027, 0, 5), checkoutdate: new Date(2027, 0, 8) };

// The language belongs to the shared i18n instance. The first test leaves it at Chinese, which
// would change the language ids sent by later ones.
beforeEach(() => i18n.changeLanguage('en'));

// The same points currency goes into both calls. The hotel search translates its `dcid` to "1",
// while the room search sends the "6" that it was given.
it('searches hotels with points under the currency id of money, and rooms under their own', async () => {
  await GetValidHotelList({ ...stay, ...member, ...VP_Detail, noofroom: 1 });
  expect(last().record).toMatchObject({
    checkindate: '05/01/2027',
    dccode: 'VP',
    dpmid: '2',
    dcid: '1',
    language: '1',
  });

  await i18n.changeLanguage('mandarin');
  // No rate plan is given, yet `ppid` is expected as an empty text and not as a missing field.
  await GetRoomListByHid({ ...stay, ...member, ...VP_Detail, noofroom: 1, hotelID: '10' });
  expect(last().record).toMatchObject({ dcid: '6', ppid: '', language: '2' });
});

// The request carries more than the procedure takes, such as `ocuid` and `exchangerate`, as
// happens when a whole session is spread into it.
it('leaves what a procedure does not know out of the request', async () => {
  await GetRoomListByHidWithFilter({
    ...stay,
    ...member,
    ...money,
    hotelID: '10',
    noofroom: 1,
    filter_minprice: 0,
    filter_maxprice: 5000,
    searchby: 9,
  });
  // The filtered search has a function of its own but shares the procedure of the plain one.
  expect(last().path).toBe('/adapters/v1_4NuvariAdapter/GetRoomListByHid');
  for (const field of ['ocuid', 'exchangerate', 'dcid', 'ppid', 'otcid', 'otcsmid', 'isWaitingRoomTest'])
    expect(last().record).not.toHaveProperty(field);
});

// Date objects can be changed in place, so the times are noted before the call and compared
// afterwards.
it('does not change the dates that it is given', async () => {
  const days = { checkindate: new Date(2027, 0, 1), checkoutdate: new Date(2027, 0, 31) };
  const before = [days.checkindate.getTime(), days.checkoutdate.getTime()];
  await GetCalendarByPPID({
    ...days,
    ...member,
    ...money,
    hotelID: '10',
    ppid: '1',
    roomproductid: '',
    ratecode: '',
  });
  expect(last().record).toMatchObject({ checkindate: '01/01/2027', checkoutdate: '31/01/2027' });
  expect([days.checkindate.getTime(), days.checkoutdate.getTime()]).toEqual(before);
});

/**
 * Puts one list under all the night fields, as these tests don't care which field holds what.
 */
const nightly = (values: string[]) => ({
  hid: values,
  ppid: values,
  pprdid: values,
  sellingprice: values,
  oriprice: values,
  rainmakerid: values,
  custsegment: values,
  adtvalue: values,
  tierseq: values,
  paymentcat: values,
  paymentmode: values,
  ratecat: values,
  pid: values,
  dsid: values,
});

// In the second case only nine hours lie between the two times, yet it is one night: calendar days
// count, not spans of 24 hours.
it.each([
  ['three nights', new Date(2027, 0, 5), new Date(2027, 0, 8), '3'],
  ['a stay that begins this afternoon', new Date(2027, 0, 5, 15), new Date(2027, 0, 6), '1'],
  ['no night', new Date(2027, 0, 5), new Date(2027, 0, 5), '0'],
])('counts the nights of %s', async (_, checkindate, checkoutdate, nights) => {
  await AddItemToCart({
    checkindate,
    checkoutdate,
    ...member,
    ...money,
    ...nightly(['1', '2', '3']),
    productID: 'HO1',
  });
  // The lists keep three elements in every case, which shows that `nights` doesn't depend on their
  // length.
  expect(last().record).toMatchObject({ nights, type: 'H', rainmakerid: '1,2,3', sschCode: 'null' });
});

it('adds a package without a picked ticket day', async () => {
  const night = ['1'];
  await PackageSearchAddToCart({
    ...member,
    ...money,
    dtStayDate: stay.checkindate,
    noOfRoom: '1',
    NoOfNight: '1',
    PPID: night,
    RainmakerRateID: night,
    SellingPrice: night,
    ADTValue: night,
    CustSegment: night,
    prhmRate1: night,
    paymentcat: night,
    paymentmode: night,
    ratecat: night,
    PID: night,
    dctpid: night,
    dpcid: night,
    hBkCutOffTime: night,
    hasTrans: night,
    pMaxNight: night,
    pMinNight: night,
    PayMode: '1',
    PMID: '1',
    DCID: '1',
    CanSelectDate: 'false',
    otcsstrItems: '',
  });
  expect(last().record).toMatchObject({ CurrencyID: '1', IPAddress: member.device_id, otcsstrItems: '' });
  // The field has to be absent altogether, not sent as the text "undefined".
  expect(last().record).not.toHaveProperty('sschid');
});

it('sends ticket types as parallel lists', async () => {
  await AddTPItemToCart({
    ...member,
    ...money,
    checkindate: stay.checkindate,
    ppid: ['1', '2'],
    productID: ['TP1', 'TP2'],
    sellingprice: ['80', '60'],
    sschCode: ['A', 'A'],
    sschID: '5',
    totalNumberOfTickets: [2, 1],
    pprdid: ['1', '2'],
    typeno: 2,
    ptqmid: ['1', '2'],
  });
  // Lists arrive joined by commas in their given order, so [2, 1] becomes "2,1". `comboIds` wasn't
  // given and falls back to an empty text.
  expect(last().record).toMatchObject({ typeno: '2', totalNumberOfTickets: '2,1', comboIds: '', type: 'TP' });
});

// The status has no time of its own, so the clock is stopped at a known moment. The expected text
// ends in "Z" and is the same in whatever time zone the test runs.
it('dates a payment in UTC, and now when the gateway gives no time', async () => {
  const status = {
    ...member,
    amount: '1',
    authcode: '',
    ccno: '',
    refno: '1',
    transid: '1',
    errDesc: '',
    status: '1',
  } as const;
  jest.useFakeTimers({ now: new Date('2027-01-05T02:15:30.250Z') });
  await UpdateBookingStatus(status);
  // The real clock returns before the comparison, so that a mismatch can't leave later tests with
  // a stopped one.
  jest.useRealTimers();
  expect(last().record.transDate).toBe('2027-01-05T02:15:30.250Z');
});
