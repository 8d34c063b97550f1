import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { askForCameraAgain, CodeCamera } from '../../platform/device/codeCamera';
import { useReturnToForeground } from '../../platform/device/useReturnToForeground';
import { BRAND } from '../../theme/brandColors';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { componentObjID } from '../../utils/automationId';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { IconButtonV3 } from '../buttons/IconButtonV3';
import { QRScannerViewfinder } from './QRScannerViewfinder';

interface CodeScannerProps {
  /** Called once for a code, and again only when it had left the picture. */
  onRead: (text: string) => void;
  /** Left out where the page has its own way back. */
  onClose?: () => void;
  /** Stands over the frame. */
  caption?: string;
  /** A code is being acted on: the camera is off, the frame stays. */
  isStill?: boolean;
  /** The scanner screen's route parameters, which choose the title over the frame. */
  params?: { screenFrom?: string };
}

const FRAME_SIZE = 250;
const OUT_OF_VIEW = 2_000;

/** The camera over the whole screen, with a frame for the code and a way to close it. */
export function CodeScanner({ onRead, onClose, caption, isStill = false, params }: CodeScannerProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { top } = useSafeAreaInsets();
  const [isRefused, setIsRefused] = useState(false);
  const seen = useRef({ text: '', at: 0 });
  const openCamera = () => setIsRefused(false);
  useReturnToForeground(openCamera);

  const readOnce = (text: string) => {
    const { text: last, at } = seen.current;
    seen.current = { text, at: Date.now() };
    if (text !== last || Date.now() - at > OUT_OF_VIEW) onRead(text);
  };

  return (
    <View {...componentObjID(['QRScannerView', 'View01'])} style={styles.screen}>
      {isRefused ? (
        <View style={styles.refused}>
          <Text style={styles.reason}>{t('auth.camera_not_authorized')}</Text>
          <ActionButtonV2 buttonText={t('go_settings')} onPress={() => askForCameraAgain(openCamera)} />
        </View>
      ) : (
        <>
          {!isStill && <CodeCamera onSeen={readOnce} onRefused={() => setIsRefused(true)} />}
          <QRScannerViewfinder
            width={FRAME_SIZE}
            height={FRAME_SIZE}
            borderColor={styles.frame.color}
            borderWidth={2}
            params={params}
          />
          {!!caption && <Text style={styles.caption}>{caption}</Text>}
        </>
      )}
      {onClose && (
        <IconButtonV3
          spokenLabel={t('button.close_text')}
          iconImage={Images.crossIconRed}
          iconStyle={styles.closeIcon}
          buttonStyle={[styles.close, { top: top + styles.close.top }]}
          onPress={onClose}
        />
      )}
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: BRAND.black },
    frame: { color: color.primary },
    caption: {
      ...fonts.mediumBoldOnPrimary,
      position: 'absolute',
      right: spacing.double,
      bottom: '50%',
      left: spacing.double,
      marginBottom: FRAME_SIZE / 2 + spacing.wide,
      textAlign: 'center',
    },
    refused: { flex: 1, justifyContent: 'center', gap: spacing.wide, padding: spacing.wide },
    reason: { ...fonts.mediumRegular, color: color.white, textAlign: 'center' },
    close: { position: 'absolute', top: spacing.wide, right: spacing.double },
    closeIcon: { width: 25, height: 25 },
  });
