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
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { COUNTRY_NAMES } from '../../../utils/countryNames';
import { getMaskedNRIC } from '../../../utils/masking';
import { LabelledField } from '../details/LabelledField';
import { SELECTS_ALL, selectUnmasked } from '../details/unmasking';
import { type DetailsForm, useDetailsForm } from '../details/useDetailsForm';
import { ContactFields } from './ContactFields';

/** The margin that the fields keep themselves. */
const EDGE = 10;

/** The form on which a new member completes the personal details. */
export function UpdateProfileScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const form = useDetailsForm({ afterWrongNumber: 'clear', readsBirthDate: true });
  const { details, problemOf } = form;
  return (
    <PicturePage
      header={<PageComponent.PageHeader backIcon={false} headerText={t('profile.complete_profile_header')} />}
    >
      <GlassCard>
        <Text role="heading" style={styles.title}>
          {t('tabBar.profile')}
        </Text>
        <ContactFields edge={EDGE} />
        <TextField form={form} field="firstName" label={t('profile.your_name_text')} />
        <TextField form={form} field="lastName" label={t('profile.family_name_text')} />
        <View style={styles.pair}>
          <LabelledField
            edge={EDGE}
            label={t('profile.nationality_text')}
            problem={problemOf('nationality')}
            style={styles.half}
          >
            <FormInput.FormDropdownInput
              alwayShowDropdownIcon
              selectedItemStyle={styles.value}
              options={COUNTRY_NAMES}
              value={details.nationality}
              placeholder={t('profile.nationality_text')}
              onChange={form.chooseNationality}
            />
          </LabelledField>
          <LabelledField
            edge={EDGE}
            label={t('country_text')}
            problem={problemOf('country')}
            style={styles.half}
          >
            <FormInput.FormDropdownInput
              alwayShowDropdownIcon
              selectedItemStyle={styles.value}
              options={COUNTRY_NAMES}
              value={details.country}
              placeholder={t('country_text')}
              onChange={form.chooseCountry}
            />
          </LabelledField>
        </View>
        <LabelledField edge={EDGE} label={t('profile.state_region_text')} problem={problemOf('state')}>
          <FormInput.FormDropdownInput
            alwayShowDropdownIcon
            selectedItemStyle={styles.value}
            options={statesOf(details.country)}
            value={details.state}
            placeholder={t('profile.state_region_text')}
            onChange={form.chooseState}
          />
        </LabelledField>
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

const NUMBER = { inputType: AppConfig.inputType.nricPassport, ...SELECTS_ALL };

interface TextFieldProps {
  form: DetailsForm;
  field: 'firstName' | 'lastName' | 'nricPassport';
  label: string;
  style?: StyleProp<ViewStyle>;
}

function TextField({ form, field, label, style }: TextFieldProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isNumber = field === 'nricPassport';
  const text = form.details[field];
  return (
    <LabelledField edge={EDGE} label={label} problem={form.problemOf(field)} style={style}>
      <FormInput.FormTextInput
        textAlignment
        aria-label={label}
        value={isNumber && text && form.focused !== field ? getMaskedNRIC(text) : text}
        placeholder={isNumber ? label : t('profile.as_per_nric_pp')}
        {...(isNumber ? NUMBER : { maxLength: 100 })}
        rightIcon={Images.editIcon}
        textInputStyle={[styles.value, styles.input]}
        focusNric={(event) => {
          form.focus(field);
          if (isNumber) selectUnmasked(event);
        }}
        onChangeText={(typed) => form.type(field, typed)}
        blurNric={() => form.leave(field)}
      />
    </LabelledField>
  );
}

const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.largeBold, marginHorizontal: EDGE, marginBottom: EDGE },
    pair: { flexDirection: 'row', flexWrap: 'wrap' },
    // On a narrow phone each has a line of its own.
    half: { flexGrow: 1, flexBasis: '50%', minWidth: 150 },
    value: fonts.smallLight,
    input: { marginLeft: EDGE },
  });
