import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { commaFunction } from '../../../utils/numbers';
import type { RoomInfo } from './roomInfo';
import { roomPrices } from './roomPrices';

interface RoomListingCardProps {
  room: RoomInfo;
  /** The hotel's name. */
  preHeader: string;
  onPress: () => void;
}

/** A room with one of its rate plans: what it costs and what is included. */
export function RoomListingCard({ room, preHeader, onPress }: RoomListingCardProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { isSoldOut, isDiscounted } = roomPrices(room);

  return (
    <Pressable
      role="button"
      disabled={isSoldOut}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.top}>
        <View style={styles.picture}>
          <Image alt="" source={{ uri: room.roomImage }} style={styles.image} />
          {isDiscounted && (
            <Text maxFontSizeMultiplier={1.2} style={styles.banner}>
              {`${room.discount}% ${t('off_text')}`}
            </Text>
          )}
        </View>
        <View style={styles.texts}>
          {!!preHeader && (
            <Text numberOfLines={1} style={styles.preHeader}>
              {preHeader}
            </Text>
          )}
          <Text numberOfLines={2} style={styles.header}>
            {room.roomName}
          </Text>
          <RoomPrice room={room} />
        </View>
      </View>
      {!!room.description && (
        <Text style={styles.description}>
          <Text style={styles.includes}>{t('package_inlcudes')} </Text>
          {room.description}
        </Text>
      )}
    </Pressable>
  );
}

function RoomPrice({ room }: { room: RoomInfo }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dccode = useAppSelector(({ home }) => home.dccode);
  const unit = dccode === 'VP' ? 'MYR' : dccode;
  const { isSoldOut, isDiscounted, cash, points } = roomPrices(room);
  if (isSoldOut) return <Text style={styles.soldOut}>{t('sold_out')}</Text>;

  return (
    <View style={styles.prices}>
      {isDiscounted && (
        <Text style={styles.priceBefore}>
          {commaFunction(room.maxPriceInCurrency)} {unit}
        </Text>
      )}
      <Text style={styles.price}>
        {cash !== undefined && `${commaFunction(cash)}\u00a0${unit}`}
        {cash !== undefined && points !== undefined && ' /\u00a0'}
        {points !== undefined && `${commaFunction(points)}\u00a0VP`}
      </Text>
    </View>
  );
}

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
      width: 112,
      height: 112,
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
