/*
 * Lays a fixed header and a scrolling body over a picture, inside a view that gives way to the
 * keyboard. The header stands outside the `ScrollView`, which is why it stays put, and the page
 * brings its own light status bar.
 */
import type { ReactNode } from 'react';
import { type ImageProps, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { AppImageBackground } from './AppImageBackground';
import { KeyboardRoom } from './KeyboardRoom';
import { LightStatusBar } from './LightStatusBar';

interface PicturePageProps {
  source?: ImageProps['source'];
  /** Stays in place while the rest scrolls. */
  header?: ReactNode;
  children: ReactNode;
}

/** A picture behind a page that scrolls and makes room for the keyboard. */
export function PicturePage({ source = Images.secondBG, header, children }: PicturePageProps) {
  const styles = useThemeAwareObject(createStyles);
  const { bottom } = useSafeAreaInsets();
  // The bottom inset replaces the usual padding and isn't added to it: an inset of 34 gives 34,
  // and an inset of 0 falls back to `spacing.double`.
  return (
    <AppImageBackground source={source}>
      <KeyboardRoom style={styles.page}>
        <LightStatusBar />
        {header}
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom || styles.content.padding }]}
        >
          {children}
        </ScrollView>
      </KeyboardRoom>
    </AppImageBackground>
  );
}

/**
 * `flexGrow` lets short content fill the height, while long content still scrolls.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    content: { flexGrow: 1, gap: spacing.double, padding: spacing.double },
  });
