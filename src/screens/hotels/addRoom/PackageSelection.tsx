/*
 * Asks for the day of a package's ticket and, for a combined ticket, a time for each of its parts.
 * The picks live in the `usePackageTicket` hook, handed in as `choice`: the first drop-down
 * reports a day to it, and `ComboSlots` follows the state of its slots and reports a time by the
 * part's position. Confirm and cancel go straight to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { LinkButton } from '../../../components/buttons/LinkButton';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { highSelect } from '../../../components/forms/selects/selectStyles';
import { Marked } from '../../../components/layout/Marked';
import { Spinner } from '../../../components/layout/Spinner';
import { SpokenText } from '../../../components/layout/SpokenText';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { labelDates, type PackageTicket } from './packageTicket';
import type { usePackageTicket } from './usePackageTicket';

interface PackageSelectionProps {
  ticket: PackageTicket;
  choice: ReturnType<typeof usePackageTicket>;
  /**
   * Passes nothing along, as each pick has gone to `choice` when it was made.
   */
  onPressConfirm: () => void;
  onPressCancel: () => void;
}

/** Asks for the day of the ticket that a package includes. */
export function PackageSelection({ ticket, choice, onPressConfirm, onPressCancel }: PackageSelectionProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Each option carries its `date`, which is what a pick hands back to `choice`. The first option
  // is given to the drop-down as its value.
  const dates = labelDates(ticket.dates);

  return (
    <DialogCard
      onCancel={onPressCancel}
      buttons={
        <>
          <ActionButton
            secondary
            medium
            buttonText={t('profile.cancel_delete_modal')}
            onPress={onPressCancel}
          />
          <ActionButton
            primary
            medium
            buttonText={t('profile.confirm_delete_modal')}
            onPress={onPressConfirm}
          />
        </>
      }
    >
      <Text role="heading" style={styles.header}>
        {t('package_selection.header')}
      </Text>
      <Text style={styles.text}>
        {t('package_selection.ticket_name')}: {ticket.name}
      </Text>
      <View style={styles.field}>
        <Text style={styles.label}>{t('package_selection.select_date')}</Text>
        <Marked name="RateCalendar.Dropdown01">
          <DropdownV2
            isPackageSelection
            options={dates}
            value={dates[0]}
            onChange={({ date }) => choice.chooseDate(date)}
            pickerContainerStyle={highSelect}
          />
        </Marked>
      </View>
      <ComboSlots choice={choice} />
    </DialogCard>
  );
}

/**
 * Goes by the status of the slots. The states without parts return early, so by the end
 * `slots.parts` is there to be read.
 */
function ComboSlots({
  choice: { date, slots, chooseSlot, retrySlots },
}: Pick<PackageSelectionProps, 'choice'>) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // There is no time to ask for, so the dialog shows the day alone.
  if (slots.status === 'none') return null;
  if (slots.status === 'loading') return <Spinner style={styles.spinner} />;
  // The failure stays inside the dialog: the drop-down with the days remains above it, so the
  // guest can retry or pick another day.
  if (slots.status === 'failed') {
    return (
      <View style={styles.field}>
        <SpokenText role="alert" style={styles.text}>
          {t('auth.went_wrong')}
        </SpokenText>
        <LinkButton primary medium bold buttonText={t('retry_text')} onPress={retrySlots} />
      </View>
    );
  }
  // The day is part of the key, so that another day mounts new drop-downs and doesn't carry over a
  // time picked for the old one. The position tells parts of the same day apart, even with equal
  // names: the second part of day 20270105 gets `20270105 1`. The same position tells `chooseSlot`
  // which part a time is for.
  return slots.parts.map(({ name, times }, index) => (
    <View key={`${date?.['a:SSCHID']} ${index}`} style={styles.field}>
      <Text style={styles.label}>{name}</Text>
      <Marked name="RateCalendar.Dropdown01">
        <DropdownV2
          isPackageSelection
          options={times}
          value={times[0]}
          onChange={({ id }) => chooseSlot(index, id)}
          pickerContainerStyle={highSelect}
        />
      </Marked>
    </View>
  ));
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    header: fonts.largeBold,
    text: fonts.mediumRegular,
    field: { gap: spacing.single },
    label: { ...fonts.smallRegular, color: color.quietText },
    spinner: { paddingVertical: spacing.wide },
  });
