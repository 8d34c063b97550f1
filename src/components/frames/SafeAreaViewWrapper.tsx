/*
 * Wraps a screen in a component that fills the safe area with a white page and passes its props on
 * unchanged. Each call makes a new component type, so call it once, outside rendering: a call
 * during a render would remount the screen and lose its state.
 */
import type { ComponentType } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colorPalette } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

/** Android before 6.0 can't draw dark signs on its status bar. */
const hasDarkContent = Platform.OS !== 'android' || Platform.Version >= 23;

/** Places a screen in the safe area, under a status bar of its own. */
export function SafeAreaViewWrapper<Props extends object>(Screen: ComponentType<Props>) {
  return function WrappedScreen(props: Props) {
    // React Native merges mounted status bars in order and later props win, so the second bar's
    // colours are the ones that show.
    return (
      <SafeAreaView {...automationId('SafeAreaViewWrapper.SafeAreaView01')} style={styles.page}>
        <StatusBar
          {...automationId('SafeAreaViewWrapper.StatusBar01')}
          translucent
          backgroundColor="transparent"
          barStyle="light-content"
        />
        <StatusBar
          {...automationId('SafeAreaViewWrapper.StatusBar02')}
          translucent
          backgroundColor={hasDarkContent ? colorPalette.valmoraWhite : 'black'}
          barStyle={hasDarkContent ? 'dark-content' : 'light-content'}
        />
        <Screen {...props} />
      </SafeAreaView>
    );
  };
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', paddingTop: 20, backgroundColor: colorPalette.valmoraWhite },
});
