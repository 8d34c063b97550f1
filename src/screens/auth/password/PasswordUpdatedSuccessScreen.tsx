/*
 * Confirms a changed password and leads the member on by one of two ways, which the route params
 * choose. With mode 'update' the button goes to a profile page picked by the screen param; with
 * another mode, or without params, it signs the member out. The same isUpdate flag picks the
 * button's text and the extra line, so what the page says and what leave does stay in step.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../../components/buttons/Button';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { goTo, goToFirst } from '../../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { logout } from '../../../services/account/session';
import { useAppDispatch } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

/** After a changed password the member goes on; without an "update" the new one is to be tried at once. */
export function PasswordUpdatedSuccessScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  // Opened without params, the fallback object leaves mode and screen undefined, which leads to
  // the sign-out way.
  const { mode, screen } = useParams('password-updated-success-screen') ?? {};
  const isUpdate = mode === 'update';

  function leave() {
    // The sign-in screen belongs to visitors: signing out is the way there.
    if (!isUpdate) return logout(dispatch);
    // Only the update way gets this far, so screen has no effect on a member who is being signed
    // out.
    if (screen === 'updateProfileScreen') {
      // The page is in another tab; this one is left at its first page.
      goToFirst();
      return goTo(HOME_STACK_NAV.updateProfileScreen);
    }
    return goTo(PROFILE_STACK_NAV.profileScreen);
  }

  return (
    <PicturePage header={<View style={{ paddingTop: top }} />}>
      <TopLanguageComponent />
      <Text role="heading" style={styles.title}>
        {t('profile.password_changed')}
      </Text>
      {isUpdate && <Text style={styles.text}>{t('updatePassword.password_update_login')}</Text>}
      <Image source={Images.passwordSuccess} resizeMode="contain" style={styles.picture} />
      <Button.ActionButton
        buttonText={t(isUpdate ? 'updatePassword.back_to_profile' : 'button.login_now').toUpperCase()}
        onPress={leave}
      />
    </PicturePage>
  );
}

/**
 * The automatic vertical margins share out any spare height, which centres the picture between the
 * text and the button.
 */
const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.xlargeBoldOnPrimary, textAlign: 'center' },
    text: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
    picture: { alignSelf: 'center', width: 220, height: 220, marginVertical: 'auto' },
  });
