import { accountAdapter } from '../services/account/accountAdapter';
import type { AccountProfile, AccountResponse } from '../services/account/accountTypes';
import { type Details, detailsOf } from './details';

type ProfileForm = Omit<Details, 'dob' | 'state'> & {
  oneId: string;
  mobile: string;
  DOB: string;
  stateRegion: string;
};

/** Sends all details, and nothing else of the form: the e-mail address is changed by a code of its own. */
export const UPDATE_PROFILE = ({
  oneId,
  mobile,
  DOB: dob,
  stateRegion: state,
  ...others
}: ProfileForm): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('updateProfile', {
    oneId,
    mobile,
    ...detailsOf({ ...others, dob, state }),
  });
