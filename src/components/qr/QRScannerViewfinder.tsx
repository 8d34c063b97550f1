/*
 * Draws four corner marks around an open area in the middle of the screen, with a title above them
 * for one particular route. Each mark is a small box placed in a corner of the frame, with borders
 * on just the two sides that meet there. Position and borders are both derived from the same pair
 * of side names.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { automationId } from '../../utils/automationId';

interface QRScannerViewfinderProps {
  width: number;
  height: number;
  borderColor: string;
  borderWidth: number;
  /** The scanner screen's route parameters. */
  params?: { screenFrom?: string };
}

const idOf = (element: string) => automationId(`QRScannerViewfinder.${element}`);

/**
 * The order fixes the automation ids: index 0 gives View03 and index 3 gives View06.
 */
const CORNERS = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
] as const;

/**
 * Keys must match the side names used in CORNERS.
 */
const EDGES = {
  top: 'borderTopWidth',
  bottom: 'borderBottomWidth',
  left: 'borderLeftWidth',
  right: 'borderRightWidth',
} as const;

/** The frame over the camera's picture, into which the guest brings the code. */
export function QRScannerViewfinder(props: QRScannerViewfinderProps) {
  const { width, height, borderColor, borderWidth, params } = props;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  return (
    <View {...idOf('View01')} style={styles.overlay}>
      {params?.screenFrom === 'check-in-post-payment-screen' && (
        <Text style={styles.title}>{t('digitalKey.qr_header')}</Text>
      )}
      <View {...idOf('View02')} style={{ width, height }}>
        {CORNERS.map(([vertical, horizontal], index) => {
          // For top and left with a borderWidth of 2 this gives top 0, left 0, borderTopWidth 2
          // and borderLeftWidth 2; the other two sides get no border.
          const place: ViewStyle = {
            [vertical]: 0,
            [horizontal]: 0,
            [EDGES[vertical]]: borderWidth,
            [EDGES[horizontal]]: borderWidth,
          };
          return (
            <View
              key={index}
              {...idOf(`View0${index + 3}`)}
              style={[styles.corner, { borderColor }, place]}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * Title and frame are centred as one column, so the title pushes the frame below the middle. The
 * marks keep their 40 by 20 whatever the frame's size.
 */
const createStyles = ({ color, fontFamily }: Theme) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
    title: {
      width: 300,
      marginBottom: 50,
      fontFamily: fontFamily.bold,
      fontSize: 20,
      color: color.white,
      textAlign: 'center',
    },
    corner: { position: 'absolute', width: 40, height: 20 },
  });
