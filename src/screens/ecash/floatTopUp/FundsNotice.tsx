import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { inLanguage } from '../../../i18n/i18n';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

/** What the member must know before money leaves the bank. */
export function FundsNotice({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <FrameModal visible>
      <View role="dialog" aria-modal style={styles.page}>
        <Image
          accessible
          alt={`${t('ecash.prompt.onlyAcceptFund')} ${t('ecash.prompt.doubleCheck')}`}
          source={inLanguage(Images.cmtsNoticePromptEN, Images.cmtsNoticePromptZH)}
          resizeMode="contain"
          style={styles.picture}
        />
        <ActionButtonV2 buttonText={t('ecash.closePrompt')} onPress={onClose} />
      </View>
    </FrameModal>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      paddingVertical: spacing.wide,
      backgroundColor: color.white,
    },
    picture: { flex: 1, width: '100%' },
  });
