/*
 * Draws shimmering blocks in the shape of the front page. The frame and the hero's height come
 * from the styles that the real page uses, while the blocks have sizes of their own here, so a
 * change to the real cards, tiles or wallet bar has to be repeated in this place.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Shimmer } from '../../components/layout/Shimmer';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { createHomeStyles, useHeroRoom } from './homeStyles';

interface HomeSkeletonProps {
  /** Members with a wallet get its bar. */
  hasWallet?: boolean;
}

/**
 * Shared by every block, so that their sweeps keep one pace.
 */
const SWEEP_MS = 900;
/**
 * Indexes to map over: list(3) gives [0, 1, 2]. They can serve as keys because the blocks never
 * change their order.
 */
const list = (length: number) => Array.from({ length }, (_, index) => index);

/** Stands for the front page until its content has come, each block where the real one will be. */
export function HomeSkeleton({ hasWallet = false }: HomeSkeletonProps) {
  const page = useThemeAwareObject(createHomeStyles);
  const styles = useThemeAwareObject(createStyles);
  const room = useHeroRoom();

  // Makes the tiles of one row. Each has flex 1 and so an equal share of the width, which lets
  // count alone set the columns.
  const tiles = (count: number, size: object, label: object) =>
    list(count).map((index) => (
      <View key={index} style={styles.tile}>
        <Shimmer duration={SWEEP_MS} style={[styles.round, size]} />
        <Shimmer duration={SWEEP_MS} style={[styles.bar, label]} />
      </View>
    ));

  // The panel follows the real content from top to bottom: two rows of three large tiles for
  // booking, one row of four small ones for the member's own, then two rows of section cards.
  return (
    <ScrollView aria-busy scrollEnabled={false} showsVerticalScrollIndicator={false} style={page.page}>
      <View style={[page.hero, room]}>
        <Image source={Images.bgTop} resizeMode="cover" style={page.heroImage} />
        <Shimmer duration={SWEEP_MS} style={styles.card} />
      </View>
      {hasWallet && (
        <View style={page.wallet}>
          <Shimmer duration={SWEEP_MS} style={styles.wallet} />
        </View>
      )}
      <Shimmer duration={SWEEP_MS} style={styles.advisory} />
      <View style={page.panel}>
        {list(2).map((row) => (
          <View key={row} style={styles.row}>
            {tiles(3, styles.largeTile, styles.largeLabel)}
          </View>
        ))}
        <View style={styles.row}>{tiles(4, styles.smallTile, styles.smallLabel)}</View>
        {list(2).map((row) => (
          <View key={row} style={styles.cards}>
            {list(4).map((card) => (
              <Shimmer key={card} duration={SWEEP_MS} style={styles.sectionCard} />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * A tile is 96 high. A large one needs 54 for the disc and 20 for the label, which leaves 22 for
 * the gap between them. Four section cards of 30% and their gaps are wider than the row; as they
 * don't shrink, the last is cut off at the edge, like a row that scrolls on.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    card: { width: '48%', height: 125, borderRadius: 15 },
    wallet: { alignSelf: 'center', width: '90%', height: 80, borderRadius: 16 },
    advisory: { height: 35, marginTop: 20, marginHorizontal: 10, borderRadius: 12 },
    row: { flexDirection: 'row' },
    tile: { flex: 1, alignItems: 'center', gap: spacing.single, height: 96 },
    round: { borderRadius: 27 },
    bar: { borderRadius: 6 },
    largeTile: { width: 54, height: 54 },
    largeLabel: { width: 50, height: 20 },
    smallTile: { width: 50, height: 50 },
    smallLabel: { width: 50, height: 15 },
    cards: {
      flexDirection: 'row',
      gap: 12,
      marginTop: spacing.wider + spacing.wide,
      paddingLeft: spacing.double,
      overflow: 'hidden',
    },
    sectionCard: { width: '30%', height: 160, flexShrink: 0, borderRadius: 20 },
  });
