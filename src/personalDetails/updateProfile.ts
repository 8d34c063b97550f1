import { accountAdapter } from '../services/account/accountAdapter';
import type { AccountProfile, AccountResponse } from '../services/account/accountTypes';

type ProfileForm = {
  oneId: string;
  mobile: string;
  firstName: string;
  lastName: string;
  DOB: string;
  nricPassport: string;
  nationality: string;
  country: string;
  stateRegion: string;
};

/** The e-mail address is changed by a code of its own, never by the form. */
export const UPDATE_PROFILE = (form: ProfileForm): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('updateProfile', {
    oneId: form.oneId,
    mobile: form.mobile,
    firstName: form.firstName,
    lastName: form.lastName,
    dob: form.DOB,
    nricPassport: form.nricPassport,
    nationality: form.nationality,
    country: form.country,
    state: form.stateRegion,
  });
