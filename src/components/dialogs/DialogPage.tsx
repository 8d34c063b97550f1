import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { useBottomInset } from '../frames/useBottomInset';
import { HtmlContent } from '../html/HtmlContent';
import { VIEWPORT_SCRIPT } from './viewportScript';
import { WebFrame } from './WebFrame';

interface DialogPageProps {
  /** A web address, or nothing to show the HTML instead. */
  url?: string;
  htmlContent?: string;
  style?: StyleProp<ViewStyle>;
}

/** What the sheet dialogs hold: a web page or a piece of HTML. */
export function DialogPage({ url, htmlContent = '', style }: DialogPageProps) {
  const styles = useThemeAwareObject(createStyles);
  const inset = useBottomInset();
  if (url) {
    return (
      <WebFrame
        url={url}
        injectedJavaScript={VIEWPORT_SCRIPT}
        style={[styles.page, { paddingBottom: inset }, style]}
      />
    );
  }
  return (
    <ScrollView
      style={[styles.page, style]}
      contentContainerStyle={[styles.html, { paddingBottom: styles.html.padding + inset }]}
    >
      <HtmlContent html={htmlContent} />
    </ScrollView>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.white },
    // The close button lies over the top of the page.
    html: { padding: spacing.wide, paddingTop: spacing.wider + spacing.double },
  });
