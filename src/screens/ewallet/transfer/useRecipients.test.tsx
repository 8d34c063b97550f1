/*
 * Drives useRecipients with stubbed contacts and stubbed wallet requests, and checks when it
 * reports a failure, a list or nobody. Each step reads result.current afresh, because the
 * functions of an earlier render still hold the earlier search text.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { readContacts } from '../../../platform/device/contacts';
import { useRecipients } from './useRecipients';

jest.mock('../../../platform/device/contacts', () => ({ readContacts: jest.fn() }));
jest.mock('../../../components/dialogs/AlertProvider', () => ({ useAlert: () => jest.fn() }));
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

it('looks a number up again after a failure, though there are no contacts', async () => {
  jest.mocked(readContacts).mockResolvedValue([]);
  // An answer without items or item: the wallet can be reached but knows nobody yet.
  send.mockResolvedValue({ isSuccessful: true, success: true });
  const { result } = renderHook(useRecipients);
  await act(async () => result.current.search('0125550108'));

  send.mockRejectedValue(new Error('The request failed'));
  // Ten digits reach the minimum of eight, so this asks the wallet. No list has ever come, so the
  // rejection counts as hasFailed.
  await act(async () => result.current.findByNumber());
  expect(result.current.hasFailed).toBe(true);

  const hana = { id: 'U1', name: 'HANA' };
  send.mockResolvedValue({ isSuccessful: true, success: true, items: [hana] });
  // Retry repeats the number that was asked for last, and the new list clears the failure.
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ hasFailed: false, shown: [hana] });
});

it('says that nobody was found for a name at once, and for a number once the wallet was asked', async () => {
  jest.mocked(readContacts).mockResolvedValue([{ givenName: 'Hana', phoneNumbers: ['1'] }]);
  send.mockResolvedValue({ isSuccessful: true, success: true, items: [{ id: 'U1', name: 'HANA' }] });
  const { result } = renderHook(useRecipients);
  await waitFor(() => expect(result.current.shown).toHaveLength(1));
  // No name matches, but digits may be a number still being typed, so nobody is reported yet.
  act(() => result.current.search('0125550999'));
  expect(result.current).toMatchObject({ shown: [], isNobody: false });
  // Without a digit the text can only be a name, so the empty result is final.
  act(() => result.current.search('Tom'));
  expect(result.current).toMatchObject({ shown: [], isNobody: true });
  act(() => result.current.search('han'));
  expect(result.current.isNobody).toBe(false);
  act(() => result.current.search('0125550999'));

  // The empty answer replaces the list and resets the name filter, which settles the matter.
  send.mockResolvedValue({ isSuccessful: true, success: true, items: [] });
  await act(async () => result.current.findByNumber());
  expect(result.current.isNobody).toBe(true);
});

it('says that nobody was found though the phone has no contacts', async () => {
  jest.mocked(readContacts).mockResolvedValue([]);
  const { result } = renderHook(useRecipients);
  await act(async () => {});
  expect(result.current.isNobody).toBe(false);
  // Four digits are too short to ask the wallet about. Pressing search only marks the text as
  // sought, and that is enough to report nobody.
  act(() => result.current.search('0125'));
  act(() => result.current.findByNumber());
  expect(result.current.isNobody).toBe(true);
});
