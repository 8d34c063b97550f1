/*
 * Runs `prepareShow` and `prepareTicket` against made-up engine answers and checks the route they
 * give or the failure they throw. `engineAnswers` replaces the adapter's `sendRequest`, so the
 * code between the booking steps and the network runs as it is. A test must set its answers before
 * it calls a prepare function, since they are taken away again after each test.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import { prepareShow } from './prepareShow';
import { prepareTicket } from './prepareTicket';

const member = {
  memberid: '10045821',
  device_id: 'Mob0010045821.1',
  ocuid: '5',
  cardtypeid: '3',
  cardtypecode: '31A',
  nationalityid: '196',
  otcid: '',
  otcsmid: '',
};
const currency = { dpmid: '1', dcid: '1', exchangerate: '1' };

/** The engine's answers by procedure; a procedure without one loses its connection. */
function engineAnswers(results: Record<string, unknown[]>) {
  // The spy sits on the prototype, so it catches requests whichever adapter instance sends them;
  // it is returned so that a test can look at what was sent.
  return jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure) => {
    // An empty list passes this check, so `[]` means an answer without rows, and only a missing
    // key is a lost connection.
    if (!results[procedure]) throw new Error('Network Error');
    return { isSuccessful: true, success: true, result: results[procedure] } as never;
  });
}
afterEach(() => jest.restoreAllMocks());

const show = { 'a:SID': ['101'], 'a:PID': ['SH1'], 'a:slDisplayDesc': ['Lights'] };
/**
 * Each value stands in a list, and the time comes inside a full date of its own: T20:30:00 is what
 * the first test expects back as '08:30 pm'.
 */
const showDay = (date: string) => ({
  'a:SID': ['101'],
  'a:SSCHID': ['77'],
  'a:sschCode': ['101-1'],
  'a:sschDate': [`${date}T00:00:00`],
  'a:sschTime': [`${date}T20:30:00`],
});

it('takes a show with one day to its seats, on the day that the engine names', async () => {
  const send = engineAnswers({
    nodeGetShowList: [show],
    nodeGetShowDate: [showDay('2027-03-01')],
    nodeGetShowRate: [{ 'b:prhmRate1': ['88'] }],
  });
  const { route, params } = await prepareShow({ sid: '101', member, currency });

  expect(route).toBe(BOOKING_STACK_NAV.showsTicketTab);
  // `Date` counts months from 0, so the 2 is March.
  expect(params).toMatchObject({
    selectedDate: new Date(2027, 2, 1),
    selectedTime: '08:30 pm',
    sschID: '77',
  });
  expect(send).toHaveBeenLastCalledWith(
    'nodeGetShowRate',
    expect.objectContaining({ showdate: '01 Mar 2027' }),
  );
});

it('lets the guest choose among several days', async () => {
  engineAnswers({
    nodeGetShowList: [show],
    nodeGetShowDate: [showDay('2027-03-01'), showDay('2027-03-02')],
  });
  const { route, params } = await prepareShow({ sid: '101', member, currency });
  expect(route).toBe(BOOKING_STACK_NAV.showsDateTab);
  expect(params.showdateResult).toHaveLength(2);
});

const oops = 'Something went wrong, please try again later.';

// The third case has a day for show 102 while the list holds only 101, so a day is found but no
// show. The last has no answer for the dates at all, unlike the second, whose answer is empty.
it.each([
  ['without a show id', '', {}, { title: 'OOps', closesPage: true }],
  ['whose show has no days left', '101', { nodeGetShowDate: [] }, { title: 'Shows & Events', text: oops }],
  [
    'whose show is no longer listed',
    '102',
    { nodeGetShowDate: [{ ...showDay('2027-03-01'), 'a:SID': ['102'] }] },
    { text: 'This show is invalid/expired.' },
  ],
  ['while the dates can’t be had', '101', {}, { title: 'Shows & Events', text: oops }],
])('ends the booking of a page %s', async (_case, sid, answers, failure) => {
  engineAnswers({ nodeGetShowList: [show], ...answers });
  await expect(prepareShow({ sid, member, currency })).rejects.toMatchObject(failure);
});

const park = (tpType: string) => ({ 'a:tpId': ['201'], 'a:PID': ['TP1'], 'a:tpType': [tpType] });
const ticketDay = { 'a:tpId': ['201'], 'a:TPSCHID': ['9'], 'a:sschDate': ['2027-03-01T00:00:00'] };

// The park's kind matters only for type 3: 'isOTP' goes to the categories, 'notBrax' to the days.
it.each([
  ['3', 'isOTP', BOOKING_STACK_NAV.ticketTypeTab],
  ['3', 'notBrax', BOOKING_STACK_NAV.themeparkDateTab],
  ['4', '', BOOKING_STACK_NAV.nightlifesDateTab],
  ['5', '', BOOKING_STACK_NAV.transportDateTab],
  ['6', '', BOOKING_STACK_NAV.lifestyleDateTab],
])('takes a product of type %s %s to its screen', async (type, tpType, route) => {
  const products = [park(tpType)];
  engineAnswers({
    GetAllThemeParkProduct: products,
    GetAllThemeParkProduct_Nocta: products,
    GetAllThemeParkProduct_FB: products,
    GetAllTransportProduct: products,
    GetOTPDetails_MyKad: [{ 'a:IsMyKad': ['true'], 'a:tplMarketingDesc': ['1'] }],
    GetTPDateForSID: [ticketDay],
    GetDateForTransportProduct: [ticketDay],
  });
  // Without an id the first product is meant.
  expect(await prepareTicket({ type, bookingID: '', member, currency })).toMatchObject({ route });
});

// Only the 'Nocta' row closes the page, because its list is lost and night life sets
// `closesWithoutList`. The lists of the two rows after it are lost too, but those kinds leave the
// page open.
it.each([
  ['3', '201', { GetAllThemeParkProduct: [park('new')] }, 'Something wrong, please try again later.', false],
  ['3', '999', { GetAllThemeParkProduct: [park('isOTP')] }, 'Selected themepark not found.', false],
  ['3', '201', { GetAllThemeParkProduct: [park('notOTP')], GetTPDateForSID: [] }, 'Theme Parks', false],
  ['4', '301', {}, 'Nocta', true],
  ['6', '401', {}, 'Dining & Lifestyle', false],
  ['5', '501', {}, 'Vantrel', false],
])(
  'tells why a product of type %s with id %s can’t be booked',
  async (type, bookingID, answers, title, closesPage) => {
    engineAnswers(answers);
    await expect(prepareTicket({ type, bookingID, member, currency })).rejects.toMatchObject({
      title,
      closesPage,
    });
  },
);
