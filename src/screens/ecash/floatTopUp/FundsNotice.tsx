import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { inLanguage } from '../../../i18n/i18n';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

const BELOW_BUTTON = 32;

/** What the member must know before money leaves the bank. */
export function FundsNotice({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <FrameModal visible>
      <View role="dialog" aria-modal style={styles.page}>
        <Image
          accessible
          alt={`${t('ecash.prompt.onlyAcceptFund')} ${t('ecash.prompt.doubleCheck')}`}
          source={inLanguage(Images.cmtsNoticePromptEN, Images.cmtsNoticePromptZH)}
          resizeMode="cover"
          style={styles.picture}
        />
        <ActionButtonV2
          buttonText={t('ecash.closePrompt')}
          onPress={onClose}
          buttonStyle={{ marginBottom: bottom + BELOW_BUTTON }}
        />
      </View>
    </FrameModal>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: color.darkGrey },
    /** Its foot is left empty for the button. */
    picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  });
