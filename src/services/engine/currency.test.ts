/*
 * Checks which currency bookings are priced in after applyPreferredCurrency, and which choice is
 * left in storage. The two can differ, so the table holds inForce for the store and kept for the
 * storage. The store and the storage are the real ones and outlive a case; only the adapter's
 * request is replaced.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { setItem } from '../../platform/storage/plainStorage';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { applyPreferredCurrency, getCachedPreferredCurrency, setPreferredCurrency } from './currency';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const row = (code: string, id: string) => ({
  'a:dcCode': [code],
  'a:dclDisplayDesc': [`${code} money`],
  'a:dcMyrExchangeRate': ['3.3'],
  'a:DPMID': ['1'],
  'a:DCID': [id],
});
const LIST = { success: true, result: [row('MYR', '1'), row('SGD', '2')] };

it.each([
  { case: 'the chosen currency with its present ids', chosen: 'SGD', inForce: 'SGD', kept: 'SGD' },
  { case: 'ringgit for one that is no longer offered', chosen: 'THB', inForce: 'MYR', kept: 'MYR' },
  {
    case: 'ringgit while the engine refuses',
    chosen: 'SGD',
    answer: { success: false },
    inForce: 'MYR',
    kept: 'SGD',
  },
  {
    case: 'ringgit while the list is empty',
    chosen: 'SGD',
    answer: { success: true, result: [] },
    inForce: 'MYR',
    kept: 'SGD',
  },
  { case: 'the currency in which a cart was begun', chosen: 'SGD', otcid: '7', inForce: 'USD', kept: 'SGD' },
])('puts in force $case', async ({ chosen, answer = LIST, otcid = '', inForce, kept }) => {
  await setItem('settings.preferredCurrency', chosen);
  // USD is in neither the list nor the default, so SGD or MYR afterwards must come from the call.
  // With otcid '7' the call stops before it dispatches, and USD stays.
  store.dispatch(HomeActions.setCurrencyCode('USD', '2', '4.2', '1', '3'));
  store.dispatch(HomeActions.passOtcid('', otcid, ''));
  send.mockResolvedValue(answer);

  await applyPreferredCurrency(store.dispatch, () => true);
  expect(store.getState().home.dccode).toBe(inForce);
  expect(await getCachedPreferredCurrency()).toBe(kept);
});

it('leaves a currency that was chosen while the list was on its way', async () => {
  await setItem('settings.preferredCurrency', 'MYR');
  store.dispatch(HomeActions.passOtcid('', '', ''));
  // The choice is made inside the request, so storage turns from MYR to SGD before the list
  // arrives. The code is read after that and finds SGD, whose listed rate 3.3 replaces the 3.2 set
  // here.
  send.mockImplementation(async () => {
    await setPreferredCurrency(store.dispatch, {
      dccode: 'SGD',
      paymentid: '',
      exchangerate: '3.2',
      dpmid: '1',
      dcid: '2',
    });
    return LIST;
  });
  await applyPreferredCurrency(store.dispatch, () => true);
  expect(store.getState().home).toMatchObject({ dccode: 'SGD', exchangerate: '3.3' });
});
