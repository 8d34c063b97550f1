/*
 * Turns the result from the route into a receipt and shows it in a scrolling area, with buttons
 * for leaving and sharing fixed below. The ref on the receipt ties the two halves together:
 * sharing gets that view alone, without the buttons.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../../components/buttons/Button';
import { goBack, goToFirst } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { shareReceipt } from '../../../services/shareReceipt';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { Receipt } from './Receipt';
import { readReceipt } from './readReceipt';

/** How a payment, a transfer or a top-up ended. */
export function EWalletReceiptScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The top inset pads the scrolled content, so the receipt can move up under the status bar. The
  // bottom one lifts the buttons clear of the screen's edge.
  const { top, bottom } = useSafeAreaInsets();
  // With `typeEwallet` 'SLCC' the OK button goes back one page. Other values, or none, lead to
  // `goToFirst`.
  const { result, typeEwallet } = useParams('ewallet-receipt-screen');
  // Read once, by the initializer of the state. Later renders keep this receipt, even if the
  // route's parameters change.
  const [receipt] = useState(() => readReceipt(result));
  // Null until the receipt is mounted. The ref itself is handed over when sharing, so its view is
  // looked up at that time and not at render.
  const picture = useRef<View>(null);

  return (
    <View style={styles.page}>
      <ScrollView
        {...automationId('CollapsableNavbar.ScrollView01')}
        contentContainerStyle={{ paddingTop: top }}
      >
        <Receipt ref={picture} receipt={receipt} />
      </ScrollView>
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        <Button.ActionButton
          buttonText={t('ok_text')}
          buttonStyle={styles.button}
          onPress={typeEwallet === 'SLCC' ? goBack : goToFirst}
        />
        <Button.ActionButton
          buttonText={t('shareReceipt')}
          buttonStyle={[styles.button, styles.share]}
          textStyle={styles.shareText}
          onPress={() => shareReceipt(picture)}
        />
      </View>
    </View>
  );
}

/**
 * `share` comes after `button` in the style list, so it would win if both set the same property.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.background },
    buttons: { gap: spacing.double, padding: spacing.wide },
    button: { marginVertical: 0 },
    share: { borderWidth: 1, borderColor: color.default, backgroundColor: color.white },
    shareText: { color: color.default },
  });
