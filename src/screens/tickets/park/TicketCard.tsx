/*
 * Shows one promotion as a pressable card: a title with its icon, optional texts, a price and an
 * arrow. The price takes one of two ways to TicketPrice: as it came, or first through unitPrice
 * with the exchange rate of the store. The card holds no state; a press goes straight to the
 * caller's onPress.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TicketPrice } from '../../../components/cards/showcase/ShowcasePrice';
import { unitPrice } from '../../../components/forms/guestCount';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { TicketTitle } from './TicketTitle';

interface TicketCardProps {
  /**
   * May be a number, so it is turned into text before TicketTitle looks for an icon by it.
   */
  type: string | number;
  header: string;
  /**
   * This and the description are tested with !! before they are shown: an empty text must become
   * false, because React Native doesn't accept a bare text outside a Text element.
   */
  subHeader?: string;
  description?: string;
  /** Points as they are, or MYR whatever the member's currency; empty without a price. */
  priceInCurrency: string;
  productDcCode?: string;
  onPress: () => void;
}

/** A promotion of the outdoor park, with its lowest price. */
export function TicketCard({
  type,
  header,
  subHeader,
  description,
  priceInCurrency,
  productDcCode,
  onPress,
}: TicketCardProps) {
  const styles = useThemeAwareObject(createStyles);
  // Selected from the store and not read once, so the price is worked out again when the rate
  // changes.
  const exchangerate = useAppSelector(({ home }) => home.exchangerate);
  // With the code 'VP' the price is passed on untouched, and so is an empty one, which keeps
  // unitPrice from having to read a number out of ''. A price such as '50' with another code does
  // go through unitPrice.
  const isAsSent = productDcCode === 'VP' || priceInCurrency === '';
  return (
    <TouchableOpacity
      {...automationId(`TicketCard.TouchableOpacity01${header}`)}
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.texts}>
        <TicketTitle name={header} type={String(type)} />
        {!!subHeader && <Text style={styles.subHeader}>{subHeader}</Text>}
        {!!description && <Text style={styles.description}>{description}</Text>}
        <TicketPrice
          priceInCurrency={isAsSent ? priceInCurrency : unitPrice(priceInCurrency, exchangerate)}
          productDcCode={productDcCode}
        />
      </View>
      <Image source={Images.rightRed} resizeMode="contain" style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * The texts take the width that is left beside the arrow, so long ones wrap instead of pushing it
 * out of the card.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      padding: spacing.double,
      borderWidth: 0.5,
      borderColor: color.lightGrey,
      borderRadius: 18,
      backgroundColor: color.background,
      ...SHADOWS.low,
    },
    texts: { flex: 1, gap: spacing.single },
    subHeader: fonts.smallRegularPrimary,
    description: { ...fonts.smallRegular, color: color.quietText },
    arrow: { width: 10, height: 16 },
  });
