import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showFailureDialog } from '../../services/failureDialog';
import { useRenewal } from '../../services/renewal';
import { ewalletErrorText } from '../../services/wallet/client';
import { UPDATE_EWALLET_LIST, UPDATE_SELECTED_EWALLET } from '../../services/wallet/purses';
import { openWalletSession } from '../../services/wallet/walletSession';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { toPurses } from '../../utils/money/purses';
import { toText } from '../../utils/requests/plainValues';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';

const ACTIVATED = 2;

/** "refused" is the wallet's last word; "failed" is tried again when the app comes back to the front. */
type Session = 'open' | 'failed' | 'refused';

/** Opens the wallet when the home screen needs it, and fills the purses. */
export function useWalletSession() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(({ home }) => isTrue(home.apiStatus?.ewallet?.active));
  const isActivated = useAppSelector(({ user }) => Number(user.profile?.eWalletStatus) === ACTIVATED);
  const hasSelection = useAppSelector(({ ewallet }) => ewallet.selectedewallet !== null);
  const [session, setSession] = useState<Session>('open');
  const beginRequest = useLatestOnly();

  const open = async () => {
    const isCurrent = beginRequest();
    setSession('open');
    const answer = await openWalletSession(dispatch).catch(() => null);
    if (!isCurrent()) return;
    if (answer?.error) {
      setSession('refused');
      dispatch(UserActions.updateDrsDetails(null));
      return showFailureDialog(ewalletErrorText(answer.error));
    }
    if (!answer?.item?.balance) {
      setSession('failed');
      // A connection that broke is tried again without a word.
      if (answer) showFailureDialog();
      return;
    }
    const { user, balance } = answer.item;
    const purses = toPurses(balance);
    dispatch(UserActions.updateDrsDetails({ email: user?.email, mobile: toText(user?.phoneNumber) }));
    UPDATE_EWALLET_LIST(dispatch, purses);
    UPDATE_SELECTED_EWALLET(dispatch, purses.find(({ id }) => id === 'VP') ?? null);
  };

  const isUsable = isOn && isActivated;
  // biome-ignore lint/correctness/useExhaustiveDependencies: `open` is new at every render
  useEffect(() => {
    if (isUsable && !hasSelection) void open();
  }, [isUsable, hasSelection]);

  /** What was paid, booked in points or received elsewhere shows when the member comes back. */
  const refresh = async () => {
    const isCurrent = beginRequest();
    const answer = await openWalletSession(dispatch).catch(() => null);
    const purses = toPurses(answer?.item?.balance);
    if (isCurrent() && purses.length > 0) UPDATE_EWALLET_LIST(dispatch, purses);
  };

  const comeBack = () => {
    if (hasSelection) void refresh();
    else if (session === 'failed') void open();
  };
  useRenewal(comeBack);

  const isInFront = useIsFocused();
  const show = useEffectEvent(comeBack);
  useEffect(() => {
    if (isInFront) show();
  }, [isInFront]);

  return { isUsable, isActivated, hasFailed: session !== 'open', retry: open };
}
