/*
 * Draws one room offer as a pressable card: picture, hotel name, room name, price and, if there is
 * one, the description. What the price looks like is decided by roomPrices, which both the card
 * and RoomPrice call with the same room, so that the banner, the struck price and the sold-out
 * state agree. The currency comes from the store, not from the room. A sold-out room keeps its
 * card, but the card can't be pressed.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { RoomInfo } from '../../../booking/roomInfo';
import { useAppSelector } from '../../../store/hooks';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';
import { commaFunction } from '../../../utils/text/numbers';
import { roomPrices } from './roomPrices';

interface RoomListingCardProps {
  /**
   * Its discount is shown as a percentage: a discounted room with 20 gets a banner that starts
   * with "20%".
   */
  room: RoomInfo;
  /** The hotel's name. */
  preHeader: string;
  /**
   * Not called for a sold-out room, as the card is disabled then.
   */
  onPress: () => void;
}

/**
 * Puts the card's name before the parts. Some elements add the room's name as a further part,
 * which tells the cards of a list apart.
 */
const idOf = (...parts: string[]) => componentLabelID(['RoomListingCard', ...parts]);

/** A room with one of its rate plans: what it costs and what is included. */
export function RoomListingCard({ room, preHeader, onPress }: RoomListingCardProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { isSoldOut, isDiscounted } = roomPrices(room);

  return (
    <Pressable
      {...idOf('TouchableOpacity01', room.roomName)}
      role="button"
      disabled={isSoldOut}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View {...idOf('cardTopContainer')} style={styles.top}>
        <View {...idOf('imageContainer')} style={styles.picture}>
          <Image {...idOf('cardImage')} source={{ uri: room.roomImage }} style={styles.image} />
          {isDiscounted && (
            <Text {...idOf('discountRate')} maxFontSizeMultiplier={1.2} style={styles.banner}>
              {`${room.discount}% ${t('off_text')}`}
            </Text>
          )}
        </View>
        <View {...idOf('topRightContainer')} style={styles.texts}>
          {!!preHeader && (
            <Text {...idOf('preheaderText')} numberOfLines={1} style={styles.preHeader}>
              {preHeader}
            </Text>
          )}
          <Text {...idOf('headerText')} numberOfLines={2} style={styles.header}>
            {room.roomName}
          </Text>
          <RoomPrice room={room} />
        </View>
      </View>
      {!!room.description && (
        <Text {...idOf('description')} style={styles.description}>
          <Text style={styles.includes}>{t('package_inlcudes')} </Text>
          {room.description}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * Shows the sold-out text in place of any price, or else the price in cash, in points or in both,
 * with the price before a discount struck through above it.
 */
function RoomPrice({ room }: { room: RoomInfo }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dccode = useAppSelector(({ home }) => home.dccode);
  // The cash amounts need a currency of their own when the guest's is VP, so they are shown in MYR
  // then; points always carry VP.
  const unit = dccode === 'VP' ? 'MYR' : dccode;
  // Either of cash and points may be undefined, and only then is it left out: an amount of 0 is
  // still shown. With 350 in cash, 700 points and MYR, the line reads "350 MYR / 700 VP".
  const { isSoldOut, isDiscounted, cash, points } = roomPrices(room);
  // Stands below the hooks, which have to run in the same order on each drawing.
  if (isSoldOut)
    return (
      <Text {...idOf('soldOutText', room.roomName)} style={styles.soldOut}>
        {t('sold_out')}
      </Text>
    );

  // The no-break spaces in the main price hold each amount to its unit and the slash to the
  // points, so a narrow card breaks the line before the slash.
  return (
    <View {...idOf('priceContainer')} style={styles.prices}>
      {isDiscounted && (
        <Text {...idOf('priceStrike')} style={styles.priceBefore}>
          {commaFunction(room.maxPriceInCurrency)} {unit}
        </Text>
      )}
      <Text {...idOf('pricesWrapper')} style={styles.price}>
        {cash !== undefined && (
          <Text {...idOf('currencyPrice', room.roomName)}>{`${commaFunction(cash)}\u00a0${unit}`}</Text>
        )}
        {cash !== undefined && points !== undefined && ' /\u00a0'}
        {points !== undefined && <Text {...idOf('vpPrice')}>{`${commaFunction(points)}\u00a0VP`}</Text>}
      </Text>
    </View>
  );
}

/**
 * The picture is a square of 34% of the row, at most 112 points: a row of 300 gives 102, and one
 * of 400 stops at 112. Its hidden overflow cuts the image and the banner to the rounded corners.
 * The automatic top margin moves the price or the sold-out text to the bottom of its column. The
 * includes style sets only the font family, so size and colour come from the description around
 * it.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.single + 4,
      padding: spacing.double - 4,
      borderRadius: 12,
      backgroundColor: color.background,
      ...SHADOWS.card,
    },
    pressed: { opacity: 0.8 },
    top: { flexDirection: 'row', gap: spacing.double },
    picture: {
      width: '34%',
      maxWidth: 112,
      aspectRatio: 1,
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: color.lightGrey,
    },
    image: { width: '100%', height: '100%' },
    banner: {
      ...fonts.smallBold,
      position: 'absolute',
      top: 0,
      width: '100%',
      paddingVertical: 3,
      textAlign: 'center',
      color: color.onPrimary,
      backgroundColor: color.primary,
    },
    texts: { flex: 1, gap: 2 },
    preHeader: { ...fonts.smallRegular, color: color.quietText },
    header: fonts.mediumBold,
    prices: { marginTop: 'auto', paddingTop: spacing.single },
    priceBefore: { ...fonts.smallRegular, color: color.quietText, textDecorationLine: 'line-through' },
    price: fonts.mediumBoldPrimary,
    soldOut: { ...fonts.mediumBold, marginTop: 'auto', color: color.quietText },
    description: fonts.smallRegular,
    includes: { fontFamily: fonts.smallBold.fontFamily },
  });
