/*
 * Shows a thank-you card and starts the check-out as it mounts. The hook returns nothing: it reads
 * the room from the store, and reports a failure in an alert of its own. The page therefore looks
 * the same while the request runs, after it has worked and after it has failed.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { PageHeader } from '../../../components/frames/PageHeader';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useCheckOut } from './useCheckOut';

/** Says goodbye while the hotel checks the guest out. */
export function CheckOutScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Called for its effect. Mounting this screen is what checks the guest out, so it must be opened
  // after the guest has confirmed.
  useCheckOut();
  // The header has no back icon, which leaves the button as the page's own way out. Pressing it
  // doesn't cancel the request, which carries on in the hook.
  return (
    <PicturePage
      source={Images.appBackground.default}
      header={
        <PageHeader backIcon={false} headerText={t('room_checkout_text')} headerTextStyle={styles.title} />
      }
    >
      <View style={styles.card}>
        <Image source={Images.digitalKey.thankyou} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>{t('complete_check_out_dexc')}</Text>
      </View>
      <View style={styles.button}>
        <ActionButton
          primary
          large
          buttonText={t('back_to_home_text')}
          onPress={() => goTo(HOME_STACK_NAV.homeScreen)}
        />
      </View>
    </PicturePage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    title: { color: color.primary },
    card: {
      alignItems: 'center',
      gap: spacing.wide,
      padding: spacing.wide,
      borderRadius: 24,
      backgroundColor: color.white,
    },
    picture: { width: 220, height: 180 },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    button: { alignItems: 'center' },
  });
