/*
 * Centres an animated picture in a box sized by the window, and presents the whole to screen
 * readers as one progress bar with a translated label.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Images } from '../../theme/images';
import { automationId } from '../../utils/automationId';

/** The red loader in the middle of a page. */
export function LoaderV2() {
  const { t } = useTranslation();
  // Follows the window when it is resized or turned: a height of 800 gives a box of 600.
  const { height } = useWindowDimensions();
  return (
    <View
      {...automationId('Loader.View01')}
      accessible
      role="progressbar"
      aria-label={t('myTrips.loading')}
      style={[styles.box, { height: 0.75 * height }]}
    >
      <Image source={Images.animated.loaderRed} resizeMode="contain" style={styles.image} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: '100%', padding: 30 },
  image: { width: 200, height: 150 },
});
