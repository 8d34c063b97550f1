import { useEffect } from 'react';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { setSessionExpiredMessage } from '../../../services/account/session';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';

/** Tells a member whose session the server has ended why the sign-in screen is back. */
export function useSessionExpiredMessage() {
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const message = useAppSelector(({ user }) => user.sessionExpiredMessage);
  useEffect(() => {
    if (message) showAlert(message, undefined, () => setSessionExpiredMessage(dispatch));
  }, [message, showAlert, dispatch]);
}
