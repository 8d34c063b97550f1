import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebFrame } from '../../../components/dialogs/WebFrame';
import { TitledPage } from '../../../components/frames/TitledPage';
import { useParams } from '../../../navigation/useParams';

const HEADER_HEIGHT = 72;

/** Any web page under a title, the legal ones above all. */
export function PrivacyPolicyScreen() {
  const { label, uri } = useParams('privacy-policy-screen');
  const [address] = useState(uri);
  const { height } = useWindowDimensions();
  return (
    <TitledPage title={label} headerHeight={HEADER_HEIGHT} scrollEnabled={false}>
      <View style={[styles.page, { height: height - HEADER_HEIGHT }]}>
        <WebFrame url={address} />
      </View>
    </TitledPage>
  );
}

const styles = StyleSheet.create({ page: { width: '100%' } });
