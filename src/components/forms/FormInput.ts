import { FormDateInput } from './inputs/FormDateInput';
import { FormDropdownInput } from './inputs/FormDropdownInput';
import { FormEmailMobileInput } from './inputs/FormEmailMobileInput';
import { FormTextInput } from './inputs/FormTextInput';
import { FormTouchableTextInput } from './inputs/FormTouchableTextInput';

/** The rounded form fields. Screens control and check them. */
export const FormInput = {
  FormTextInput,
  FormEmailMobileInput,
  FormDropdownInput,
  FormTouchableTextInput,
  FormDateInput,
};
