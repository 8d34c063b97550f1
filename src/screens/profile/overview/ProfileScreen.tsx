/*
 * Lays out the profile tab as one scrolling column of cards with a sign-out button at its end. The
 * member read by `useMember` goes to the header as a prop and also decides whether the account
 * card appears, while the other cards get no props. Two things come straight from the `user` state
 * of the store: the wallet status that shows or hides the activation tile, and the customer
 * details that the tile hands to the wallet page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { AppImageBackground } from '../../../components/frames/AppImageBackground';
import { KeyboardRoom } from '../../../components/frames/KeyboardRoom';
import { LightStatusBar } from '../../../components/frames/LightStatusBar';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { logout } from '../../../services/account/session';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { FILL } from '../../../theme/fill';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { AccountCard } from '../../membership/accountCard/AccountCard';
import { SettingsCard } from '../settings/SettingsCard';
import { ContactCard } from './ContactCard';
import { ProfileCard } from './ProfileCard';
import { ProfileHeader } from './ProfileHeader';
import { useMember } from './useMember';

/** The first screen of the profile tab: who the member is, and all that they can set. */
export function ProfileScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const member = useMember();
  // Turns true at the first press and stays so while this screen is mounted, which keeps the
  // button in its loading state during the sign-out.
  const [isLeaving, setIsLeaving] = useState(false);
  // `Number` makes 0 and '0' count alike. Without a profile the value is undefined, which becomes
  // NaN, so the tile stays hidden then.
  const hasNoWallet = useAppSelector(({ user }) => Number(user.profile?.eWalletStatus) === 0);

  function leave() {
    setIsLeaving(true);
    // Not awaited: nothing in this component has to run after the sign-out.
    void logout(dispatch);
  }

  return (
    <AppImageBackground>
      <KeyboardRoom style={styles.page}>
        <ScrollView
          automaticallyAdjustKeyboardInsets
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <LightStatusBar />
          <ProfileHeader member={member} />
          {member.hasCard && <AccountCard />}
          <ProfileCard />
          <SettingsCard />
          <ContactCard />
          {hasNoWallet && <WalletActivationTile />}
          <Button.ActionButton
            outline
            buttonText={t('button.logout_text')}
            isLoading={isLeaving}
            onPress={leave}
            buttonStyle={styles.logout}
          />
        </ScrollView>
      </KeyboardRoom>
    </AppImageBackground>
  );
}

/**
 * Reads the customer details itself, so the screen can render it without props and the store is
 * watched for them only while the tile is shown.
 */
function WalletActivationTile() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const customer = useAppSelector(({ user }) => user.customerdetails);
  const activate = () =>
    goTo(PROFILE_STACK_NAV.ewalletProfileScreen, {
      props: customer,
      action: 'preActivate',
      from: 'activation',
    });
  return (
    <TouchableOpacity accessibilityRole="button" onPress={activate} style={styles.tile}>
      <Image source={Images.profileTab} resizeMode="cover" style={styles.tileGround} />
      <Text style={styles.tileText}>{t('zin_activation')}</Text>
    </TouchableOpacity>
  );
}

/**
 * Both components of the file take their styles from here. In a content width of 360 the log-out
 * button's 32% would be 115.2, so its minimum of 120 holds; in a width of 400 it gets 128.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    content: { alignItems: 'center', paddingBottom: 20 },
    logout: { width: '32%', minWidth: 120, borderRadius: 20, marginBottom: 100 },
    tile: {
      justifyContent: 'center',
      width: '90%',
      minHeight: 48,
      marginBottom: spacing.wide,
      paddingHorizontal: spacing.wide,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    tileGround: FILL,
    tileText: fonts.largeBold,
  });
