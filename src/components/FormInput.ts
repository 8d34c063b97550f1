import { FormDateInput } from './form/FormDateInput';
import { FormDropdownInput } from './form/FormDropdownInput';
import { FormEmailMobileInput } from './form/FormEmailMobileInput';
import { FormTextInput } from './form/FormTextInput';
import { FormTouchableTextInput } from './form/FormTouchableTextInput';

/** The rounded form fields. Screens control and check them. */
export const FormInput = {
  FormTextInput,
  FormEmailMobileInput,
  FormDropdownInput,
  FormTouchableTextInput,
  FormDateInput,
};
