import type { Adapter } from '../adapter';
import { detailProcedures } from './details';
import { cardProcedures } from './linkedCards';
import { oneTimePasswordProcedures } from './oneTimePasswords';
import { passwordProcedures } from './passwords';
import { registrationProcedures } from './registration';
import { signInProcedures } from './signIn';

/** The member and account service. */
export const orgAdapter: Adapter = {
  name: 'orgAdapter',
  open: {
    ...signInProcedures.open,
    ...oneTimePasswordProcedures.open,
    ...registrationProcedures.open,
    ...passwordProcedures.open,
  },
  procedures: {
    ...signInProcedures.procedures,
    ...oneTimePasswordProcedures.procedures,
    ...detailProcedures.procedures,
    ...cardProcedures.procedures,
  },
};
