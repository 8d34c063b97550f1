import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FormInput } from '../../../components/forms/FormInput';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { performTextMasking } from '../../../utils/member/masking';
import type { GuestIndex, useGuests } from './useGuests';

interface GuestDetailsProps {
  form: ReturnType<typeof useGuests>;
  index: GuestIndex;
}

/** What is known of a guest; only the mobile number can be changed here. */
export function GuestDetails({ form, index }: GuestDetailsProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const guest = form.guests[index];
  const details = [
    [t('input.membershipId'), guest.user_id],
    [t('auth.placeHolders.salutation_text'), guest.salutation],
    [t('input.firstName'), guest.first_name],
    [t('input.lastName'), guest.last_name],
    [t('input.nricPassport_text'), performTextMasking(guest.id_no)],
    [t('input.nationality'), guest.nationality],
  ];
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
        <Text style={styles.fieldLabel}>{t('profile.mobile_text')}</Text>
        <FormInput.FormEmailMobileInput
          placeholder={t('profile.mobile_text')}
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
