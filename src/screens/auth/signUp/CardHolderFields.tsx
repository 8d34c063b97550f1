/*
 * Draws the personal details of the sign-up form. It keeps no state: the values come from form,
 * and each edit goes back as a patch through change(). Some edits set just their own field, while
 * the country and the document number pass through chooseCountry() and enterDocument(), which
 * decide what the patch holds. The list of states is derived from the chosen country on each
 * render.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { FormInput } from '../../../components/forms/FormInput';
import { AppConfig } from '../../../config/appConfig';
import { SIGNUP_COUNTRIES } from '../../../constants/signUpCountries';
import { statesOf } from '../../../constants/states';
import { getFilteredName } from '../../../utils/member/memberNames';
import { chooseCountry, contactModeOf, enterDocument, type SignUpForm } from './signUpForm';

interface CardHolderFieldsProps {
  form: SignUpForm;
  /**
   * Takes a Partial so that one edit can set several fields together.
   */
  change: (fields: Partial<SignUpForm>) => void;
}

const NAMES = { firstName: 'input.firstName', lastName: 'input.lastName' } as const;

export function CardHolderFields({ form, change }: CardHolderFieldsProps) {
  const { t } = useTranslation();
  // Both inputs are built first and placed by order afterwards; their keys let React move them
  // when the order flips instead of mounting them anew. Spaces are removed from both contacts: '12
  // 345 6789' is held as '123456789', with the country code in its own field.
  const contacts = {
    mobile: (
      <FormInput.FormEmailMobileInput
        key="mobile"
        inputMode="mobile"
        value={form.mobile}
        countryCode={form.countryCode}
        placeholder={t('input.phoneNumber')}
        maxLength={AppConfig.inputRules.phoneNumberMaxLength}
        onChangeCountryCode={(countryCode) => change({ countryCode })}
        onChangeText={(text) => change({ mobile: text.replace(/\s/g, '') })}
      />
    ),
    email: (
      <FormInput.FormEmailMobileInput
        key="email"
        inputMode="email"
        value={form.email}
        placeholder={t('input.emailAddress')}
        onChangeText={(text) => change({ email: text.replace(/\s/g, '') })}
      />
    ),
  };
  // The contact that the member has begun to type on the other form comes first.
  const order =
    contactModeOf(form) === 'mobile' ? (['mobile', 'email'] as const) : (['email', 'mobile'] as const);

  // Names are filtered as they are typed, and the blurNric callback puts the held name in upper
  // case, so 'Tan' becomes 'TAN'. The birth date is held as text without separators: 5 March 1990
  // becomes '19900305'.
  return (
    <>
      {order.map((contact) => contacts[contact])}
      {(['firstName', 'lastName'] as const).map((name) => (
        <FormInput.FormTextInput
          key={name}
          value={form[name]}
          placeholder={t(NAMES[name])}
          maxLength={100}
          onChangeText={(text) => change({ [name]: getFilteredName(text) })}
          blurNric={() => change({ [name]: form[name].toUpperCase() })}
        />
      ))}
      <FormInput.FormDropdownInput
        options={SIGNUP_COUNTRIES}
        value={form.nationality}
        placeholder={t('profile.nationality_text')}
        onChange={(nationality) => change({ nationality })}
      />
      <FormInput.FormDropdownInput
        options={SIGNUP_COUNTRIES}
        value={form.country}
        placeholder={t('country_text')}
        onChange={(country) => change(chooseCountry(country))}
      />
      <FormInput.FormDropdownInput
        options={statesOf(form.country)}
        value={form.stateRegion}
        placeholder={t('input.stateRegion_text')}
        onChange={(stateRegion) => change({ stateRegion })}
      />
      <FormInput.FormTextInput
        value={form.nricPassport}
        placeholder={t('input.nricPassport_text')}
        inputType={AppConfig.inputType.nricPassport}
        autoCapitalize="characters"
        onChangeText={(text) => change(enterDocument(text))}
      />
      <FormInput.FormDateInput
        value={form.dob}
        placeholder={t('profile.dob_text')}
        onChange={(date) => change({ dob: dayjs(date).format('YYYYMMDD') })}
      />
    </>
  );
}
