/*
 * Lists the parts of a combined ticket with a time beside each name: a dropdown for several times,
 * plain text for a single one, and no text when there is none. The caller holds the choice:
 * timeIds comes in by position, and onChoose reports that position with the new id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { highSelect } from '../../../components/forms/selects/selectStyles';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { TicketPart } from '../ticketRates';

interface CombinedTimesProps {
  parts: TicketPart[];
  /** The chosen time of each part. */
  timeIds: string[];
  onChoose: (part: number, id: string) => void;
}

/** When the guest visits each part of a combined ticket. */
export function CombinedTimes({ parts, timeIds, onChoose }: CombinedTimesProps) {
  const styles = useThemeAwareObject(createStyles);
  // The index ties a part to its entry in timeIds, so both must keep the same order. An id that is
  // missing or not among the times shows the first time, and onChoose isn't called for it.
  return parts.map(({ name, times }, index) => (
    <View key={index} role="group" aria-label={name} style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      {times.length > 1 ? (
        <DropdownV2
          isPackageSelection
          options={times}
          value={times.find(({ id }) => id === timeIds[index]) ?? times[0]}
          onChange={({ id }) => onChoose(index, id)}
          style={styles.time}
          pickerContainerStyle={highSelect}
        />
      ) : (
        <Text style={[styles.time, styles.onlyTime]}>{times[0]?.label}</Text>
      )}
    </View>
  ));
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.double,
      minHeight: 44,
      marginVertical: spacing.single / 2,
    },
    name: { ...fonts.mediumRegular, flex: 1 },
    time: { width: '45%' },
    onlyTime: fonts.mediumRegular,
  });
