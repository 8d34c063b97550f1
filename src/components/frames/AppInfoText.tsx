/*
 * Collects the wanted lines of text first and then draws one centred Text for each, in the theme's
 * font for text on the primary colour.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppConfig } from '../../config/appConfig';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface AppInfoTextProps {
  showAppVersion?: boolean;
  showTrademarkInfo?: boolean;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The app's version and, where wanted, the operator's copyright. White unless `style` says otherwise. */
export function AppInfoText({
  showAppVersion = true,
  showTrademarkInfo = false,
  style,
  containerStyle,
}: AppInfoTextProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { appVersion, buildNumber } = AppConfig;
  const lines = [
    ...(showAppVersion ? [t('appVersion_text', { appVersion, buildNumber })] : []),
    ...(showTrademarkInfo ? [t('copyrightDisclaimer'), t('allRightsReserved')] : []),
  ];
  return (
    <View style={[styles.column, containerStyle]}>
      {lines.map((line) => (
        <Text key={line} allowFontScaling={false} style={[styles.line, style]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * `style` follows this in the array, so a caller can replace the colour, the width and the
 * alignment.
 */
const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'center' },
    line: { ...fonts.mediumRegularOnPrimary, width: '100%', textAlign: 'center' },
  });
