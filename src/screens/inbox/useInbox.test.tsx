/*
 * Runs the inbox hook against a real store, with the adapter's request method replaced. The list
 * is answered and other requests fail unless a test queues an answer of its own. The recorded
 * calls show what the server would have been told, and in which order. The hook's module keeps its
 * pending changes between tests, so a test should let its requests settle.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { changeLanguage } from '../../i18n/i18n';
import { createStore } from '../../store/store';
import { useInbox } from './useInbox';

/**
 * Both arrive unviewed, with a number for a title and no body, so a load has to tidy them and mark
 * them as viewed.
 */
const messages = ['1', '2'].map((id) => ({
  messageId: id,
  _id: id,
  status: '0',
  title: 2026,
  sentAt: '2026-12-01',
}));
const ANSWERS = { retrieveInboxMessages: { success: true, result: messages } };

const request = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
request.mockImplementation(async (procedure) => {
  if (procedure === 'retrieveInboxMessages') return ANSWERS.retrieveInboxMessages;
  throw new Error('One lost answer');
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={createStore()}>{children}</Provider>
);
it('shows what the member has chosen and tells the server once, though it is not reached', async () => {
  const { result } = renderHook(useInbox, { wrapper });
  // An empty act lets the first load finish before the member does anything.
  await act(async () => {});
  await act(async () => {
    result.current.deleteMessage('2');
    result.current.updateMessageStatus('1', '2');
  });

  // The number has become text and the missing body an empty one.
  expect(result.current.messages).toEqual([{ ...messages[0], status: '2', title: '2026', body: '' }]);
  const changes = request.mock.calls.filter(([procedure]) => procedure === 'changeInboxMessageStatus');
  expect(changes.map(([, params]) => `${params?.messageIds} ${params?.status}`)).toEqual([
    '1,2 1',
    '2 3',
    '1 2',
  ]);
});

it('keeps what the member has chosen while an answer is older, and shows a refresh as it comes', async () => {
  const { result } = renderHook(useInbox, { wrapper });
  await act(async () => {});
  await act(async () => {
    // The reload has begun when the choices are made, so its answer, with both messages still at
    // "0", must not undo them.
    void result.current.reload();
    result.current.deleteMessage('2');
    result.current.updateMessageStatus('1', '2');
  });
  const shown = () => result.current.messages.map(({ messageId, status }) => `${messageId} ${status}`);
  expect(shown()).toEqual(['1 2']);
  // By now those changes have been settled, though they failed, so the server's list counts again.
  await act(() => result.current.reload());
  expect(shown()).toEqual(['1 1', '2 1']);
});

it('lets a change wait for an earlier one of the same message, and for no other', async () => {
  request.mockResolvedValueOnce({ success: true, result: [messages[0], { ...messages[1], status: '1' }] });
  const { result } = renderHook(useInbox, { wrapper });
  let answer = () => {};
  // The second request, which marks message 1 as viewed, stays open until answer is called.
  request.mockImplementationOnce(() => new Promise((resolve) => (answer = () => resolve({ success: true }))));
  // Forgets the recorded request for the list but keeps the queued answer.
  request.mockClear();
  await act(async () => {});
  // map also passes an index and the array, which deleteMessage ignores.
  await act(async () => ['1', '2'].map(result.current.deleteMessage));
  const sent = () => request.mock.calls.map(([, params]) => `${params?.messageIds} ${params?.status}`);
  expect(sent()).toEqual(['1 1', '2 3']);
  await act(async () => answer());
  expect(sent()).toEqual(['1 1', '2 3', '1 3']);
});

it('takes an answer without a list for an empty inbox', async () => {
  request.mockResolvedValueOnce({ success: true, result: null });
  const { result } = renderHook(useInbox, { wrapper });
  await act(async () => {});
  expect(result.current).toMatchObject({ messages: [], hasFailed: false });
});

it('asks for the messages again when another language is chosen', async () => {
  const asked = () => request.mock.calls.filter(([procedure]) => procedure === 'retrieveInboxMessages');
  renderHook(useInbox, { wrapper });
  await act(async () => {});
  request.mockClear();
  await act(() => changeLanguage('mandarin'));
  expect(asked()).toHaveLength(1);
  // The language outlives the test, so it is set back.
  await act(() => changeLanguage('en'));
});
