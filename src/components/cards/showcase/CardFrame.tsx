/*
 * Lays out a card in two layers. The lower one is a press target with the picture and the texts;
 * the upper one, drawn when there is a `button`, covers just the picture area. Both take their
 * size from the same `imageArea` styles, so the button stays in the picture's corner when the
 * caller changes that area.
 */
import type { ReactNode } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../../theme/shadows';
import { colorPalette } from '../../../theme/styleTables';

type AutomationId = Pick<ViewProps, 'testID' | 'accessibilityLabel'>;

interface CardFrameProps {
  picture: ReactNode;
  /** Lies over the picture, but beside the card's own press target: one button can't hold another. */
  button?: ReactNode;
  children: ReactNode;
  /**
   * Stops presses on the card alone; the button in the upper layer is not affected.
   */
  disabled?: boolean;
  onPress: () => void;
  /**
   * Gets the whole layout record, not just the height, each time the outer view is laid out.
   */
  setCardHeight?: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  imageAreaStyle?: StyleProp<ViewStyle>;
  cardId?: AutomationId;
  imageAreaId?: AutomationId;
}

/** The showcase cards: a picture on top, texts under it, and all of it to be pressed. */
export function CardFrame(props: CardFrameProps) {
  // Shared by both layers. Setting the height on one of them alone would move the button off the
  // picture's lower edge.
  const imageArea = [styles.imageArea, props.imageAreaStyle];
  return (
    <View
      onLayout={({ nativeEvent }) => props.setCardHeight?.(nativeEvent.layout)}
      style={[styles.card, props.style]}
    >
      <TouchableOpacity
        {...props.cardId}
        accessibilityRole="button"
        activeOpacity={0.8}
        disabled={props.disabled}
        onPress={props.onPress}
        style={styles.pressTarget}
      >
        <View {...props.imageAreaId} style={[styles.picture, imageArea]}>
          {props.picture}
        </View>
        <View style={styles.texts}>{props.children}</View>
      </TouchableOpacity>
      {props.button && (
        <View style={[imageArea, styles.overPicture]}>
          <View style={styles.button}>{props.button}</View>
        </View>
      )}
    </View>
  );
}

/**
 * `box-none` lets a press beside the button fall through to the card beneath. `flexGrow` stretches
 * the press target when the card is given a greater height than its content needs.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderWidth: 0.5,
    borderColor: colorPalette.lightGrey,
    borderRadius: 18,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  pressTarget: { flexGrow: 1 },
  imageArea: { height: 180, borderTopLeftRadius: 18, borderTopRightRadius: 18, overflow: 'hidden' },
  picture: { backgroundColor: colorPalette.qrGrey },
  texts: { paddingVertical: 20, paddingHorizontal: 10 },
  overPicture: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  button: { position: 'absolute', right: 10, bottom: 15 },
});
