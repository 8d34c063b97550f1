/*
 * Watches three flags in the store and, when all are true, clears the way, lowers the update flag
 * and opens the form.
 */
import { useEffect } from 'react';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';

/** Leads a member who has just signed up to the profile form, once. */
export function useFirstTimePrompt(beforePrompt: () => void) {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(
    ({ user: { profile, isUpdateProfile } }) =>
      isTrue(profile?.isFirstTimeLogin) && isTrue(profile?.isFirstTimeUpdate) && isTrue(isUpdateProfile),
  );

  // The callback is a dependency and must keep its identity between renders; a new function each
  // time would run the effect again while the prompt is wanted.
  useEffect(() => {
    if (!isWanted) return;
    beforePrompt();
    dispatch(UserActions.updateProfileStatus(false));
    goTo(HOME_STACK_NAV.firstTimeLoginPromptScreen);
  }, [isWanted, dispatch, beforePrompt]);
}
