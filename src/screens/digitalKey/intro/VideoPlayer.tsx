import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { PRIVATE_PAGE } from '../../../platform/links/privatePage';
import { videoAddress } from './videoAddress';

/** The player refuses to run in a bare web view, so it gets a page of its own site around it. */
export function VideoPlayer({ id }: { id: string }) {
  const address = videoAddress(id);
  const html = `<meta name="viewport" content="width=device-width"><style>*{margin:0;border:0}</style><iframe width="100%" height="100%" allowfullscreen src="${address}"></iframe>`;
  return (
    <View style={styles.player}>
      <WebView
        {...PRIVATE_PAGE}
        source={{ html, baseUrl: new URL(address).origin }}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
      />
    </View>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', height: 200 } });
