/*
 * Draws the member's details as a column of fields over one form object, which holds the values,
 * the problems and the rule on what may be edited. Names and the identity number go through
 * TextField, which gets its input props from a hook bound to the form. Dropdowns and the date
 * picker hand each choice to the form's own functions. The only state kept here is whether the
 * date picker is open. The states on offer follow from the country that the form holds at the
 * time.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Platform, Pressable, TextInput, View } from 'react-native';
import { DatePicker } from '../components/dialogs/DatePicker';
import { DateInputProfile } from '../components/forms/DateInputProfile';
import { Dropdown } from '../components/forms/selects/Dropdown';
import { unlearntText } from '../components/forms/unlearntText';
import { Spinner } from '../components/layout/Spinner';
import { statesOf } from '../constants/states';
import { useAppSelector } from '../store/hooks';
import { Images } from '../theme/images';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import { componentObjID } from '../utils/automationId';
import { birthDateBounds, openingDate } from '../utils/dates/birthDates';
import { readDate } from '../utils/dates/readDate';
import { isTrue } from '../utils/isTrue';
import { COUNTRY_NAMES } from '../utils/member/countryNames';
import { createBoxStyles } from './boxStyles';
import type { TextDetail } from './details';
import { LabelledField } from './LabelledField';
import type { DetailsForm } from './useDetailsForm';
import { useTextField } from './useTextField';

interface DetailFieldsProps {
  form: DetailsForm;
  /** A pencil in each text that can be changed, and a spinner while it is being saved. */
  hasPencils?: boolean;
  /** Stands under the label of the last name. */
  lastNameNote?: string;
}

/** The details, saved one by one. Those that the member may not change are grey. */
export function DetailFields({ form, hasPencils, lastNameNote }: DetailFieldsProps) {
  const { t } = useTranslation();
  // Both functions are called without `form` in front of them here, so they must not rely on
  // `this`.
  const { details, problemOf, isEditable } = form;
  // A member with a linked card gets no name fields at all, rather than grey ones. A profile that
  // is not there yet counts as having no card if `isTrue` rejects undefined.
  const hasCard = useAppSelector(({ user }) => isTrue(user.profile?.linkedKRX));
  return (
    <>
      {!hasCard && (
        <>
          <TextField {...{ form, hasPencils }} field="firstName" label={t('profile.your_name_text')} />
          <TextField
            {...{ form, hasPencils }}
            field="lastName"
            label={t('profile.family_name_text')}
            note={lastNameNote}
          />
        </>
      )}
      <LabelledField label={t('profile.nationality_text')} problem={problemOf('nationality')}>
        <Dropdown
          options={COUNTRY_NAMES}
          value={details.nationality}
          placeholder={t('profile.nationality_text')}
          disabled={!isEditable('nationality')}
          onChange={form.chooseNationality}
        />
      </LabelledField>
      <LabelledField label={t('country_text')} problem={problemOf('country')}>
        <Dropdown
          options={COUNTRY_NAMES}
          value={details.country}
          placeholder={t('country_text')}
          disabled={!isEditable('country')}
          onChange={form.chooseCountry}
        />
      </LabelledField>
      <LabelledField label={t('profile.state_region_text')} problem={problemOf('state')}>
        <Dropdown
          options={statesOf(details.country)}
          value={details.state}
          placeholder={t('profile.state_region_text')}
          disabled={!isEditable('state')}
          onChange={form.chooseState}
        />
      </LabelledField>
      <TextField {...{ form, hasPencils }} field="nricPassport" label={t('profile.nric_passport_text')} />
      <BirthDate form={form} />
    </>
  );
}

interface TextFieldProps extends Pick<DetailFieldsProps, 'form' | 'hasPencils'> {
  field: TextDetail;
  label: string;
  /**
   * Follows the label on a line of its own within the same text. The input's spoken label leaves
   * it out.
   */
  note?: string;
}

/**
 * The props from the hook are spread into the input, `ref` among them, so that the pencil can
 * focus the same input. What stands after that spread, such as `editable` and `maxLength`, wins
 * over a prop of the same name from the hook.
 */
function TextField({ form, field, label, note, hasPencils }: TextFieldProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createBoxStyles);
  // Tells the identity number from the two names. It takes 20 characters instead of 100, has its
  // own label as the placeholder and carries an automation id.
  const isNumber = field === 'nricPassport';
  const isOpen = form.isEditable(field);
  const input = useTextField(form, field);
  return (
    <LabelledField label={note ? `${label}\n${note}` : label} problem={form.problemOf(field)}>
      <View style={[styles.box, !isOpen && styles.locked]}>
        <TextInput
          accessibilityLabel={label}
          {...(isNumber && componentObjID(['ProfileCard', 'Input', 'NRIC']))}
          accessible
          {...input}
          placeholder={isNumber ? label : t('profile.as_per_nric_pp')}
          editable={isOpen}
          maxLength={isNumber ? 20 : 100}
          {...(isNumber && NUMBER_KEYBOARD)}
          style={[styles.text, styles.input, isNumber && { textTransform: 'uppercase' }]}
        />
        {hasPencils && isOpen && (
          <Pencil isSaving={form.isSaving(field)} onPress={() => input.ref.current?.focus()} />
        )}
      </View>
    </LabelledField>
  );
}

/**
 * Drawn only in a field that is open to change. While that field is being saved the spinner takes
 * the pencil's place, so there is nothing to press until it is done.
 */
function Pencil({ isSaving, onPress }: { isSaving: boolean; onPress: () => void }) {
  const styles = useThemeAwareObject(createBoxStyles);
  if (isSaving) return <Spinner size="small" />;
  // The field beside it says all that there is to hear.
  return (
    <Pressable aria-hidden focusable={false} onPress={onPress}>
      <Image source={Images.editIcon} resizeMode="contain" style={styles.icon} />
    </Pressable>
  );
}

/**
 * Spread last but for the style, so it overrides the hook's props. The capitals come from the
 * style alone, which changes how the text is drawn and not what the input reports: a typed "a12"
 * looks like "A12".
 */
const NUMBER_KEYBOARD = { autoCapitalize: 'none', ...unlearntText } as const;

/** The date line has margins of its own, which differ between the systems. The box is no higher for them. */
const DATE_LINE = {
  flex: 1,
  ...(Platform.OS === 'ios' ? { marginVertical: -5.5 } : { marginBottom: -6 }),
} as const;

/**
 * The line shows the form's date and opens the picker when pressed. The form changes only on
 * confirming; cancelling closes the picker and leaves the date as it was.
 */
function BirthDate({ form }: { form: DetailsForm }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createBoxStyles);
  const [isPicking, setIsPicking] = useState(false);
  // The same bounds limit the picker and go into working out the date it opens on. The form's date
  // is read as year, month, day: "19900131" is 31 January 1990.
  const bounds = birthDateBounds();
  const isOpen = form.isEditable('dob');
  return (
    <LabelledField label={t('profile.date_of_birth')} problem={form.problemOf('dob')}>
      <View style={[styles.box, { paddingHorizontal: 2 }, !isOpen && styles.locked]}>
        <View style={DATE_LINE}>
          <DateInputProfile
            dateText={form.details.dob}
            dateFormat="DD/MM/YYYY"
            disabled={!isOpen}
            onPress={() => setIsPicking(true)}
          />
        </View>
      </View>
      <DatePicker
        {...bounds}
        isOpen={isPicking}
        date={openingDate(readDate(form.details.dob, 'YYYYMMDD'), bounds)}
        onConfirm={(date) => {
          // The picker is controlled by this flag, so confirming has to lower it as well as pass
          // the date on.
          setIsPicking(false);
          form.chooseBirthDate(date);
        }}
        onCancel={() => setIsPicking(false)}
      />
    </LabelledField>
  );
}
