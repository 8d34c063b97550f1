/** What a new account is asked for with. The password is in clear here and never leaves the phone so. */
export type SignUpRequest = {
  type: 'mobile' | 'email' | 'krx';
  password: string;
  email?: string;
  /** With its dial code. */
  mobile?: string;
} & Partial<CardHolder>;

/** What a rewards card needs besides. */
type CardHolder = {
  firstName: string;
  lastName: string;
  nationality: string;
  country: string;
  state: string;
  nricPassport: string;
  /** "YYYYMMDD". */
  dob: string;
  /** Where the code goes. */
  sendTo: 'email' | 'mobile';
};
