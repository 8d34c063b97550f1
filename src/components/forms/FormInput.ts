import { FormDateInput } from './formInput/FormDateInput';
import { FormDropdownInput } from './formInput/FormDropdownInput';
import { FormEmailMobileInput } from './formInput/FormEmailMobileInput';
import { FormTextInput } from './formInput/FormTextInput';
import { FormTouchableTextInput } from './formInput/FormTouchableTextInput';

/** The rounded form fields. Screens control and check them. */
export const FormInput = {
  FormTextInput,
  FormEmailMobileInput,
  FormDropdownInput,
  FormTouchableTextInput,
  FormDateInput,
};
