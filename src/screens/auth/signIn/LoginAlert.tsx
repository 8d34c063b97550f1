import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { FrameModal } from '../../../components/FrameModal';
import { HtmlContent } from '../../../components/html/HtmlContent';
import { useFrameWidth } from '../../../components/useFrameWidth';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface LoginAlertProps {
  message: string;
  isBusy?: boolean;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks whether to go on with a sign-in that ends another one. */
export function LoginAlert({ message, isBusy, onProceed, onClose }: LoginAlertProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const width = 0.8 * useFrameWidth();
  return (
    <FrameModal visible>
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-modal style={styles.body}>
          <View style={{ width }}>
            <HtmlContent html={message} contentWidth={width} />
          </View>
          <View style={styles.buttons}>
            <Button.ActionButton
              outline
              isLoading={isBusy}
              buttonText={t('button.confirm_text')}
              onPress={onProceed}
              buttonStyle={styles.button}
            />
            <Button.ActionButton
              buttonText={t('button.close_text')}
              onPress={onClose}
              buttonStyle={styles.button}
            />
          </View>
        </View>
      </View>
    </FrameModal>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color.backdrop,
    },
    body: {
      width: '90%',
      alignItems: 'center',
      padding: spacing.double,
      paddingTop: spacing.wide,
      borderRadius: 25,
      backgroundColor: color.white,
    },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing.double, marginTop: spacing.single },
    button: { flex: 1, minWidth: 0 },
  });
