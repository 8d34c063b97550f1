/*
 * Puts an icon before the name of a ticket. The icon is looked up by the name, then by the type,
 * and falls back to that of a day ticket, so there is an icon for unknown tickets too.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

type TicketIcon = { image: ImageSourcePropType; width: number; height: number };

const dayTicket: TicketIcon = { image: Images.ticketIconRed, width: 29, height: 17 };
const comboTicket: TicketIcon = { image: Images.comboTicketIconRed, width: 34, height: 25 };

/** By the names of the tickets, without their blanks. */
const icons: Record<string, TicketIcon> = {
  DayPass: dayTicket,
  SpeedPass: { image: Images.lightningIconRed, width: 12, height: 20 },
  AnnualPass: { image: Images.calendarIconRed, width: 16, height: 16 },
  AnytimePass: dayTicket,
  '1Day2Park': comboTicket,
  '2Day2Park': comboTicket,
};

/**
 * Blanks are taken out before the search: 'Day Pass' becomes 'DayPass' and is found. Upper and
 * lower case still count, so 'day pass' is not.
 */
const findIcon = (name: string) => {
  const key = name.replace(/\s/g, '');
  // A plain index would also find inherited members, for instance for a ticket named
  // 'constructor'.
  return Object.hasOwn(icons, key) ? icons[key] : undefined;
};

/**
 * The name wins over the type. A ticket named 'Gold' of the type 'Annual Pass' gets the calendar,
 * as the name finds nothing.
 */
const ticketIcon = (name: string, type: string) => findIcon(name) ?? findIcon(type) ?? dayTicket;

/** The name of a ticket behind the icon of its kind. */
export function TicketTitle({ name, type }: { name: string; type: string }) {
  const styles = useThemeAwareObject(createStyles);
  const { image, ...size } = ticketIcon(name, type);
  return (
    <View style={styles.row}>
      <Image source={image} resizeMode="contain" style={size} />
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 13 },
    name: { ...fonts.mediumBoldPrimary, flexShrink: 1 },
  });
