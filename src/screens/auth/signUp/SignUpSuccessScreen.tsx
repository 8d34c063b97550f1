/*
 * Tells a new account holder that the account exists and leads on with a single button. The
 * route's parameters decide everything that varies: the title by whether a rewards card was made,
 * the message by the answer's texts, and the button by whether a signed-in member was upgraded. It
 * keeps no state and sends no request.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../../components/buttons/Button';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goTo, goToTab } from '../../../navigation/goTo';
import { AUTH_NAV, MAIN_TAB_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

export function SignUpSuccessScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { top } = useSafeAreaInsets();
  // A missing parameter object counts as an empty one, and a missing action as an empty text, so
  // that the lookup in the next line has a string to compare.
  const { msg, msgZH, isSignUpKRX, action = '', type } = useParams('signup-success-screen') ?? {};
  // The parameter isSignUpKRX may hold a channel instead of a boolean: showSignedUp passes sendTo,
  // so 'email' becomes true here, and the undefined of an online account leaves the choice to
  // action.
  const isCard = !!isSignUpKRX || ['krx', 'upgradeToKRX'].includes(action);
  // Only type picks the button: an upgraded member goes to the home tab, and everyone else to the
  // sign-in screen.
  const isUpgrade = type === 'upgradeToKRX';
  return (
    <PicturePage source={Images.loginBg} header={<View style={{ paddingTop: top }} />}>
      <GlassCard look="clear" style={styles.card}>
        <Image source={Images.signupSuccess} resizeMode="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {t(isCard ? 'signup.accountCreated.krx' : 'signup.accountCreated.org')}
        </Text>
        <Text style={styles.message}>{getErrorMessage({ msg, msgZH })}</Text>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t(isUpgrade ? 'tabBar.home' : 'signup.loginNow')}
          onPress={() => (isUpgrade ? goToTab(MAIN_TAB_NAV.homeTab) : goTo(AUTH_NAV.signinScreen))}
        />
      </GlassCard>
    </PicturePage>
  );
}

/**
 * The automatic vertical margins centre the card in the height that is left.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: { marginVertical: 'auto', gap: spacing.double, padding: spacing.wide },
    picture: { alignSelf: 'center', width: 180, height: 180 },
    title: { ...fonts.largeBoldOnPrimary, textAlign: 'center' },
    message: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
  });
