/*
 * Lays out the form for a member's personal details: contacts first, then names, nationality,
 * country, state, identity number and date of birth. One form object made in the screen is handed
 * to the small field components, which read values and problems from it and report changes back to
 * it. The contacts stand apart from that object, because they are changed on a page of their own.
 * The button below the card only moves on to the reward account page; it passes no details along.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { AppConfig } from '../../../config/appConfig';
import { statesOf } from '../../../constants/states';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import type { DetailField, TextDetail } from '../../../personalDetails/details';
import { LabelledField } from '../../../personalDetails/LabelledField';
import { type DetailsForm, useDetailsForm } from '../../../personalDetails/useDetailsForm';
import { useTextField } from '../../../personalDetails/useTextField';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { COUNTRY_NAMES } from '../../../utils/member/countryNames';
import { ContactFields } from './ContactFields';

/** The margin that the fields keep themselves. */
const EDGE = 10;

/** The form on which a new member completes the personal details. */
export function UpdateProfileScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The single source for the fields below. They keep no copy of a value themselves, so what they
  // show and the problem under it come from the same place.
  const form = useDetailsForm({ afterWrongNumber: 'clear', readsBirthDate: true });
  // The country is read here at each render, so the list of states on offer follows as soon as
  // another country is chosen.
  const { details, problemOf } = form;
  return (
    <PicturePage
      header={<PageComponent.PageHeader backIcon={false} headerText={t('profile.complete_profile_header')} />}
    >
      <GlassCard>
        <Text role="heading" style={styles.title}>
          {t('profile.form_heading')}
        </Text>
        <ContactFields edge={EDGE} />
        <TextField form={form} field="firstName" label={t('profile.your_name_text')} />
        <TextField form={form} field="lastName" label={t('profile.family_name_text')} />
        <View style={styles.pair}>
          <ChoiceField
            form={form}
            field="nationality"
            label={t('profile.nationality_text')}
            options={COUNTRY_NAMES}
            onChange={form.chooseNationality}
            style={styles.half}
          />
          <ChoiceField
            form={form}
            field="country"
            label={t('country_text')}
            options={COUNTRY_NAMES}
            onChange={form.chooseCountry}
            style={styles.half}
          />
        </View>
        <ChoiceField
          form={form}
          field="state"
          label={t('profile.state_region_text')}
          options={statesOf(details.country)}
          onChange={form.chooseState}
        />
        <View style={styles.pair}>
          <TextField
            form={form}
            field="nricPassport"
            label={t('profile.nric_passport_text')}
            style={styles.half}
          />
          <LabelledField
            edge={EDGE}
            label={t('profile.date_of_birth')}
            problem={problemOf('dob')}
            style={styles.half}
          >
            <FormInput.FormDateInput
              dateIcon
              textStyle={styles.value}
              value={details.dob}
              placeholder={t('profile.dob_text')}
              onChange={form.chooseBirthDate}
            />
          </LabelledField>
        </View>
      </GlassCard>
      <Button.ActionButton
        buttonText={t('button.next_text')}
        onPress={() => goTo(HOME_STACK_NAV.rewardAccountScreen)}
      />
    </PicturePage>
  );
}

/**
 * Takes the place of the length limit: the identity number gets this input type and no maxLength
 * from here, the names get a maxLength of 100 and no input type.
 */
const NUMBER = { inputType: AppConfig.inputType.nricPassport };

/**
 * `Name` narrows the fields that a component accepts. A text field can't be given "country", nor a
 * dropdown "firstName", without an error from the type check.
 */
interface FieldProps<Name extends DetailField> {
  form: DetailsForm;
  field: Name;
  label: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Serves the names and the identity number alike. The value and its handlers come from the
 * text-field hook and are spread into the input, so a prop written after that spread, such as the
 * placeholder, wins over one of the same name from the hook.
 */
function TextField({ form, field, label, style }: FieldProps<TextDetail>) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // For "firstName" the placeholder is the hint about the identity document; for "nricPassport" it
  // is the field's own label.
  const isNumber = field === 'nricPassport';
  // Focus and blur are taken out of the rest, because the input is given them under other names,
  // focusNric and blurNric.
  const { onFocus, onBlur, ...text } = useTextField(form, field);
  return (
    <LabelledField edge={EDGE} label={label} problem={form.problemOf(field)} style={style}>
      <FormInput.FormTextInput
        textAlignment
        aria-label={label}
        {...text}
        placeholder={isNumber ? label : t('profile.as_per_nric_pp')}
        {...(isNumber ? NUMBER : { maxLength: 100 })}
        rightIcon={Images.editIcon}
        textInputStyle={[styles.value, styles.input]}
        focusNric={onFocus}
        blurNric={onBlur}
      />
    </LabelledField>
  );
}

/**
 * The handler is passed in beside the field name, because the form has a separate method for each
 * of the three choices. The two must belong together, and the types don't check that: chooseState
 * on the field "country" would compile.
 */
interface ChoiceFieldProps extends FieldProps<'nationality' | 'country' | 'state'> {
  options: readonly string[];
  onChange: (name: string) => void;
}

/**
 * The dropdown shows what the form holds under the field's name, so a value that the form changes
 * by itself appears here as well.
 */
function ChoiceField({ form, field, label, options, onChange, style }: ChoiceFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <LabelledField edge={EDGE} label={label} problem={form.problemOf(field)} style={style}>
      <FormInput.FormDropdownInput
        alwayShowDropdownIcon
        selectedItemStyle={styles.value}
        options={options}
        value={form.details[field]}
        placeholder={label}
        onChange={onChange}
      />
    </LabelledField>
  );
}

/**
 * Leaving margins aside, a row 360 wide gives each half 180. In a row 280 wide, half would be 140,
 * the minimum raises it to 150, and two of these need 300: the second wraps, and flexGrow
 * stretches both to the full 280.
 */
const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.largeBold, marginHorizontal: EDGE, marginBottom: EDGE },
    pair: { flexDirection: 'row', flexWrap: 'wrap' },
    // On a narrow phone each has a line of its own.
    half: { flexGrow: 1, flexBasis: '50%', minWidth: 150 },
    value: fonts.smallLight,
    input: { marginLeft: EDGE },
  });
