import type { AccountProfile } from '../../../services/account/accountTypes';

type ContactKind = 'email' | 'mobile';

export type ChangeEmailMobileParams = {
  type: ContactKind;
  /** The present contact. */
  email?: string;
  mobile?: string;
  /** Identity-card or passport number. */
  ic?: string;
  /** The page that gets the member back afterwards; without it the first one of the tab. */
  screen?: string;
};

export type ContactAuthDuplicateParams = {
  types: ContactKind;
  result?: AccountProfile;
};

declare module '../../../navigation/params' {
  interface RouteParams {
    'change-email-mobile-screen': ChangeEmailMobileParams;
    'contact-auth-duplicate-screen': ContactAuthDuplicateParams;
  }
}
