import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { videoAddress } from './videoAddress';

/** A page of its own around the player, which refuses to run in a bare web view. */
const SITE = 'https://www.youtube.com';

export function VideoPlayer({ id }: { id: string }) {
  const html = `<meta name="viewport" content="width=device-width"><style>*{margin:0;border:0}</style><iframe width="100%" height="100%" allowfullscreen src="${videoAddress(id)}"></iframe>`;
  return (
    <View style={styles.player}>
      <WebView source={{ html, baseUrl: SITE }} allowsFullscreenVideo allowsInlineMediaPlayback />
    </View>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', height: 200 } });
