/*
 * Runs the hooks behind the home screen and draws the front page or its placeholder from what they
 * return. One wallet state feeds the quick action, the page and the placeholder, so they agree on
 * whether there is a usable wallet. The notice's hide is lent to the first-time prompt.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { ModalImageNotice } from '../../components/dialogs/ModalImageNotice';
import { logout } from '../../services/account/session';
import { tellLostPlace } from '../../services/hotelSystem/queuePlace';
import { useRenewal } from '../../services/renewal';
import { useAppDispatch } from '../../store/hooks';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import { useInFront } from '../../utils/waiting/useInFront';
import { ModalList } from '../auth/prompts/ModalList';
import { FrontPage } from './FrontPage';
import { HomeSkeleton } from './HomeSkeleton';
import { createHomeStyles } from './homeStyles';
import { useCardRefresh } from './useCardRefresh';
import { useFirstTimePrompt } from './useFirstTimePrompt';
import { useHomePage } from './useHomePage';
import { usePostLoginNotice } from './usePostLoginNotice';
import { useQuickAction } from './useQuickAction';
import { useWalletSession } from './useWalletSession';

/** The first screen after sign-in: the resort's front page, and whatever the member is asked there. */
export function HomeScreen() {
  const styles = useThemeAwareObject(createHomeStyles);
  const dispatch = useAppDispatch();
  const signOut = useCallback(() => void logout(dispatch), [dispatch]);
  const { page, hasFailed, reload } = useHomePage();
  const notice = usePostLoginNotice();
  useCardRefresh();
  const wallet = useWalletSession();
  useQuickAction(wallet.isUsable);
  useFirstTimePrompt(notice.hide);
  const isInFront = useInFront();
  // The callback has to keep its identity, since useFocusEffect runs again whenever it gets a new
  // one. The void keeps the promise from being returned, as an effect may return only a cleanup
  // function.
  useFocusEffect(useCallback(() => void tellLostPlace(), []));
  // Whether the screen is in front is asked when the renewal comes, not at render. If it isn't,
  // the focus effect above makes the call on the member's return.
  useRenewal(() => isInFront() && void tellLostPlace());

  // A failed load shows the front page too, with page null, so that cards, wallet and retry can be
  // reached. The placeholder is for the time when there is neither a page nor a failure.
  return (
    <View style={styles.page}>
      <ModalList requiredPromptOnClose={signOut}>
        {notice.isOffered && (
          <ModalImageNotice isVisible={notice.isShown} url={notice.url} onClose={notice.close} />
        )}
      </ModalList>
      {page || hasFailed ? (
        <FrontPage page={page} wallet={wallet} onRetry={reload} />
      ) : (
        <HomeSkeleton hasWallet={wallet.isUsable} />
      )}
    </View>
  );
}
