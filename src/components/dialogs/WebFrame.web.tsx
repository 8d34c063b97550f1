/*
 * Shows a web page in a sandboxed iframe, with a spinner over it until the frame reports its first
 * load. An address that can't be normalised leaves the frame empty, without a spinner.
 * `injectedJavaScript` is accepted by the shared props but not used here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pageAddress } from '../../platform/links/pageAddress';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { Spinner } from '../layout/Spinner';
import { toWebAddress, type WebFrameProps } from './WebFrame.types';

/** A web page inside the app. The frame has an origin of its own, so no page reaches the app's storage. */
export function WebFrame({ url, style }: WebFrameProps) {
  const styles = useThemeAwareObject(createStyles);
  const [hasLoaded, setHasLoaded] = useState(false);
  const address = toWebAddress(url);

  // The sandbox grants scripts and forms alone: adding `allow-same-origin` would give the page its
  // real origin back, and without `allow-popups` it opens no new windows.
  return (
    <View style={[styles.frame, style]}>
      {address !== undefined && (
        <iframe
          title="Web page"
          src={pageAddress(address)}
          sandbox="allow-scripts allow-forms"
          referrerPolicy="no-referrer"
          onLoad={() => setHasLoaded(true)}
          style={{ width: '100%', height: '100%', border: 0 }}
        />
      )}
      {address !== undefined && !hasLoaded && <Spinner size="large" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    frame: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  });
