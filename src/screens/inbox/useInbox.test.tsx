import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { changeLanguage } from '../../i18n/i18n';
import { createStore } from '../../store/store';
import { useInbox } from './useInbox';

const messages = ['1', '2'].map((id) => ({
  messageId: id,
  _id: id,
  status: '0',
  title: 2026,
  sentAt: '2026-12-01',
}));
const ANSWERS = { retrieveInboxMessages: { success: true, result: messages } };

/** Status changes as "ids status", with how each one ends. */
const changes: { change: string; answer: (success: boolean) => void; lose: () => void }[] = [];

const request = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
request.mockImplementation((procedure, params) => {
  if (procedure !== 'changeInboxMessageStatus') return Promise.resolve(ANSWERS.retrieveInboxMessages);
  return new Promise((resolve, reject) => {
    changes.push({
      change: `${params?.messageIds} ${params?.status}`,
      answer: (success) => resolve({ success }),
      lose: () => reject(new Error('One lost answer')),
    });
  });
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={createStore()}>{children}</Provider>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('tells the server of changes in their order, again when one fails, and shows them before it knows', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useInbox, { wrapper });
  await pass(0);
  act(() => result.current.changeStatus('2', '3'));
  await pass(0);
  expect(changes.map(({ change }) => change)).toEqual(['1,2 1']);

  // The server still lists the deleted message.
  await act(() => result.current.reload());
  expect(result.current.messages).toEqual([{ ...messages[0], status: '1', title: '2026', body: '' }]);

  changes[0].lose();
  await pass(3_000);
  changes[1].answer(true);
  await pass(0);
  for (const refused of [2, 3, 4]) {
    changes[refused].answer(false);
    await pass(10_000);
  }
  act(() => result.current.changeStatus('1', '2'));
  await pass(0);
  const deletions = ['2 3', '2 3', '2 3'];
  expect(changes.map(({ change }) => change)).toEqual(['1,2 1', '1,2 1', ...deletions, '1 2']);
  jest.useRealTimers();
});

it('asks for the messages again when another language is chosen', async () => {
  const asked = () => request.mock.calls.filter(([procedure]) => procedure === 'retrieveInboxMessages');
  renderHook(useInbox, { wrapper });
  await act(async () => {});
  request.mockClear();
  await act(() => changeLanguage('mandarin'));
  expect(asked()).toHaveLength(1);
  await act(() => changeLanguage('en'));
});
