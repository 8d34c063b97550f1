/*
 * Draws one milestone as texts beside a radio button, with a dashed line leading on to the next.
 * The button is a mark and not a control: it gets no press handler, and its state comes from the
 * two flags that the parent works out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RadioButton } from '../../../components/buttons/RadioButton';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { Entitlement } from './offerRecords';

interface EntitlementMilestoneRowProps {
  entitlement: Entitlement;
  /** The member has earned enough points for it. */
  isReached: boolean;
  /** It is reached with points to spare, while the programme runs. */
  isEnabled: boolean;
  /**
   * The last row has no milestone below it, so it draws no connector.
   */
  isLast: boolean;
}

/** A milestone of an offer that grows with the member's points. */
export function EntitlementMilestoneRow({
  entitlement: { description = '', subDescription },
  isReached,
  isEnabled,
  isLast,
}: EntitlementMilestoneRowProps) {
  const styles = useThemeAwareObject(createStyles);
  // The flags act apart. `isReached` makes the title bold and selects the button, `isEnabled`
  // enables it and colours the line. Reached but not enabled therefore gives a bold title, a
  // selected but disabled button and a grey line.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={isReached ? styles.reachedTitle : styles.title}>
          {description}
        </Text>
        {!!subDescription && <Text style={styles.text}>{subDescription}</Text>}
      </View>
      <View style={styles.way}>
        <RadioButton medium label="" spokenLabel={description} selected={isReached} disabled={!isEnabled} />
        {!isLast && <View style={[styles.connector, isEnabled && styles.openConnector]} />}
      </View>
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.double },
    texts: { flex: 1, gap: 4 },
    title: fonts.mediumRegular,
    reachedTitle: fonts.mediumBold,
    text: { ...fonts.smallRegular, color: color.quietText },
    way: { alignItems: 'flex-end' },
    connector: {
      height: 40,
      marginRight: 9,
      borderRightWidth: 2,
      borderStyle: 'dashed',
      borderColor: color.mediumGrey,
    },
    openConnector: { borderColor: color.primary },
  });
