/*
 * Runs useEligibility against the real store, with only navigation, alerts and the request to the
 * hotel replaced. The answers describe a stay that is in house already, so the hook should open
 * its room, mark the trip as checked in and raise no alert.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { replaceWith } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { openStay } from '../../../services/hotelSystem/reservation';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { useEligibility } from './useEligibility';

jest.mock('../../../navigation/goTo', () => ({ replaceWith: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const stay = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
};

it('opens the room of a guest who was checked in since My Trips was loaded', async () => {
  // Keyed by procedure name. A procedure that isn't listed still succeeds, with an undefined
  // result.
  const answers: Record<string, object> = {
    GetReservation: { ResvStatus: ['2'], InHouseStatus: ['2'] },
    GetCheckedInFolioInfo: { FolioID: 3100001, RoomData: { RoomNumber: '1204' } },
  };
  jest
    .spyOn(MfpAdapterRequest.prototype, 'sendRequest')
    .mockImplementation(async (procedure) => ({ success: true, result: answers[procedure] }) as never);
  // The trip and the stay must be in the store before the hook mounts: its check starts in the
  // first effect and ends at once without a stay.
  store.dispatch(HomeActions.hotelData([{ FolioID: '3100001', CheckedIn: false }]));
  openStay(store.dispatch, stay);
  const { result } = renderHook(useEligibility, { wrapper });
  await waitFor(() =>
    expect(replaceWith).toHaveBeenCalledWith(
      expect.objectContaining({ routeName: 'check-in-confirmation-screen' }),
    ),
  );
  // The hook awaits openRoom before it lowers isChecking, so the end of the check needs a wait of
  // its own.
  await waitFor(() => expect(result.current).toEqual({ isChecking: false, isEligible: false }));
  expect(store.getState().home.hotelData).toEqual([{ FolioID: '3100001', CheckedIn: true }]);
  expect(systemAlert).not.toHaveBeenCalled();
});
