/*
 * Shows an HTML message on a card with a single button. The owner controls it through `isOpen`,
 * and the button merely calls `onClose`. The words on screen come from a copy in state that
 * follows the props only while the alert is open, so the fade-out doesn't show an emptied card.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { useFrameWidth } from '../frames/useFrameWidth';
import { HtmlContent } from '../html/HtmlContent';
import { AlertModal } from './FrameModal';

interface ModalAlertProps {
  isOpen: boolean;
  message: string;
  /**
   * Empty or left out, the button carries the translated close text.
   */
  buttonText?: string;
  /**
   * Must lead to `isOpen` becoming false; the alert doesn't hide itself.
   */
  onClose: () => void;
}

/** The app's alert. Only its button closes it: neither the phone's back button nor Escape does. */
export function ModalAlert({ isOpen, message, buttonText = '', onClose }: ModalAlertProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const frameWidth = useFrameWidth();

  // The alert keeps its words while it fades out, when its owner has cleared them already.
  const [shown, setShown] = useState({ message, buttonText });
  // Setting state while rendering makes React render again before it paints, so old words don't
  // flash up on opening. The comparison ends the loop: after one update both texts match. If an
  // owner closes with `message` going from 'Saved' to '', `isOpen` is false and 'Saved' stays
  // until the next opening.
  if (isOpen && (shown.message !== message || shown.buttonText !== buttonText)) {
    setShown({ message, buttonText });
  }

  return (
    <AlertModal visible={isOpen}>
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-modal style={styles.body}>
          <ScrollView style={styles.message} contentContainerStyle={styles.messageContent} bounces={false}>
            <HtmlContent html={shown.message} contentWidth={0.8 * frameWidth} />
          </ScrollView>
          <ActionButtonV2
            buttonText={shown.buttonText || t('button.close_text')}
            onPress={onClose}
            buttonStyle={styles.button}
          />
        </View>
      </View>
    </AlertModal>
  );
}

/**
 * The message takes only the height it needs and scrolls once the body reaches its `maxHeight`,
 * which leaves the button on screen.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.wider,
      backgroundColor: color.backdrop,
    },
    body: {
      width: '90%',
      maxHeight: '100%',
      alignItems: 'center',
      padding: spacing.wide,
      borderRadius: 25,
      backgroundColor: color.white,
      elevation: 24,
      shadowColor: color.darkGrey,
      shadowOffset: { width: 0.1, height: 20 },
      shadowRadius: 20,
      shadowOpacity: 0.6,
    },
    message: { flexGrow: 0, alignSelf: 'stretch' },
    button: { marginBottom: 0 },
    messageContent: { paddingBottom: spacing.single },
  });
