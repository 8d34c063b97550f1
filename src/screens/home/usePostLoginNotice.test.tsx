/*
 * Renders the sign-in notice together with the profile prompt, wired through hide, to check that
 * they don't cover each other. Both cases start with a notice that is offered and due; they differ
 * in the member's first-time flags.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as navigation from '../../navigation/goTo';
import { setItem } from '../../platform/storage/plainStorage';
import type { ApiStatus } from '../../store/apiStatus';
import { HomeActions } from '../../store/homeSlice';
import { createStore } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { useFirstTimePrompt } from './useFirstTimePrompt';
import { usePostLoginNotice } from './usePostLoginNotice';

const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

// The number serves twice: as the value of both first-time flags and as the expected count of
// navigations, 0 or 1.
it.each([
  ['greets a member', 0, true],
  ['leaves the profile prompt of a first-time member uncovered', 1, false],
])('%s', async (_, isFirstTime, isShown) => {
  const store = createStore();
  const flags = { init: { version: [] }, postLoginNotification: { active: true } };
  store.dispatch(HomeActions.setApiStatus(flags as unknown as ApiStatus));
  store.dispatch(
    UserActions.updateProfileInfo({ isFirstTimeLogin: isFirstTime, isFirstTimeUpdate: isFirstTime }),
  );
  // Must be stored before rendering, since the notice reads it when it mounts.
  await setItem('loginNoticePrompt', 'true');

  const { result } = renderHook(
    () => {
      const notice = usePostLoginNotice();
      useFirstTimePrompt(notice.hide);
      return notice;
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    },
  );
  // Gives the storage read time to finish, so a notice that came up late over the prompt would be
  // caught.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(result.current.isShown).toBe(isShown);
  expect(goTo).toHaveBeenCalledTimes(isFirstTime);
});
