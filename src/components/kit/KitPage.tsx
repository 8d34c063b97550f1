/*
 * Draws a page on which the components of the kit can be looked at, one family at a time. The page
 * waits for the fonts, then sets up the providers that components expect around them, and inside
 * these shows a row of tabs above the stories of the chosen family. On the web the choice is also
 * kept in the hash of the address, so a reload or a shared address opens the same family.
 */
import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { changeLanguage, inLanguage } from '../../i18n/i18n';
import { SystemAlertHost } from '../../platform/systemAlert';
import { useAppFonts } from '../../theme/fonts';
import { ThemeProvider, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { AlertProvider } from '../dialogs/AlertProvider';
import { MAX_FRAME_WIDTH } from '../frames/useFrameWidth';
import { STORIES } from './stories';

/**
 * Drops the leading "#" and undoes the browser's escapes: "#Date%20fields" gives "Date fields".
 * Phones have no `window.location`, hence the check first.
 */
const familyInAddress = () =>
  Platform.OS === 'web' ? decodeURIComponent(window.location.hash.slice(1)) : '';

/** Every component of the kit in its states, for those who build screens. Development builds only. */
export function KitPage() {
  const areFontsReady = useAppFonts();
  if (!areFontsReady) return null;
  return (
    <Surroundings>
      <Families />
    </Surroundings>
  );
}

/**
 * The host of system alerts stands outside `AlertProvider` but within the theme. The navigation
 * container is there for components that use navigation; its title handling is off so that it
 * leaves the title of the browser tab alone.
 */
function Surroundings({ children }: { children: ReactNode }) {
  return (
    <View style={frame.window}>
      <View style={frame.column}>
        <ThemeProvider>
          <AlertProvider>
            <SafeAreaProvider>
              <NavigationContainer documentTitle={{ enabled: false }}>{children}</NavigationContainer>
            </SafeAreaProvider>
          </AlertProvider>
          <SystemAlertHost />
        </ThemeProvider>
      </View>
    </View>
  );
}

function Families() {
  const styles = useThemeAwareObject(createStyles);
  const [chosen, setChosen] = useState(familyInAddress);
  // An empty or unknown name falls back to the first family, so `STORIES` must not be empty.
  const shown = STORIES.find(({ family }) => family === chosen) ?? STORIES[0];

  // The hash is read only when the page mounts, so writing it does not change the view; the state
  // has to be set as well.
  const choose = (family: string) => {
    if (Platform.OS === 'web') window.location.hash = family;
    setChosen(family);
  };

  return (
    <>
      <ScrollView horizontal style={styles.tabs} contentContainerStyle={styles.tabRow}>
        {STORIES.map(({ family }) => (
          <Pressable key={family} role="button" onPress={() => choose(family)} style={styles.tab}>
            <Text style={family === shown.family ? styles.chosenTab : styles.tabText}>{family}</Text>
          </Pressable>
        ))}
        <Pressable
          role="button"
          style={styles.tab}
          onPress={() => changeLanguage(inLanguage('mandarin', 'en'))}
        >
          <Text style={styles.tabText}>EN / 中文</Text>
        </Pressable>
      </ScrollView>
      <ScrollView key={shown.family} contentContainerStyle={styles.page}>
        {shown.stories.map(({ name, render, height }) => (
          <View key={name}>
            <Text style={styles.name}>{name}</Text>
            <View style={[styles.story, height !== undefined && [styles.framed, { height }]]}>
              {render()}
            </View>
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const frame = StyleSheet.create({
  window: { flex: 1, alignItems: 'center' },
  column: { flex: 1, width: '100%', maxWidth: Platform.OS === 'web' ? MAX_FRAME_WIDTH : undefined },
});

/**
 * `framed` is for stories with a fixed height. Its negative margin cancels the padding of the
 * page, so they reach from edge to edge, and what goes beyond the height is cut off.
 */
const createStyles = ({ color, fontBook, spacing }: Theme) =>
  StyleSheet.create({
    tabs: {
      flexGrow: 0,
      flexShrink: 0,
      borderBottomWidth: 1,
      borderColor: color.lightGrey,
      backgroundColor: color.background,
    },
    tabRow: { paddingHorizontal: spacing.single },
    tab: { justifyContent: 'center', minHeight: 44, paddingHorizontal: spacing.single },
    tabText: fontBook.smallRegular,
    chosenTab: { ...fontBook.smallBold, color: color.primary },
    page: { gap: spacing.wide, padding: spacing.double, backgroundColor: color.background },
    name: { ...fontBook.smallRegular, marginBottom: spacing.single, color: color.quietText },
    story: {},
    framed: { marginHorizontal: -spacing.double, overflow: 'hidden' },
  });
