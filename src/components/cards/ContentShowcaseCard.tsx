/*
 * Fills the shared card frame with a picture, an optional view button and the texts. A loading
 * flag, driven by the picture's own events, lays a shimmer over it until loading ends. The frame
 * and the button have separate callbacks, and both hand back the item untouched.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ActionButtonV2 } from '../buttons/ActionButtonV2';
import { Shimmer } from '../layout/Shimmer';
import { imageSource } from './imageSource';
import { CardFrame } from './showcase/CardFrame';
import { CardTexts, type CardTextsProps } from './showcase/CardTexts';

interface ContentShowcaseCardProps<Item> extends CardTextsProps {
  image?: string | ImageSourcePropType;
  /** Handed back by both callbacks. */
  item: Item;
  /** Shows the view button over the picture. */
  viewMore?: boolean;
  viewAction?: (item: Item) => void;
  onCardPress?: (item: Item) => void;
  setCardHeight?: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  cardImageContainerStyle?: StyleProp<ViewStyle>;
}

/** A page of the content service: its picture and what it is about. */
export function ContentShowcaseCard<Item>(props: ContentShowcaseCardProps<Item>) {
  const { item, image, viewMore = false, viewAction, onCardPress } = props;
  const { t } = useTranslation();
  const source = imageSource(image);
  // Starts as loading only if there is a source. Without one no load would ever end, and the
  // shimmer would stay. A later change of picture raises the flag again through onLoadStart.
  const [isImageLoading, setIsImageLoading] = useState(source !== undefined);

  // The texts receive all props of the card; the three header lines are set after the spread, so
  // they win over a value from the caller.
  return (
    <CardFrame
      onPress={() => onCardPress?.(item)}
      setCardHeight={props.setCardHeight}
      style={props.style}
      imageAreaStyle={props.cardImageContainerStyle}
      picture={
        <>
          <Image
            source={source}
            style={styles.image}
            onLoadStart={() => setIsImageLoading(true)}
            onLoadEnd={() => setIsImageLoading(false)}
          />
          {isImageLoading && <Shimmer duration={900} style={StyleSheet.absoluteFill} />}
        </>
      }
      button={
        viewMore && (
          <ActionButtonV2
            buttonText={t('view_button_text')}
            onPress={() => viewAction?.(item)}
            buttonStyle={styles.viewButton}
          />
        )
      }
    >
      <CardTexts {...props} headerLines={3} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%', height: '100%' },
  viewButton: { minWidth: 0, marginVertical: 0, paddingHorizontal: 20 },
});
