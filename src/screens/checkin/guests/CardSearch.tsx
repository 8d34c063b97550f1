/*
 * Shows a number field whose button follows the state of the guest form: a spinner while this row
 * is being looked up, a clear button once its guest is accepted, and a search button otherwise.
 * What is typed stays in local state until a search hands it to the form, and the guest who was
 * found is read back from the form's row.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { FormInput } from '../../../components/forms/FormInput';
import { Spinner } from '../../../components/layout/Spinner';
import { AppConfig } from '../../../config/appConfig';
import type { TextKey } from '../../../i18n/textKeys';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { GuestIndex, useGuests } from './useGuests';

interface CardSearchProps {
  form: ReturnType<typeof useGuests>;
  index: GuestIndex;
  label?: TextKey;
}

/** Finds a guest by the number of the rewards card, and takes the guest out again. */
export function CardSearch({ form, index, label = 'membership_search' }: CardSearchProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { user_id } = form.guests[index];
  /** Whom the hotel has refused may be named again, or changed. */
  const isAccepted = index !== 0 || form.hasMainGuest;
  // Read on the first render only. The number of a refused main guest is filled in, ready to be
  // searched for again, while an accepted one appears as the placeholder.
  const [typed, setTyped] = useState(isAccepted ? '' : user_id);
  const search = () => form.search(index, typed);
  // The typed text is held here and not in the form, so emptying the row alone would leave it
  // standing in the field.
  const clear = () => {
    setTyped('');
    form.clear(index);
  };

  return (
    <View>
      <Text style={styles.label}>{t(label)}</Text>
      <FormInput.FormTextInput
        placeholder={user_id || t('input.membershipId')}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={search}
        keyboardType="number-pad"
        inputType={AppConfig.inputType.memberId}
        textAlignment
        iconComponent={
          <View style={styles.icon}>
            {form.searching === index ? (
              <Spinner />
            ) : user_id && isAccepted ? (
              <IconButton
                iconImage={Images.navigationIconX}
                onPress={clear}
                spokenLabel={t('inbox.delete')}
                iconStyle={styles.picture}
              />
            ) : (
              <IconButton
                iconImage={Images.iconSearchNew}
                onPress={search}
                spokenLabel={t('membership_search')}
                iconStyle={styles.picture}
              />
            )}
          </View>
        }
      />
    </View>
  );
}

/**
 * The fixed width of 44 keeps the field from shifting when the spinner takes a button's place.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    label: { ...fonts.smallRegular, marginHorizontal: spacing.wide },
    icon: { alignItems: 'center', justifyContent: 'center', width: 44 },
    picture: { width: 20, height: 20 },
  });
