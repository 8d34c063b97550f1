import { accountAdapter } from '../services/account/accountAdapter';
import type { AccountProfile } from '../services/account/accountTypes';
import type { Details } from './details';

/** All details at once, and nothing else of the form: the e-mail address is changed by a code of its own. */
export const UPDATE_PROFILE = (form: Details & { oneId: string; mobile: string }) =>
  accountAdapter.sendRequest<AccountProfile>('updateProfile', form);
