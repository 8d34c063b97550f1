import { StyleSheet, View } from 'react-native';
import { colorPalette } from '../../theme/styleTables';
import { LoaderV2 } from './LoaderV2';

/** Covers the page, which takes no touches meanwhile. Draw it as the last child of the page. */
function FulLScreenLoader({ opacity = 1 }: { opacity?: number }) {
  return (
    <View style={styles.layer}>
      <View style={[styles.veil, { opacity }]} />
      <LoaderV2 />
    </View>
  );
}

export const Loader = { FulLScreenLoader };

const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  layer: { ...cover, zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  veil: { ...cover, backgroundColor: colorPalette.valmoraWhite },
});
