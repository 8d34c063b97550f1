/*
 * Shows a notice as a picture in a dialog, with a button that leaves closing and the next step to
 * the caller.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { inLanguage } from '../../../i18n/i18n';
import { Images } from '../../../theme/images';

/** What the member must know before money leaves the bank. */
export function FundsNotice({ onClose }: { onClose: () => void }) {
  // Also supplies the picture's alt, by which a screen reader can tell what the picture says.
  const { t } = useTranslation();
  return (
    <DialogCard buttons={<ActionButtonV2 buttonText={t('ecash.closePrompt')} onPress={onClose} />}>
      <Image
        accessible
        alt={`${t('ecash.prompt.onlyAcceptFund')} ${t('ecash.prompt.doubleCheck')}`}
        source={inLanguage(Images.cmtsNoticePromptEN, Images.cmtsNoticePromptZH)}
        resizeMode="contain"
        style={styles.picture}
      />
    </DialogCard>
  );
}

/**
 * With the height left open, the ratio sets it: a width of 300 gives 334.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, aspectRatio: 300 / 334 },
});
