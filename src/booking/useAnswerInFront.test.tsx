/*
 * Renders the hook inside a hand-made navigation page whose focus the test switches, and checks
 * that an answer fetched out of sight is held back, then replaced because the currency changed
 * meanwhile.
 */
import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { useAnswerInFront } from './useAnswerInFront';

/**
 * A timer runs after the promise callbacks already queued, so one turn lets the chain settle.
 */
const turn = () => new Promise((then) => setTimeout(then));

it('keeps an answer until the guest looks at the page, and asks again in the currency of that moment', async () => {
  let isFocused = false;
  let comeBack = () => {};
  const page = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      comeBack = listener;
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const { result } = renderHook(useAnswerInFront, {
    wrapper: ({ children }) => <NavigationContext value={page}>{children}</NavigationContext>,
  });

  const show = jest.fn();
  const ask = jest.fn(async () => store.getState().home.dccode);
  void result.current(ask).then(show);
  await turn();
  store.dispatch(HomeActions.setCurrencyCode('SGD', '2', '3.3000', '1', '2'));
  expect(show).not.toHaveBeenCalled();
  isFocused = true;
  comeBack();
  await turn();
  // The first answer is dropped for its outdated terms; the second call starts in focus and needs
  // no wait.
  expect(show.mock.calls).toEqual([['SGD']]);
  expect(ask).toHaveBeenCalledTimes(2);
});
