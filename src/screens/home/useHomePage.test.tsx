/*
 * Checks the home page hook against content requests that arrive out of order, fail or come back
 * without a page. The store, the language and the request mock are shared by both tests, and the
 * second starts in the language the first one left. Requests are told apart by their address, made
 * of the content base and the path of the language.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { changeLanguage } from '../../i18n/i18n';
import { getCMS } from '../../services/content/contentFetch';
import type { ApiStatus } from '../../store/apiStatus';
import { HomeActions } from '../../store/homeSlice';
import { createStore } from '../../store/store';
import { useHomePage } from './useHomePage';

jest.mock('../../services/content/contentFetch', () => ({ getCMS: jest.fn() }));

/**
 * Filled before a hook is rendered, because the page's address is taken from this status.
 */
const store = createStore();
store.dispatch(
  HomeActions.setApiStatus({
    init: { version: [], aemUrl: 'https://content.test', aemHomePathV2: { en: '/en', mandarin: '/zh' } },
  } as ApiStatus),
);
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The least an answer needs to be read as a page: the home screen component with one titled
 * section.
 */
const pageWith = (title: string) => ({
  data: { components: { 'sl-app-homescreen': [{ sections: [{ title, link: '' }] }] } },
});

it('shows the page of the language chosen last, whichever arrives last', async () => {
  // Keeps the resolver of each request under its address, so the test can decide which answer
  // arrives first.
  const arrivals = new Map<string, (page: object) => void>();
  jest
    .mocked(getCMS)
    .mockImplementation(
      (address) => new Promise((resolve) => arrivals.set(address, resolve as (page: object) => void)),
    );
  await changeLanguage('en');
  const { result } = renderHook(useHomePage, { wrapper });
  await act(() => changeLanguage('mandarin'));

  // The newer request is answered first and the older one after it; were the late answer taken,
  // the title would be "Up".
  await act(async () => arrivals.get('https://content.test/zh')?.(pageWith('上山')));
  await act(async () => arrivals.get('https://content.test/en')?.(pageWith('Up')));
  expect(result.current.page?.sections[0].title).toBe('上山');
});

it('offers another try when there is no page yet, and keeps the one that is shown', async () => {
  // The first load fails with nothing to show yet, the case in which a failure is to be reported.
  jest.mocked(getCMS).mockRejectedValueOnce(new Error('offline'));
  const { result } = renderHook(useHomePage, { wrapper });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));

  jest.mocked(getCMS).mockResolvedValueOnce(pageWith('Up'));
  await act(() => result.current.reload());
  jest.mocked(getCMS).mockRejectedValueOnce(new Error('offline'));
  await act(() => result.current.reload());
  // An answer that arrives but holds no components. Like the broken connection before it, it must
  // neither replace "Up" nor report a failure.
  jest.mocked(getCMS).mockResolvedValueOnce({ data: {} });
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ hasFailed: false, page: { sections: [{ title: 'Up' }] } });
});
