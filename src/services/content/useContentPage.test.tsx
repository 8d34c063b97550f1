/*
 * Follows the addresses that useContentPage asks for when a page is opened and when the language
 * changes while it is open. The fetch is mocked and notes each address, while the store, the
 * language setting and the path translation are real.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { changeLanguage } from '../../i18n/i18n';
import type { ApiStatus } from '../../store/apiStatus';
import { HomeActions } from '../../store/homeSlice';
import { createStore } from '../../store/store';
import { getCMS } from './contentFetch';
import type { ContentPage } from './contentPage';
import { useContentPage } from './useContentPage';

jest.mock('./contentFetch', () => ({ getCMS: jest.fn() }));

const store = createStore();
const aemHomePathV2 = { en: '/en/home', mandarin: '/zh/home' };
// The two home paths first differ in their second part, which makes /en/ and /zh/ the language
// folders: '/en/only' turns into '/zh/only'.
store.dispatch(
  HomeActions.setApiStatus({ init: { version: [], aemUrl: '', aemHomePathV2 } } as unknown as ApiStatus),
);
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const readType = ({ type }: ContentPage) => type;

it('asks for a page as it is linked, and after a change of language for its twin first', async () => {
  const asked: string[] = [];
  // The page has no Chinese twin, so the hook has to fall back on the linked address.
  jest.mocked(getCMS).mockImplementation(async (address) => {
    asked.push(address);
    if (address.startsWith('/zh')) throw new Error('No such page');
    return { data: { type: address, components: {} } };
  });
  const open = () => renderHook(() => useContentPage('/en/only', readType), { wrapper });

  // The language at opening counts as the link's own, so even in Mandarin the English path is
  // asked for unchanged.
  await changeLanguage('mandarin');
  const { result, unmount } = open();
  await waitFor(() => expect(result.current.content).toBe('/en/only'));
  expect(asked).toEqual(['/en/only']);
  // A hook still mounted would answer the coming language changes too and add its own requests to
  // the list.
  unmount();

  await act(() => changeLanguage('en'));
  const again = open();
  await act(() => changeLanguage('mandarin'));
  // One request comes from each opening; the change of language then adds the twin, which fails,
  // and the linked page again.
  await waitFor(() => expect(asked).toEqual(['/en/only', '/en/only', '/zh/only', '/en/only']));
  expect(again.result.current).toMatchObject({ content: '/en/only', hasFailed: false });
});
