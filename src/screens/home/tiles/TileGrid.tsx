/*
 * Lays the tiles of the content out in rows of three or four and turns each into a card. The
 * content supplies words, icon and count, while the store supplies the flags that grey a tile and
 * the mark on the inbox. A tile without a count passes NaN on, which the card treats as no number.
 */
import { StyleSheet, View } from 'react-native';
import { updateHasNewNotification } from '../../../services/notifications/inbox';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import type { HomeTile } from '../homePage';
import { FeatureCard } from './FeatureCard';
import { FeatureCardType, isTileGrey } from './homeTiles';

interface TileGridProps {
  tiles: HomeTile[];
  /**
   * Sets the cell width: 4 gives 25%, 3 gives a third. Cells of an incomplete last row are
   * centred.
   */
  columns: 3 | 4;
}

export function TileGrid({ tiles, columns }: TileGridProps) {
  const dispatch = useAppDispatch();
  const apiStatus = useAppSelector(({ home }) => home.apiStatus);
  const hasNew = useAppSelector(({ user }) => isTrue(user.customerdetails.hasNewNotification));
  const contentBase = apiStatus?.init.aemUrl ?? '';

  return (
    <View style={styles.grid}>
      {tiles.map((tile, index) => (
        <View key={index} style={[styles.cell, { width: `${100 / columns}%` }]}>
          <FeatureCard
            type={tile.type}
            title={(tile.title ?? '').trim()}
            icon={tile.icon ?? ''}
            iconImageUrl={tile.imageURL && contentBase + tile.imageURL}
            count={Number(tile.count)}
            disabled={isTileGrey(apiStatus, tile.type)}
            {...(tile.type === FeatureCardType.inbox && {
              hasNewNotification: hasNew,
              // Sent with false when the inbox is opened from its tile; other tiles get neither
              // the mark nor this callback.
              updateHasNewNotification: () => updateHasNewNotification(dispatch, false),
            })}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { minHeight: 96 },
});
