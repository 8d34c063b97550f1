/*
 * Fills the place of an empty list or page with a centred text, below an optional picture and
 * above whatever children the caller adds. The styles are built from the current theme by
 * `createStyles`, which `useThemeAwareObject` is given.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { NoticePicture } from './NoticePicture';

interface EmptyNoticeProps {
  /**
   * Replaces the translated default. The fallback is `??`, so an empty string counts as given and
   * leaves the line blank.
   */
  text?: string;
  image?: ImageSourcePropType;
  /** A way on, such as a button. */
  children?: ReactNode;
}

/** What a list or page shows when there is nothing in it. */
export function EmptyNotice({ text, image, children }: EmptyNoticeProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.box}>
      {image !== undefined && <NoticePicture source={image} />}
      <Text style={styles.text}>{text ?? t('no_record_found')}</Text>
      {children}
    </View>
  );
}

/**
 * `flexGrow` lets the box take the free height, without which the content would not be centred on
 * the page.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.double,
      padding: spacing.wide,
    },
    text: { ...fonts.mediumRegular, color: color.quietText, textAlign: 'center' },
  });
