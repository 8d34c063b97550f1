/*
 * Puts the bank's page in a full modal under a bar with a title and a close button. The caller's
 * url and onAddress go through to BankPage untouched, while onClose serves the modal's close
 * request, the button and a lost page alike.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButtonV3 } from '../../../components/buttons/IconButtonV3';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { BankPage } from './BankPage';
import type { BankPageProps } from './BankPage.types';

/** The bank's page over the app. Whoever can't or won't go on there gets back by its close button. */
export function BankDialog({ onClose, ...page }: Omit<BankPageProps, 'onLost'> & { onClose: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The modal fills the screen, so the insets keep the bar and the bank's page clear of the notch
  // and the home indicator.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <FrameModal onRequestClose={onClose}>
      <View
        role="dialog"
        aria-modal
        aria-label={t('payment_method')}
        style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            {t('ewallet.online_bankin')}
          </Text>
          <IconButtonV3 spokenLabel={t('button.close_text')} iconStyle={styles.close} onPress={onClose} />
        </View>
        <BankPage {...page} onLost={onClose} />
      </View>
    </FrameModal>
  );
}

/**
 * flex: 1 gives the page a full height, of which BankPage fills what the bar leaves.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.white },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.double,
      paddingVertical: spacing.single,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: color.lightGrey,
    },
    title: fonts.mediumBold,
    close: { width: 32, height: 32 },
  });
