/*
 * Offers links to a rewards card according to the member type: none for KRX, signing up for the
 * others, and linking an existing card as well for ORG. Both links hand their next step to
 * `withClearedCart` as a callback. Signing up also waits for the details form to be saved and
 * checks the stored profile before it opens the activation screen.
 */
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useClearedCart } from '../../../booking/useClearedCart';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { REQUIRED_DETAILS } from '../../../personalDetails/details';
import type { DetailsForm } from '../../../personalDetails/useDetailsForm';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { checkMemberType, MEMBER_TYPE } from '../../../utils/member/memberType';
import { useInFront } from '../../../utils/waiting/useInFront';

/** The ways to a rewards card, for members who can still get or link one. */
export function CardLinks({ waitUntilSaved }: Pick<DetailsForm, 'waitUntilSaved'>) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const type = useAppSelector(({ user }) => checkMemberType(user));
  const withClearedCart = useClearedCart();
  const isInFront = useInFront();

  async function signUp() {
    // The order matters: saving can take a while, and the member may have opened another page by
    // the time it ends. Asking `isInFront` afterwards keeps this from navigating or alerting over
    // that page.
    if (!(await waitUntilSaved()) || !isInFront()) return;
    // Read from the store after the wait, because a profile captured at render could still lack
    // what has just been saved.
    const { profile } = store.getState().user;
    // A missing field and an empty string both stop the sign-up. Country is asked for on top of
    // the shared list: with country '' and the rest filled in, the alert appears here although the
    // page's accept button stays enabled.
    if ([...REQUIRED_DETAILS, 'country' as const].some((field) => !profile?.[field]))
      return systemAlert('', t('profile.complete_profile_upgrade_krx'));
    goTo(HOME_STACK_NAV.ewalletActivationScreen, { action: 'signUpEwallet', screen: 'ewalletProfileScreen' });
  }

  // Stands below the hooks on purpose. The type can change while the page is open, and returning
  // before a hook would change how many run.
  if (type === MEMBER_TYPE.KRX) return null;
  return (
    <View style={styles.row}>
      <CardLink
        icon={Images.linkcardIcon}
        text={t('profile.sign_up_krx')}
        onPress={() => withClearedCart(signUp)}
      />
      {type === MEMBER_TYPE.ORG && (
        <CardLink
          icon={Images.joinNowIcon}
          text={t('profile.link_krx')}
          onPress={() => withClearedCart(() => goTo(HOME_STACK_NAV.rewardAccountScreen, { from: 'profile' }))}
        />
      )}
    </View>
  );
}

interface CardLinkProps {
  icon: ImageSourcePropType;
  text: string;
  onPress: () => void;
}

function CardLink({ icon, text, onPress }: CardLinkProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * Wrapping lets the second link drop to a new line on narrow screens or with long translations,
 * and `minHeight` keeps a link easy to tap although its icon is just 24 high.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.wide },
    link: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 44 },
    icon: { width: 24, height: 24 },
    text: { ...fonts.mediumBoldPrimary, textDecorationLine: 'underline' },
  });
