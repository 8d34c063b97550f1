/*
 * Runs the history hook against a wallet whose answers the test holds back. Each history request
 * lands in a list with its query and a function that answers it, so a test decides when a page
 * arrives and what happens before that. This is how repeated, failed and late pages are played
 * through.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import { periodBounds } from './periods';
import { useHistory } from './useHistory';

type Request = { query: string; answer: (answer: object) => Promise<void> };
let waiting: Request[];

jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure, params) => {
  // Other procedures are answered at once, so that only history requests need an answer from the
  // test.
  if (procedure !== 'TransactionHistory') return { isSuccessful: true, success: true };
  return new Promise<AdapterResponse<never>>((resolve) => {
    const query = String((params as { parameters: string }).parameters);
    const answer = (answer: object) =>
      act(async () => resolve({ isSuccessful: true, ...answer } as AdapterResponse<never>));
    // The promise stays open until the test calls answer, which runs inside act so that the state
    // it changes is rendered before the next check.
    waiting.push({ query, answer });
  });
});

const rows = (...ids: string[]) => ids.map((id) => ({ id, status: 'SUCCESS', transactedAt: '2024-05-10' }));

async function open() {
  const { result } = renderHook(useHistory, { wrapper: AlertProvider });
  // Lets the request that the hook makes on opening reach the list, since the tests go straight to
  // waiting[0].
  await act(async () => undefined);
  return {
    // Getters read result.current afresh; a copied value would stay at the first render.
    get ids() {
      return result.current.rows.map(({ id }) => id);
    },
    get status() {
      return result.current.status;
    },
    do: (action: (history: typeof result.current) => void) => act(async () => action(result.current)),
  };
}

beforeEach(() => {
  waiting = [];
});

it('asks for each page once, and for none after the last', async () => {
  const history = await open();
  await waiting[0].answer({ items: rows('1', '2'), cursor: 'next' });
  await history.do(({ loadMore }) => loadMore());
  // The status is "loadingMore" by now, so this second call asks for nothing.
  await history.do(({ loadMore }) => loadMore());
  expect(waiting).toHaveLength(2);
  expect(waiting[1].query).toMatch(/&cursor=next$/);
  await waiting[1].answer({ items: rows('3') });
  // The last answer had no cursor, which empties the kept one and stops loadMore.
  await history.do(({ loadMore }) => loadMore());
  expect(waiting).toHaveLength(2);
  expect(history.ids).toEqual(['1', '2', '3']);
});

it('keeps the rows when a page fails, and can ask for it again', async () => {
  const history = await open();
  await waiting[0].answer({ items: rows('1'), cursor: 'next' });
  await history.do(({ loadMore }) => loadMore());
  await waiting[1].answer({ isSuccessful: false });
  expect(history).toMatchObject({ ids: ['1'], status: 'failed' });
  // The failed page left the cursor at "next", so reload asks for that page again and its row is
  // added after row 1.
  await history.do(({ reload }) => reload());
  await waiting[2].answer({ items: rows('2') });
  expect(history).toMatchObject({ ids: ['1', '2'], status: 'ready' });
});

it('mixes no late page into a newly chosen list', async () => {
  const history = await open();
  await history.do(({ clear }) => clear());
  // The first page arrives only after clear, so both its rows and its cursor must be dropped.
  await waiting[0].answer({ items: rows('old'), cursor: 'old' });
  expect(history).toMatchObject({ ids: [], status: 'emptied' });
  await history.do(({ updateStateFromSort }) => updateStateFromSort(2, 'SLCC'));
  expect(waiting[1].query).toContain(`?walletTypes=SLCC&startAt=${periodBounds(2)[0]}&`);
  expect(waiting[1].query).not.toContain('cursor');
  await waiting[1].answer({ items: rows('new') });
  expect(history.ids).toEqual(['new']);
});
