/*
 * Draws the choice among the times of one day, in two forms that take the same props. Neither
 * keeps the choice itself: the chosen time comes from the parent, and a pick goes back through
 * onChoose as a whole TicketTime, with its id. Slots are shown in a dropdown, while performances
 * get radio buttons as long as they are few.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { RadioButton } from '../../../components/buttons/RadioButton';
import { Dropdown } from '../../../components/forms/selects/Dropdown';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { highSelect } from '../../../components/forms/selects/selectStyles';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { TicketTime } from '../ticketDays';

interface TimePickerProps {
  times: TicketTime[];
  chosen?: TicketTime;
  onChoose: (time: TicketTime) => void;
}

/** The time slots of a day. */
export function SlotPicker({ times, chosen, onChoose }: TimePickerProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.box}>
      <Text role="heading" style={styles.title}>
        {t('show_time_selection')}
      </Text>
      <DropdownV2
        isPackageSelection
        options={times}
        value={chosen}
        placeholder={t('select_text')}
        onChange={onChoose}
        pickerContainerStyle={highSelect}
      />
    </View>
  );
}

/**
 * The largest number of performances shown as radio buttons: two times give two buttons, three
 * give a dropdown.
 */
const FEW = 2;

/** The performances of a show on one day. */
export function PerformancePicker({ times, chosen, onChoose }: TimePickerProps) {
  const styles = useThemeAwareObject(createStyles);
  // This dropdown deals in labels alone, so the picked label is looked up among the times to get
  // the whole time back. The first time stands in if no label matches.
  if (times.length > FEW)
    return (
      <Dropdown
        label="Show times"
        options={times.map(({ label }) => label)}
        value={chosen?.label}
        onChange={(label) => onChoose(times.find((time) => time.label === label) ?? times[0])}
      />
    );
  return (
    <View role="radiogroup" style={styles.box}>
      {times.map((time, index) => (
        <RadioButton
          key={index}
          label={time.label}
          selected={time.label === chosen?.label}
          onPress={() => onChoose(time)}
        />
      ))}
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: { gap: spacing.single },
    title: fonts.mediumBold,
  });
