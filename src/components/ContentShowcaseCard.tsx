/*
 * Draws a pressable card with a picture on top and up to three texts below it, without any price.
 * The caller's item passes through untouched: a press on the card or on the view button hands it
 * back, so one callback can serve a whole list. The only state is whether the picture is loading,
 * which lays a shimmer over it until the image reports its end.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ActionButtonV2 } from './ActionButtonV2';
import { imageSource } from './imageSource';
import { Shimmer } from './Shimmer';
import { IMAGE_HEIGHT, showcaseStyles } from './showcase/showcaseStyles';

interface ContentShowcaseCardProps<Item> {
  image?: string | ImageSourcePropType;
  /** Handed back by both callbacks. */
  item: Item;
  header?: string;
  headerStyles?: StyleProp<TextStyle>;
  preHeader?: string;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Shows the view button over the picture. */
  viewMore?: boolean;
  /**
   * Called by the view button alone, so it has no effect without `viewMore`.
   */
  viewAction?: (item: Item) => void;
  onCardPress?: (item: Item) => void;
  /**
   * Gets the whole layout, not just the height, and again whenever the card's layout changes.
   */
  setCardHeight?: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  cardImageContainerStyle?: StyleProp<ViewStyle>;
}

export function ContentShowcaseCard<Item>(props: ContentShowcaseCardProps<Item>) {
  const { item, header = '', preHeader = '', description, viewMore = false } = props;
  const { t } = useTranslation();
  const source = imageSource(props.image);
  // Without a source no load event can be counted on to end the shimmer, so it starts only when
  // there is a picture. `onLoadEnd` also follows a failed load, so a broken picture doesn't
  // shimmer for ever.
  const [isImageLoading, setIsImageLoading] = useState(source !== undefined);

  // The view button lies inside the card's press target; the innermost target takes the press, so
  // `onCardPress` doesn't run as well. An empty pre-header or description takes no line, while the
  // header's text is drawn even when empty.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => props.onCardPress?.(item)}
      onLayout={({ nativeEvent }) => props.setCardHeight?.(nativeEvent.layout)}
      style={[showcaseStyles.card, props.style]}
    >
      <View style={[showcaseStyles.imageArea, props.cardImageContainerStyle]}>
        <Image
          source={source}
          style={styles.image}
          onLoadStart={() => setIsImageLoading(true)}
          onLoadEnd={() => setIsImageLoading(false)}
        />
        {isImageLoading && <Shimmer duration={900} style={styles.placeholder} />}
        {viewMore && (
          <ActionButtonV2
            buttonText={t('view_button_text')}
            onPress={() => props.viewAction?.(item)}
            buttonStyle={styles.viewButton}
          />
        )}
      </View>
      <View style={showcaseStyles.texts}>
        {preHeader !== '' && (
          <Text numberOfLines={1} style={showcaseStyles.preHeader}>
            {preHeader}
          </Text>
        )}
        <Text numberOfLines={3} style={[showcaseStyles.header, props.headerStyles]}>
          {header}
        </Text>
        {!!description && (
          <Text numberOfLines={3} style={[showcaseStyles.description, props.descriptionStyle]}>
            {description}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The shimmer and the button are positioned absolutely, so neither moves the picture when it comes
 * or goes.
 */
const styles = StyleSheet.create({
  image: { width: '100%', height: '100%' },
  placeholder: { position: 'absolute', top: 0, left: 0, right: 0, height: IMAGE_HEIGHT },
  viewButton: { position: 'absolute', right: 10, bottom: 15, minWidth: 0, marginVertical: 0 },
});
