/*
 * Lays out a legal document in a web frame, with a language switch and a title above it and the
 * caller's actions below. It only draws what it is given: the caller translates the title and
 * picks the address for the language.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebFrame } from '../../../components/dialogs/WebFrame';
import { AppImageBackground } from '../../../components/frames/AppImageBackground';
import { LightStatusBar } from '../../../components/frames/LightStatusBar';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface LegalPageProps {
  title: string;
  /**
   * Serves as the key of the web frame too. When a change of language brings another address, the
   * old frame is dropped and a new one mounted, instead of the old one being led to a second page.
   */
  url: string;
  injectedJavaScript?: string;
  /** What can be done about the document. */
  children: ReactNode;
}

/** A legal document of the operator's site, in a page of the app. */
export function LegalPage({ title, url, injectedJavaScript, children }: LegalPageProps) {
  const styles = useThemeAwareObject(createStyles);
  // The page fills the whole screen, so it keeps its content clear of the status bar and the
  // bottom edge by its own padding.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppImageBackground source={Images.secondBG}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <LightStatusBar />
        <View style={styles.language}>
          <TopLanguageComponent />
        </View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <WebFrame key={url} url={url} injectedJavaScript={injectedJavaScript} style={styles.document} />
        <View style={styles.actions}>{children}</View>
      </View>
    </AppImageBackground>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    language: { paddingTop: spacing.single, paddingHorizontal: spacing.double },
    title: { ...fonts.largeBoldSecondary, paddingBottom: spacing.double, textAlign: 'center' },
    document: { marginHorizontal: spacing.double, borderRadius: 16 },
    actions: { alignItems: 'center', padding: spacing.double },
  });
