/*
 * Checks which currency code a suggested show is priced in. The fake engine answers the date and
 * rate requests and records what was sent, while navigation is mocked so that opening a page only
 * counts as a call.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type Reply, engine as sandbox } from '../../../booking/fakeEngine';
import { openAnother } from '../../../navigation/goTo';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { useAddOns } from './useAddOns';

jest.mock('../../../api/platformClient', () => jest.requireActual('../../../booking/fakeEngine'));
jest.mock('../../../navigation/goTo', () => ({ openAnother: jest.fn() }));
jest.mock('../../../components/dialogs/AlertProvider', () => ({ useAlert: () => jest.fn() }));

const show = {
  type: 'SH',
  'b:SID': '102',
  'b:checkIn': '2027-01-06T00:00:00',
  'b:checkOut': '2027-01-06T00:00:00',
  'b:slDisplayDesc': 'One Night of Jazz',
  'b:sImageURL': '',
} as const;
/**
 * Each field comes as a list with one value, the shape in which the engine sends its rows.
 */
const day: Reply = {
  result: [
    {
      'a:SID': ['102'],
      'a:SSCHID': ['7'],
      'a:sschCode': ['102-1'],
      'a:sschDate': ['2027-01-06T00:00:00'],
      'a:sschTime': ['2027-01-06T20:00:00'],
    },
  ],
};

it('asks for the price of a suggested show in what is being paid with', async () => {
  sandbox.reset({ nodeGetShowDate: day, nodeGetShowRate: { result: [{}] } });
  const { result } = renderHook(() => useAddOns());
  for (const [isInPoints, dpmid] of [
    [true, '2'],
    [false, '1'],
  ] as const) {
    // The hook stays mounted across both rounds, so the second proves that the currency is read at
    // the press and not when the hook was first drawn.
    store.dispatch(HomeActions.setPaymentByVp(isInPoints));
    // Emptied so that the first round's request can not answer for the second.
    sandbox.sent = [];
    await act(() => result.current.openAddOn(show));
    expect(sandbox.recordOf('nodeGetShowRate')?.dpmid).toBe(dpmid);
  }
  expect(openAnother).toHaveBeenCalledTimes(2);
});
