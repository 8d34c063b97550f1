/*
 * Covers the app with a page made of a title bar and whatever payment content the caller passes
 * in. The close button and the modal's own close request, such as Android's back button, end in
 * the same `onClose`. It has no visibility switch: the caller mounts it to open it and unmounts it
 * to close it.
 */
import { type ReactNode, useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { IconButtonV3 } from '../buttons/IconButtonV3';
import { FrameModal } from './FrameModal';

interface PaymentDialogProps {
  title: string;
  onClose: () => void;
  /**
   * Stands under the bar in a column, so content meant to fill the rest needs a `flex: 1` of its
   * own.
   */
  children: ReactNode;
}

/** The page of a bank or a payment gateway over the app. Whoever can't go on there gets back by the close button. */
export function PaymentDialog({ title, onClose, children }: PaymentDialogProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Null without a provider above; both paddings are then undefined and add nothing.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <FrameModal onRequestClose={onClose}>
      <View
        role="dialog"
        aria-modal
        aria-label={title}
        style={[styles.page, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}
      >
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <IconButtonV3 spokenLabel={t('button.close_text')} iconStyle={styles.close} onPress={onClose} />
        </View>
        {children}
      </View>
    </FrameModal>
  );
}

/**
 * The insets are padding on the page and not on the bar, so the white background reaches the
 * screen's edges while title and content keep clear of them.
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
