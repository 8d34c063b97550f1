import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FILL } from '../../theme/fill';
import { colorPalette } from '../../theme/styleTables';
import type { Theme } from '../../theme/theme';
import { CARD_HEIGHT } from './cards/MemberCard';

export const HERO_HEIGHT = 225;
const HERO_MARGIN = 36;

/** The picture reaches under the status bar; the cards on it begin below, which takes more room on some phones. */
export function useHeroRoom() {
  const { top } = useSafeAreaInsets();
  const extra = Math.max(0, top + 8 - HERO_MARGIN);
  return { height: HERO_HEIGHT + extra, paddingTop: HERO_MARGIN + extra };
}

/** The frame of the front page. The placeholder uses it too, so that nothing moves when the page comes. */
export const createHomeStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.white },
    hero: {
      alignItems: 'center',
      borderBottomLeftRadius: 28,
      borderBottomRightRadius: 28,
      overflow: 'hidden',
    },
    heroImage: FILL,
    guestCard: { width: 230, height: CARD_HEIGHT, borderRadius: 15 },
    wallet: { marginTop: -40 },
    panel: {
      paddingTop: spacing.wide,
      borderRadius: 28,
      backgroundColor: color.white,
    },
    ownTiles: { marginTop: spacing.single },
    // The assistant's button floats over the end of the page.
    footer: { paddingTop: spacing.wider, paddingBottom: 96 },
    footerText: { ...fonts.smallLight, fontSize: 12, color: color.quietText },
    advisory: { marginHorizontal: 10, borderRadius: 12, backgroundColor: colorPalette.advisoryOrange },
    advisoryText: { ...fonts.smallBold, color: color.white },
  });
