import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { WebFrame } from '../../../components/dialogs/WebFrame';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { navigationRef } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';

const HEADER_HEIGHT = 72;

/** Any web page under a title, the legal ones above all. */
export function PrivacyPolicyScreen() {
  const { label, uri } = useParams('privacy-policy-screen');
  const [address] = useState(uri);
  const { height } = useWindowDimensions();
  return (
    <CollapsableNavbar
      scrollEnabled={false}
      headerElm={PageTopNavigation}
      headerHeight={HEADER_HEIGHT}
      headerProps={{ label, navigation: navigationRef }}
    >
      <View style={[styles.page, { height: height - HEADER_HEIGHT }]}>
        <WebFrame url={address} />
      </View>
    </CollapsableNavbar>
  );
}

const styles = StyleSheet.create({ page: { width: '100%' } });
