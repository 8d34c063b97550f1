/*
 * Draws a list of features, each a small icon beside its description. The icon comes from the
 * feature's own address if it has one, otherwise from the `typeIcons` table.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { fontBook } from '../../../theme/styleTables';
import { automationId } from '../../../utils/automationId';
import { typeIcons } from './typeIcons';

export interface ShowcaseFeature {
  /** Web address of the icon; without one the icon of `type` shows. */
  image?: string;
  /**
   * Looked up as it stands, so 'CLOCK' finds an icon and 'clock' does not. Without a match the row
   * keeps an empty space of 20 by 20.
   */
  type?: string;
  /**
   * Doubles as the key of the row, so it must be unique within the list.
   */
  description: string;
}

const idOf = (element: string) => automationId(`ShowcaseCard.${element}`);

export function FeatureList({ features }: { features: ShowcaseFeature[] }) {
  return (
    <View {...idOf('View08')} style={styles.list}>
      {features.map(({ image, type = '', description }) => (
        <View key={description} {...idOf('View09')} style={styles.row}>
          <Image
            {...idOf(image ? 'Image01' : 'Image02')}
            source={image ? { uri: image } : typeIcons[type]}
            resizeMode="contain"
            style={styles.icon}
          />
          <Text {...idOf('Text10')} style={styles.text}>
            {description}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 10 },
  text: { ...fontBook.bodyRegular, flex: 1 },
});
