import { isValidElement, type ReactNode, useEffect, useState } from 'react';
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
import { useFrameWidth } from '../frames/useFrameWidth';

interface AccordianProps {
  title?: string;
  /** One element, shown in place of the title. */
  titleComponent?: ReactNode;
  /**
   * What the card is about, where `titleComponent` holds a button: one button can't hold another, so the chevron
   * is the card's own. The row still takes presses.
   */
  spokenTitle?: string;
  titleStyle?: StyleProp<ViewStyle>;
  /** A change opens or closes the card, whatever the guest has done since. */
  isExpanded?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  backgroundImage?: ImageSourcePropType;
  /** Takes the place of `backgroundImage` while the card is open. */
  expandedBackgroundImage?: ImageSourcePropType;
  /** One element, shown while the card is open. */
  children?: ReactNode;
}

/** A card whose title row opens and closes it. */
export function Accordian(props: AccordianProps) {
  const { title = 'Title', titleComponent, spokenTitle, isExpanded = false, disabled = false } = props;
  const { children } = props;
  const width = 0.9 * useFrameWidth();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => setIsOpen(isExpanded), [isExpanded]);

  const toggle = {
    accessibilityRole: 'button',
    accessibilityState: { expanded: isOpen, disabled },
    'aria-expanded': isOpen,
    disabled,
    onPress: () => setIsOpen(!isOpen),
  } as const;
  const chevron = !disabled && (
    <Image
      source={isOpen ? Images.upIconRed : Images.downIconRed}
      resizeMode="contain"
      style={styles.chevron}
    />
  );

  const background = (isOpen && props.expandedBackgroundImage) || props.backgroundImage;
  return (
    <View style={[styles.card, { width }, props.style]}>
      {props.backgroundImage !== undefined && (
        <Image source={background} resizeMode="cover" style={styles.background} />
      )}
      <TouchableOpacity
        {...(spokenTitle
          ? { accessible: false, focusable: false, disabled, onPress: toggle.onPress }
          : toggle)}
        style={[styles.titleRow, props.titleStyle]}
      >
        {isValidElement(titleComponent) ? titleComponent : <Text style={styles.title}>{title}</Text>}
        {spokenTitle ? (
          <TouchableOpacity {...toggle} aria-label={spokenTitle} style={styles.chevronButton}>
            {chevron}
          </TouchableOpacity>
        ) : (
          chevron
        )}
      </TouchableOpacity>
      {isOpen && isValidElement(children) && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const RADIUS = 12;

const styles = StyleSheet.create({
  card: {
    marginBottom: 24,
    borderRadius: RADIUS,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.card,
  },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    borderRadius: RADIUS,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 48,
    paddingHorizontal: 24,
    paddingTop: 14,
    paddingBottom: 10,
  },
  title: { ...fontBook.h2Grey, flexShrink: 1 },
  chevron: { width: 15, height: 15 },
  // As large as a finger, without moving the chevron.
  chevronButton: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, margin: -14.5 },
  body: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS, overflow: 'hidden' },
});
