/*
 * Lays out one row of the guest form as pairs of label and value, with the mobile number below
 * them as a field. It keeps no state: values are read from the form's row, and edits go back
 * through the form under the same index.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FormInput } from '../../../components/forms/FormInput';
import type { TextKey } from '../../../i18n/textKeys';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { performTextMasking } from '../../../utils/member/masking';
import type { GuestIndex, useGuests } from './useGuests';

/**
 * The constant assertion keeps the literal texts, which would otherwise widen to plain strings and
 * no longer fit TextKey.
 */
const LABELS = {
  user_id: 'input.membershipId',
  salutation: 'auth.placeHolders.salutation_text',
  first_name: 'input.firstName',
  last_name: 'input.lastName',
  id_no: 'input.nricPassport_text',
  nationality: 'input.nationality',
  mobile_number: 'profile.mobile_text',
} as const;

/**
 * A caller has to name a label for each key, as its set replaces the default one and isn't merged
 * with it.
 */
export type GuestLabels = Record<keyof typeof LABELS, TextKey>;

interface GuestDetailsProps {
  form: ReturnType<typeof useGuests>;
  index: GuestIndex;
  labels?: GuestLabels;
}

/** What is known of a guest; only the mobile number can be changed here. */
export function GuestDetails({ form, index, labels = LABELS }: GuestDetailsProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const guest = form.guests[index];
  // The identity number is masked before it is shown. The translated label doubles as the React
  // key, so no two labels may read the same.
  const details = [
    [t(labels.user_id), guest.user_id],
    [t(labels.salutation), guest.salutation],
    [t(labels.first_name), guest.first_name],
    [t(labels.last_name), guest.last_name],
    [t(labels.id_no), performTextMasking(guest.id_no)],
    [t(labels.nationality), guest.nationality],
  ];
  // A blank value shows as a dash. An empty country code locks the mobile field, as for a card
  // without a telephone number, while an undefined one leaves it editable.
  return (
    <>
      <View style={styles.details}>
        {details.map(([label, value]) => (
          <View key={label} style={styles.detail}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value || '-'}</Text>
          </View>
        ))}
      </View>
      <View>
        <Text style={styles.fieldLabel}>{t(labels.mobile_number)}</Text>
        <FormInput.FormEmailMobileInput
          placeholder={t(labels.mobile_number)}
          inputMode="mobile"
          keyboardType="number-pad"
          value={guest.mobile_number}
          countryCode={guest.countryCode ?? ''}
          editable={guest.countryCode !== ''}
          onChangeText={(text) => form.changeMobile(index, text)}
          onChangeCountryCode={(countryCode) => form.change(index, { countryCode })}
        />
      </View>
    </>
  );
}

/**
 * Two details of 50% fill a line. The space between them is padding inside each, since a column
 * gap would push the second one onto the next line.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    details: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: spacing.double,
      paddingHorizontal: spacing.wide,
    },
    detail: { width: '50%', gap: 2, paddingRight: spacing.single },
    label: { ...fonts.smallRegular, color: color.quietText },
    value: fonts.smallBold,
    fieldLabel: { ...fonts.smallRegular, marginHorizontal: spacing.wide },
  });
