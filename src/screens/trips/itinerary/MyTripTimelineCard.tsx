/*
 * Lays out a pressable card with a picture on the left, text in the middle and an arrow on the
 * right. The text is either one message on a coloured ground or up to three lines, each left out
 * when it has nothing to say. A non-empty message wins over the three lines and also switches the
 * card's colours, so the two looks can't mix.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';

interface MyTripTimelineCardProps {
  /**
   * Shown at a fixed 35 by 60 and fitted inside without cropping.
   */
  image: ImageSourcePropType;
  /**
   * Stands above the header in the brand's colour, for instance a time.
   */
  preHeader?: string;
  header?: string;
  desc?: string;
  /** Stands alone, on the brand's colour. */
  fullMessage?: string;
  /**
   * Red unless given; a message card needs one that can be seen on the primary colour.
   */
  rightImage?: ImageSourcePropType;
  onPress: () => void;
}

/** An entry of a day's timeline. */
export function MyTripTimelineCard({
  image,
  preHeader,
  header,
  desc,
  fullMessage,
  rightImage = Images.rightRed,
  onPress,
}: MyTripTimelineCardProps) {
  const styles = useThemeAwareObject(createStyles);
  // The double negations matter: an empty string would otherwise become a child of the View
  // itself, and React Native takes text only inside Text.
  return (
    <TouchableOpacity
      {...automationId('MyTripTimeLineCard.Button01')}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, !!fullMessage && styles.messageCard]}
    >
      <Image source={image} resizeMode="contain" style={styles.image} />
      <View style={styles.texts}>
        {fullMessage ? (
          <Text numberOfLines={3} style={styles.message}>
            {fullMessage}
          </Text>
        ) : (
          <>
            {!!preHeader && <Text style={styles.preHeader}>{preHeader}</Text>}
            {!!header && <Text style={styles.header}>{header}</Text>}
            {!!desc && <Text style={styles.desc}>{desc}</Text>}
          </>
        )}
      </View>
      <Image source={rightImage} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * messageCard comes after card in the style list and so overrides its border and background; the
 * border keeps its width, so both looks have the same frame. The texts' flex of 1 takes the free
 * width and pushes the arrow to the right edge.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      paddingHorizontal: spacing.double,
      paddingVertical: spacing.single,
      borderWidth: 1,
      borderColor: color.lightGrey,
      borderRadius: 12,
      backgroundColor: color.background,
    },
    messageCard: { borderColor: color.primary, backgroundColor: color.primary },
    image: { width: 35, height: 60 },
    texts: { flex: 1, gap: 2 },
    preHeader: { ...fonts.smallBold, color: color.primary },
    header: fonts.mediumBold,
    desc: fonts.smallRegular,
    message: { ...fonts.smallRegular, color: color.onPrimary },
    arrow: { width: 8, height: 17 },
  });
