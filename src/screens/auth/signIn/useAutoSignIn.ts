import { useEffect, useState } from 'react';
import { attemptAutoLogin } from '../../../services/account/session';
import { CredentialCache } from '../../../services/credentialCache';
import { useAppDispatch } from '../../../store/hooks';

/**
 * Signs in with the stored session, when there is one. "looking" is the moment before that is known, so
 * that no form flashes up; "done" leaves the member to the form.
 */
export function useAutoSignIn() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'looking' | 'signingIn' | 'done'>(() =>
    CredentialCache.isKnownSignedOut() ? 'done' : 'looking',
  );
  useEffect(() => {
    async function signIn() {
      if (!(await CredentialCache.getLoggedInSessionId())) return setState('done');
      setState('signingIn');
      await attemptAutoLogin(dispatch);
    }
    signIn().catch(() => setState('done'));
  }, [dispatch]);
  return state;
}
