/*
 * Draws one show as a pressable card: picture beside dates and title, then the starting price,
 * then the place. All data comes in through the props and the card keeps no state, so a press does
 * no more than call `onPress`. The picture passes through `imageSource`, which turns an address
 * into a source and an empty one into none. The price line is the one block that can drop out as a
 * whole.
 */
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { componentLabelID } from '../../utils/automationId';
import { imageSource } from './imageSource';

interface ShowsCardProps {
  id: string;
  /**
   * Also goes into the automation ids of the press target and the title, so those ids change with
   * the text.
   */
  header: string;
  /** When the show plays, in words. */
  startDate: string;
  /**
   * Without it, or when it is empty, the start date stands alone with no dash.
   */
  endDate?: string;
  image?: string | ImageSourcePropType;
  /**
   * Converted with `Number`: '88.5' shows as 88.50, while '0' and '' both give 0 and leave out the
   * whole price line.
   */
  priceInCurrency: string;
  /**
   * Follows the amount after a non-breaking space, so that the two stay on one line.
   */
  productDcCode?: string;
  location: string;
  onPress: () => void;
  /**
   * Comes after the card's own style and so wins over it.
   */
  style?: StyleProp<ViewStyle>;
}

const idOf = (element: string) => componentLabelID(['ShowsCard', element]);

/** A show in the list of shows. */
export function ShowsCard(props: ShowsCardProps) {
  const { header, startDate, endDate, priceInCurrency, productDcCode = '', location } = props;
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      {...idOf(`TouchableOpacity01${header}`)}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={props.onPress}
      style={[styles.card, props.style]}
    >
      <View {...idOf('View01')} style={styles.top}>
        <Image
          {...idOf('Image01')}
          source={imageSource(props.image)}
          resizeMode="contain"
          style={styles.picture}
        />
        <View {...idOf('View02')} style={styles.texts}>
          <Text {...idOf('Text01')} style={fontBook.bodyRegular}>
            {endDate ? `${startDate} - ${endDate}` : startDate}
          </Text>
          <Text {...idOf(`Text03${header}`)} numberOfLines={3} style={fontBook.h2New}>
            {header}
          </Text>
        </View>
      </View>
      {Number(priceInCurrency) !== 0 && (
        <Text {...idOf('Text04')} style={fontBook.bodyRegular}>
          {`${t('starting_from_text')} `}
          <Text {...idOf('Text05')} style={fontBook.bodyBoldGrey}>
            {`${Number(priceInCurrency).toFixed(2)}\u00a0${productDcCode}`}
          </Text>
        </Text>
      )}
      <View {...idOf('View03')} style={styles.place}>
        <Image
          {...idOf('Image02')}
          source={Images.locationIconGreySmall}
          resizeMode="contain"
          style={styles.icon}
        />
        <Text {...idOf('Text07')} style={[fontBook.bodyRegular, styles.placeName]}>
          {location}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.lightGrey,
    borderRadius: 4,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  top: { flexDirection: 'row', gap: 16 },
  picture: { width: 113, height: 113 },
  texts: { flex: 1, gap: 8 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 12, height: 12 },
  placeName: { flexShrink: 1 },
});
