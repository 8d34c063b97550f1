/*
 * Shows how an attempt to unlock is going, in one of three forms: help, in progress, or done. It
 * holds no state of its own: useUnlocking turns the lock's events into these props, and the two
 * callbacks go back to it. The done form loses the help button and the progress text, and puts the
 * lock's message in the title.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { SpokenText } from '../../../components/layout/SpokenText';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { KeyDialog } from '../KeyDialog';

interface UnlockingDialogProps {
  isHelpAsked: boolean;
  /** What the lock says of the attempt. */
  message: string;
  /**
   * True only while the latest event from the lock is a success; any other event sets it back to
   * false.
   */
  isUnlocked: boolean;
  /**
   * Stops the attempt before it switches to the help text, so the door is no longer being opened
   * while the guest reads.
   */
  askForHelp: () => void;
  close: () => void;
}

export function UnlockingDialog({
  isHelpAsked,
  message,
  isUnlocked,
  askForHelp,
  close,
}: UnlockingDialogProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Help comes before everything else, even a success, and stays until the next press of unlock
  // resets it.
  if (isHelpAsked)
    return (
      <KeyDialog onClose={close}>
        <Image source={Images.assistance} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>{t('need_help_desc')}</Text>
      </KeyDialog>
    );
  // The title shows the message once done, so a success with an empty message still counts as in
  // progress; otherwise the title would be blank.
  const isDone = isUnlocked && message !== '';
  return (
    <KeyDialog
      onClose={close}
      buttons={!isDone && <ActionButtonV2 buttonText={t('need_help')} onPress={askForHelp} />}
    >
      <Image
        source={isDone ? Images.doorUnlock : Images.animated.doorLock}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.state}>
        <Image source={Images.digitalKey.unlock} resizeMode="contain" style={styles.icon} />
        {/* Nobody should wait before an open door. */}
        <SpokenText role="status" style={styles.title}>
          {isDone ? message : t('unlocking_door')}
        </SpokenText>
      </View>
      {!isDone && <Text style={styles.text}>{t('digitalKey.unlock_progress_info')}</Text>}
      {!isDone && !!message && (
        <SpokenText role="status" style={styles.message}>
          {message}
        </SpokenText>
      )}
    </KeyDialog>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { alignSelf: 'center', width: 200, height: 160 },
    state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.single },
    icon: { width: 24, height: 24 },
    title: { ...fonts.largeBold, flexShrink: 1 },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    message: { ...fonts.mediumBold, color: color.primary, textAlign: 'center' },
  });
