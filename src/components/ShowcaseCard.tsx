/*
 * Draws a product card whose lower part depends on the kind of product: hotels go to one price
 * component, everything else to another. The prices also decide whether the card can be pressed,
 * through the sold-out check. Shared styles give it the same frame and texts as the card without
 * prices, while picture loading is left to the image component. The card keeps no state; it hands
 * the caller's item back on a press.
 */
import { useTranslation } from 'react-i18next';
import {
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ActionButton } from './ActionButton';
import { componentObjID } from './automationIds';
import { ImageWithLoader } from './ImageWithLoader';
import { imageSource } from './imageSource';
import { FeatureList, type ShowcaseFeature } from './showcase/FeatureList';
import { isSoldOut, type Price } from './showcase/prices';
import { HotelPrice, TicketPrice } from './showcase/ShowcasePrice';
import { showcaseStyles } from './showcase/showcaseStyles';
import { typeIcons } from './showcase/typeIcons';

export interface ShowcaseCardProps<Item> {
  /** "HOTELS" has room rates in cash and points; all others have a ticket price. */
  type?: string;
  image?: string | ImageSourcePropType;
  header?: string;
  headerStyles?: StyleProp<TextStyle>;
  preHeader?: string;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * An empty list draws nothing. The length is turned into a boolean before it is used, because a
   * bare 0 would be rendered as text outside a `Text`, which React Native refuses.
   */
  roomFeatures?: ShowcaseFeature[];
  /**
   * Both prices count for the sold-out check, but a ticket shows only this one.
   */
  priceInCurrency?: Price;
  priceInVP?: Price;
  /** Currency of a ticket price. */
  productDcCode?: string;
  /** Currency of a room rate, in place of the guest's own. */
  overrideDCCode?: string;
  viewMore?: boolean;
  /**
   * Called by the view button alone, so it needs `viewMore`.
   */
  viewAction?: (item: Item) => void;
  /** Handed back by both callbacks. */
  item?: Item;
  /**
   * Not called while the card is sold out.
   */
  onCardPress?: (item: Item) => void;
  /** In a carousel hotels show no price. */
  fromCar?: boolean;
  /**
   * Gets the whole layout, again after each change of it.
   */
  setCardHeight?: (layout: LayoutRectangle) => void;
  imageStyle?: StyleProp<ImageStyle>;
  imageResizeMode?: ImageResizeMode;
  cardImageContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Joins the parts with a dot: `cardImage` becomes the prefix followed by `ShowcaseCard.cardImage`.
 * The ids hold nothing of the item, so all cards in a list share them.
 */
const idOf = (element: string) => componentObjID(['ShowcaseCard', element]);

/** A product with its picture and lowest price. */
export function ShowcaseCard<Item>(props: ShowcaseCardProps<Item>) {
  const { type = '', header = '', preHeader = '', description, roomFeatures, fromCar = false } = props;
  const { priceInCurrency, priceInVP } = props;
  const { t } = useTranslation();
  // The cast only quiets the type checker: a card without an item hands `undefined` to its
  // callbacks, so callers that read the item there must pass one.
  const item = props.item as Item;
  // The match is exact, and a missing type counts as a ticket. `HOTELS` with `fromCar` draws no
  // price at all, whereas any other type with `fromCar` still draws its ticket price.
  const isHotel = type === 'HOTELS';

  // `disabled` covers the card's own press only. The view button is a press target of its own and
  // isn't told of the sold-out state, so it still calls `viewAction`.
  return (
    <TouchableOpacity
      {...idOf('cardContainer')}
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={isSoldOut(priceInCurrency, priceInVP)}
      onPress={() => props.onCardPress?.(item)}
      onLayout={({ nativeEvent }) => props.setCardHeight?.(nativeEvent.layout)}
      style={[showcaseStyles.card, props.style]}
    >
      <View {...idOf('cardImageContainer')} style={[showcaseStyles.imageArea, props.cardImageContainerStyle]}>
        <View {...idOf('cardImage')} style={styles.image}>
          <ImageWithLoader
            source={imageSource(props.image)}
            loader={typeIcons[type]}
            imageResizeMode={props.imageResizeMode}
            imageStyle={props.imageStyle}
          />
        </View>
        {props.viewMore && (
          <View {...idOf('ContainerButtonView')} style={styles.viewButton}>
            <View {...idOf('ButtonView')}>
              <ActionButton
                buttonText={t('view_button_text')}
                onPress={() => props.viewAction?.(item)}
                secondary
                small
                automationID="_ShowcaseCardview"
              />
            </View>
          </View>
        )}
      </View>
      <View {...idOf('topContainer')} style={showcaseStyles.texts}>
        {preHeader !== '' && (
          <Text {...idOf('TextPreHeader')} numberOfLines={1} style={showcaseStyles.preHeader}>
            {preHeader}
          </Text>
        )}
        <View {...idOf('topHeaderContainer')}>
          <Text {...idOf('TextHeader')} style={[showcaseStyles.header, props.headerStyles]}>
            {header}
          </Text>
        </View>
        {!!description && (
          <Text
            {...idOf('TextDescription')}
            numberOfLines={3}
            style={[showcaseStyles.description, props.descriptionStyle]}
          >
            {description}
          </Text>
        )}
        {!!roomFeatures?.length && <FeatureList features={roomFeatures} />}
        {isHotel && !fromCar && (
          <HotelPrice
            priceInCurrency={priceInCurrency}
            priceInVP={priceInVP}
            overrideDCCode={props.overrideDCCode}
          />
        )}
        {!isHotel && <TicketPrice priceInCurrency={priceInCurrency} productDcCode={props.productDcCode} />}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The picture's wrapper stretches over the image area, and the button floats above it without
 * taking up room.
 */
const styles = StyleSheet.create({
  image: { flex: 1 },
  viewButton: { position: 'absolute', right: 10, bottom: 10 },
});
