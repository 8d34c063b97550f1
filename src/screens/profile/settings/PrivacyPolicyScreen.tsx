/*
 * Shows the web page of the route's `uri` under the route's `label`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebFrame } from '../../../components/dialogs/WebFrame';
import { TitledPage } from '../../../components/frames/TitledPage';
import { useParams } from '../../../navigation/useParams';

const HEADER_HEIGHT = 72;

/** Any web page under a title, the legal ones above all. */
export function PrivacyPolicyScreen() {
  const { label, uri } = useParams('privacy-policy-screen');
  // Keeps the first address while the screen is mounted: a later change of `uri` loads nothing
  // new, whereas the title does follow its parameter.
  const [address] = useState(uri);
  return (
    <TitledPage title={label} headerHeight={HEADER_HEIGHT} scrollEnabled={false}>
      <View style={styles.page}>
        <WebFrame url={address} />
      </View>
    </TitledPage>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
