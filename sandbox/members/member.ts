/** A rewards card in the member system. */
export type Card = {
  cardId: string;
  /** "EO" marks an online membership, any other code a rewards card. */
  cardType: string;
  /** The casino line has four tiers, the theme-park line three. */
  line: 'casino' | 'themePark';
  /** 1 is the lowest tier. */
  rank: number;
  tierPoints: number;
  /** Contacts that the member system holds for the card; they may differ from the account's. */
  email?: string;
  mobile?: string;
};

export type Wallet = {
  /** 0: not activated, 2: active. */
  status: 0 | 2;
  /** Balances in minor units (sen). */
  cash: number;
  treats: number;
  /** Payment PIN; absent until the member has set one. */
  pin?: string;
};

/** The casino's cashless account beside the e-Cash; amounts in MYR. */
export type Cashless = {
  /** Paid in, and not yet turned into e-Cash. */
  float: number;
  /** Paid in, but not yet checked by the casino. */
  pendingVerification: number;
  pendingRefund: number;
  /** The e-Cash PIN; members get it at the casino. */
  pin?: string;
};

/** `points` is negative for points that were spent. */
export type PointsChange = { at: Date; title: string; points: number };

export type Member = {
  /** The account id, 19 digits. */
  oneId: string;
  title: string;
  firstName: string;
  lastName: string;
  /** "YYYYMMDD", or "" when the member hasn't told. */
  dob: string;
  /** Country names in capitals. */
  nationality: string;
  country: string;
  state: string;
  address: { lines: string[]; city: string; postCode: string };
  /** Identity card ("I") or passport ("P"). */
  documentType: 'I' | 'P';
  nricPassport: string;
  language: 'EN' | 'CH';

  email: string;
  /** With "+" and the country code. */
  mobile: string;
  isEmailVerified: boolean;
  isMobileVerified: boolean;

  /** Keyed digests of the passwords, the present one first; the last three can't be chosen again. */
  passwordDigests: string[];
  /** The password in clear as long as the sandbox knows it: the app only ever sends digests. */
  knownPassword?: string;
  mustChangePassword: boolean;
  hasConsented: boolean;
  isFirstTime: boolean;

  /** The linked rewards card. */
  card?: Card;
  /** A card holder whose personal details may be changed in the app. */
  isIdentityOpen?: boolean;
  /** A card that the member system knows under this identity number, not linked yet. */
  unlinkedCard?: Card;

  /** Rewards points: any module may spend or add them, best with `changePoints`. */
  points: number;
  pointsHistory: PointsChange[];
  pointsEarnedToday: number;
  /** Casino balances in MYR. */
  eCash: number;
  cashless: Cashless;
  gamingCredits: { vip: number; nonVip: number; incentive: number };
  wallet: Wallet;

  /** Ids of inbox messages that wait for the member. */
  waitingMessageIds: string[];
  /** Has a session on another phone when the sandbox starts. */
  isAwayAtStart?: boolean;
  /** For the tester: what this member is there to show. */
  note: string;
};
