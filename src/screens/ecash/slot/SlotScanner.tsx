import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { QRScannerViewfinder } from '../../../components/qr/QRScannerViewfinder';
import { AppConfig } from '../../../config/appConfig';
import { CodeCamera } from '../../../platform/codeCamera';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { FloatTopupTutorialPrompt } from '../tutorial/FloatTopupTutorialPrompt';
import { useTutorial } from '../tutorial/useTutorial';
import { useSlotVerification } from './useSlotVerification';

const FRAME_SIZE = 250;

/** The camera, for the code that a slot machine shows. */
export function SlotScanner() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { isVerifying, onSeen } = useSlotVerification();
  const tutorial = useTutorial(AppConfig.eCash.FIRSTVERIFICATION);
  const [isRefused, setIsRefused] = useState(false);

  if (isVerifying) return <LoaderV2 />;
  if (isRefused)
    return (
      <View style={styles.refused}>
        <Text role="alert" style={styles.reason}>
          {t('auth.camera_not_authorized')}
        </Text>
      </View>
    );
  return (
    <View style={styles.camera}>
      <CodeCamera onSeen={onSeen} onRefused={() => setIsRefused(true)} />
      <QRScannerViewfinder
        width={FRAME_SIZE}
        height={FRAME_SIZE}
        borderColor={styles.frame.color}
        borderWidth={4}
      />
      <Text style={styles.caption}>{t('ecash.prompt.step3caption')}</Text>
      <FloatTopupTutorialPrompt toShowTutorialModal={tutorial.isShown} onClosePressed={tutorial.toggle} />
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    camera: { flex: 1, overflow: 'hidden', backgroundColor: color.darkGrey },
    frame: { color: color.primary },
    // Above the frame, which stands in the middle.
    caption: {
      ...fonts.mediumBoldOnPrimary,
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: '50%',
      marginBottom: FRAME_SIZE / 2 + spacing.wide,
      textAlign: 'center',
    },
    refused: { flex: 1, justifyContent: 'center', padding: spacing.wide },
    reason: { ...fonts.mediumRegular, textAlign: 'center' },
  });
