/*
 * Checks the rules for a pass holder and the record that passAddition sends. The client for
 * requests is replaced by one that keeps the record and reports success, so the real code runs
 * from the store down to that call.
 */
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { passAddition } from './addPasses';
import { type AnnualPassHolder, isValidHolder } from './passHolder';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockRecord: Record<string, string>;
jest.mock('../../../api/platformClient', () => ({
  sendResourceRequest: async ({ params }: { params: string }) => {
    // The params are the JSON text of a list, whose first entry is the record.
    mockRecord = JSON.parse(params)[0];
    return { success: true };
  },
}));

/**
 * A valid holder, from which each case departs in one field. The blank after 'Mei Lin' shows later
 * that names are trimmed.
 */
const mei: AnnualPassHolder = {
  firstName: 'Mei Lin ',
  lastName: 'Ong',
  email: 'mei@example.com',
  phoneNumber: '+60123456789',
  nationality: 'MALAYSIA',
  NRICPassportNumber: 'A1234567',
};

it.each<[string, Partial<AnnualPassHolder>, boolean]>([
  ['everything', {}, true],
  ['a name of two letters', { firstName: 'Al' }, false],
  ['a name of blanks', { lastName: '   g' }, false],
  ['half an address', { email: 'mei@' }, false],
  ['a short number', { phoneNumber: '12345' }, false],
  ['no nationality', { nationality: '' }, false],
  ['no document', { NRICPassportNumber: '' }, false],
])('judges a holder with %s', (_, changes, isValid) => {
  expect(isValidHolder({ ...mei, ...changes })).toBe(isValid);
});

it('sends every holder, with the ids of the pass that is bought and the way to pay for it', async () => {
  // Fills the session that engineMember reads; 'Mob.1' comes back below as the device_id.
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  const row = {
    'b:PPRDID': ['21'],
    'b:PPID': ['11'],
    'b:dtShowDate': ['2027-03-05T00:00:00'],
    'b:prhmPMID1': ['2'],
  };
  const params = { productId: '214', tpscTime: '10:00', tpscDuration: '60', totalNumberOfPasses: 2 };
  // The second row has another PPRDID, so the expected '21' proves that the first row is the one
  // that is read.
  const passes = { ...params, ticketAgeGroup: [row, { 'b:PPRDID': ['22'] }] };
  // The first call prepares the addition, the second sends it.
  await passAddition(passes, [mei, { ...mei, firstName: 'Tom' }])();
  // ticketno is compared as text, since the count of 2 has become '2' by the time it is sent. The
  // way to pay comes from prhmPMID1, as the row has no prhmDPMID1.
  expect(mockRecord).toMatchObject({
    pid: '214',
    pprdid: '21',
    otcsppid: '11',
    dtShowDate: '05/03/2027',
    prhmdpmid1: '2',
    ticketno: '2',
    device_id: 'Mob.1',
  });
  // guestInfo is JSON text within the record and has to be parsed once more.
  expect(JSON.parse(mockRecord.guestInfo)).toEqual([
    expect.objectContaining({ firstname: 'Mei Lin', nric: 'A1234567', nationality: '0', dob: '' }),
    expect.objectContaining({ firstname: 'Tom' }),
  ]);
});
