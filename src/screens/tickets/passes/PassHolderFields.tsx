/*
 * Draws the form for one pass holder and reports each change to its owner. The texts live with the
 * owner: typing goes through clean, then change, and comes back as holder. Kept here is just which
 * fields have been left, and that decides when a mistake is shown. The typed fields share
 * renderField, with their differences in looks, while the nationality has a dropdown of its own.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { InputField, type InputFieldProps } from '../../../components/forms/InputField';
import { Dropdown } from '../../../components/forms/selects/Dropdown';
import { NATIONALITY } from '../../../constants/nationalities';
import type { TextKey } from '../../../i18n/textKeys';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { formatIdentityNumber } from '../../../utils/member/identityDocument';
import { type AnnualPassHolder, isValidField } from './passHolder';

interface PassHolderFieldsProps {
  holder: AnnualPassHolder;
  /**
   * Gets just the fields that changed; the owner has to merge them into the holder it keeps.
   */
  change: (changes: Partial<AnnualPassHolder>) => void;
}

/**
 * The nationality is picked and not typed. Since looks is a Record over this type, a new typed
 * field won't compile until it has a look.
 */
type TypedField = Exclude<keyof AnnualPassHolder, 'nationality'>;
type Look = { label: TextKey } & Pick<
  InputFieldProps,
  'keyboardType' | 'autoCapitalize' | 'maxLength' | 'isPrivate'
>;

const looks: Record<TypedField, Look> = {
  firstName: { label: 'auth.placeHolders.first_name', autoCapitalize: 'words', maxLength: 100 },
  lastName: { label: 'auth.placeHolders.last_name', autoCapitalize: 'words', maxLength: 100 },
  email: { label: 'auth.placeHolders.email', keyboardType: 'email-address', maxLength: 100 },
  phoneNumber: { label: 'phone_no', keyboardType: 'phone-pad', maxLength: 17 },
  NRICPassportNumber: {
    label: 'auth.placeHolders.nric_or_passport_number',
    autoCapitalize: 'characters',
    maxLength: 30,
    isPrivate: true,
  },
};
/**
 * The order on the page. The number of the document isn't among them because it comes after the
 * dropdown.
 */
const contacts: TypedField[] = ['firstName', 'lastName', 'email', 'phoneNumber'];

export function PassHolderFields({ holder, change }: PassHolderFieldsProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  /** Nobody is told of a mistake while still typing. */
  const [left, setLeft] = useState<Partial<Record<TypedField, boolean>>>({});

  const renderField = (field: TypedField) => {
    // The label is taken out because it is a key still to be translated; what remains fits
    // InputField as it is.
    const { label, ...look } = looks[field];
    // An empty field shows no mistake even after it is left, though it still makes the holder
    // invalid. 'Al' as a first name is reported on leaving, as a name needs three characters;
    // focusing the field again takes the message away.
    const hasProblem = left[field] && holder[field] !== '' && !isValidField(field, holder);
    return (
      <View key={field}>
        {/* Takes the place of the placeholder once there is a text. */}
        <Text aria-hidden style={[styles.label, !holder[field] && styles.unused]}>
          {t(label)}
        </Text>
        <InputField
          {...look}
          fieldName={field}
          value={holder[field]}
          placeHolderText={t(label)}
          blurOnSubmit
          onChange={(_, text) => change({ [field]: clean(field, text) })}
          onKeyFocus={() => setLeft((before) => ({ ...before, [field]: false }))}
          onKeyBlur={() => setLeft((before) => ({ ...before, [field]: true }))}
          errorMessage={hasProblem ? t('validation.invalid', { fieldName: t(label) }) : undefined}
        />
      </View>
    );
  };

  return (
    <>
      {contacts.map(renderField)}
      <Dropdown
        label={t('profile.nationality_text')}
        options={NATIONALITY}
        value={holder.nationality}
        placeholder={t('select_text')}
        onChange={(nationality) => change({ nationality })}
      />
      {renderField('NRICPassportNumber')}
    </>
  );
}

/**
 * Works on each change, before the text is stored, so the field shows the cleaned text at once.
 * '+60 12' becomes '+6012', while a name such as 'Mei Lin' keeps its blank.
 */
function clean(field: TypedField, text: string) {
  if (field === 'NRICPassportNumber') return formatIdentityNumber(text);
  return field === 'email' || field === 'phoneNumber' ? text.replace(/\s/g, '') : text;
}

/**
 * An unused label is made invisible and not removed: it keeps its height, so the fields don't jump
 * when the first letter is typed.
 */
const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    label: { ...fonts.smallRegular, color: color.mediumGrey },
    unused: { opacity: 0 },
  });
