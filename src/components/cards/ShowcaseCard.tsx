/*
 * Composes a product card from the shared frame, a picture with a loader, the texts, an optional
 * feature list and a price. The product type selects the loader icon and decides between room
 * rates and a ticket price. Both prices together decide whether the frame is disabled as sold out.
 * The props are passed on whole to the texts and price parts, so a prop added here reaches them as
 * well.
 */
import { useTranslation } from 'react-i18next';
import {
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { componentLabelID } from '../../utils/automationId';
import { ActionButton } from '../buttons/ActionButton';
import { ImageWithLoader } from '../layout/ImageWithLoader';
import { imageSource } from './imageSource';
import { CardFrame } from './showcase/CardFrame';
import { CardTexts, type CardTextsProps } from './showcase/CardTexts';
import { FeatureList, type ShowcaseFeature } from './showcase/FeatureList';
import { isSoldOut, type Price } from './showcase/prices';
import { HotelPrice, TicketPrice } from './showcase/ShowcasePrice';
import { typeIcons } from './showcase/typeIcons';

export interface ShowcaseCardProps<Item> extends CardTextsProps {
  /** "HOTELS" has room rates in cash and points; all others have a ticket price. */
  type?: string;
  image?: string | ImageSourcePropType;
  roomFeatures?: ShowcaseFeature[];
  priceInCurrency?: Price;
  priceInVP?: Price;
  /** Currency of a ticket price. */
  productDcCode?: string;
  /** Currency of a room rate, in place of the guest's own. */
  overrideDCCode?: string;
  viewMore?: boolean;
  viewAction?: (item: Item) => void;
  /** Handed back by both callbacks. */
  item?: Item;
  onCardPress?: (item: Item) => void;
  /** In a carousel hotels show no price. */
  fromCar?: boolean;
  setCardHeight?: (layout: LayoutRectangle) => void;
  imageStyle?: StyleProp<ImageStyle>;
  imageResizeMode?: ImageResizeMode;
  cardImageContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const idOf = (element: string) => componentLabelID(['ShowcaseCard', element]);

/** A product with its picture and lowest price. */
export function ShowcaseCard<Item>(props: ShowcaseCardProps<Item>) {
  const { type = '', roomFeatures, fromCar = false, priceInCurrency, priceInVP } = props;
  const { t } = useTranslation();
  // The item is optional but the callbacks are typed to receive one. The cast bridges that, so a
  // caller that passes no item gets undefined back.
  const item = props.item as Item;
  // An exact match: a missing type becomes an empty string and is treated as a ticket product.
  const isHotel = type === 'HOTELS';

  // The length of the feature list is turned into a boolean because a bare 0 inside a View would
  // be rendered as text, which React Native rejects. The carousel flag hides the hotel price
  // alone; a ticket price is shown there too.
  return (
    <CardFrame
      cardId={idOf('cardContainer')}
      imageAreaId={idOf('cardImageContainer')}
      disabled={isSoldOut(priceInCurrency, priceInVP)}
      onPress={() => props.onCardPress?.(item)}
      setCardHeight={props.setCardHeight}
      style={props.style}
      imageAreaStyle={props.cardImageContainerStyle}
      picture={
        <View {...idOf('cardImage')} style={styles.image}>
          <ImageWithLoader
            source={imageSource(props.image)}
            loader={typeIcons[type]}
            imageResizeMode={props.imageResizeMode}
            imageStyle={props.imageStyle}
          />
        </View>
      }
      button={
        props.viewMore && (
          <View {...idOf('ContainerButtonView')}>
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
        )
      }
    >
      <View {...idOf('topContainer')}>
        <CardTexts {...props} idOf={idOf} />
        {!!roomFeatures?.length && <FeatureList features={roomFeatures} />}
        {isHotel && !fromCar && <HotelPrice {...props} />}
        {!isHotel && <TicketPrice {...props} />}
      </View>
    </CardFrame>
  );
}

/**
 * Lets the wrapper fill the picture area, whose size is left to the frame and the caller's
 * container style.
 */
const styles = StyleSheet.create({
  image: { flex: 1 },
});
