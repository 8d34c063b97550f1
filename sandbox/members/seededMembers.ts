/*
 * Builds the accounts that the sandbox starts with, each made to show one situation such as an
 * incomplete profile or a card waiting to be linked. Every seed goes through `person`, which lays
 * the general defaults first, then a complete profile, then the seed's own differences, so the
 * last one wins. `resetMembers` takes the list, adds the password and its digest, and puts the
 * result into the shared `members` array.
 */
import { randomInt } from 'node:crypto';
import type { Card, Member, PointsChange } from './member';
import { memberDefaults } from './memberDefaults';

/**
 * Digests are left out because `resetMembers` computes them from the start password; a seed alone
 * is not yet a full `Member`.
 */
type Seed = Omit<Member, 'passwordDigests'>;

/**
 * Gives a theme-park card unless `more` says otherwise. It is spread last, so a casino card has to
 * override both `cardType` and `line`; changing one alone would leave the two at odds.
 */
const rewardsCard = (cardId: string, rank: number, tierPoints: number, more: Partial<Card> = {}): Card => ({
  cardId,
  cardType: '31A',
  line: 'themePark',
  rank,
  tierPoints,
  ...more,
});

/** One PIN for all seeded wallets and e-Cash accounts, fresh for each start. */
const paymentPin = String(randomInt(100_000, 1_000_000));

/**
 * Counts back in blocks of 24 hours from the moment of the call, so the history keeps its age
 * relative to the latest reset.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600_000);

/**
 * Oldest first, the order in which `changePoints` appends later entries. The five fixed rows add
 * up to 755 and are not meant to equal the balance: a seed with 12500 points gets the same rows.
 * Points earned today add a sixth row, so that the history agrees with `pointsEarnedToday`; with 0
 * or nothing it is left out.
 */
const firstPoints = (earnedToday = 0): PointsChange[] => [
  { at: daysAgo(66), title: 'Afternoon at the spa', points: 210 },
  { at: daysAgo(40), title: 'Hotel stay', points: 620 },
  { at: daysAgo(18), title: 'Dinner', points: 85 },
  { at: daysAgo(9), title: 'Show tickets', points: -300 },
  { at: daysAgo(3), title: 'Theme park tickets', points: 140 },
  ...(earnedToday ? [{ at: new Date(), title: 'Lunch', points: earnedToday }] : []),
];

/** A member with a complete profile and nothing else; the seeds below say what is different. */
const person = (oneId: string, firstName: string, lastName: string, more: Partial<Seed>): Seed => ({
  ...memberDefaults(),
  oneId,
  title: 'MS',
  firstName,
  lastName,
  dob: '19880417',
  nationality: 'MALAYSIA',
  country: 'MALAYSIA',
  state: 'SELANGOR',
  address: { lines: ['12 JALAN MELATI', 'TAMAN INDAH', ''], city: 'SHAH ALAM', postCode: '40100' },
  documentType: 'I',
  nricPassport: '',
  language: 'EN',
  email: `${firstName.toLowerCase()}@example.com`,
  mobile: '',
  isEmailVerified: true,
  isMobileVerified: true,
  pointsHistory: more.points ? firstPoints(more.pointsEarnedToday) : [],
  note: '',
  ...more,
});

/**
 * Each call builds new objects, so a reset drops whatever was changed on the old ones, while the
 * payment PIN is drawn once at load and survives it. Differences are merged only at the top level:
 * a seed that gives `wallet`, `cashless` or `address` must give the whole object. Wallet cash is
 * in sen, so 35000 is MYR 350.00, but `eCash` is in MYR. Ids must not begin with 0, because
 * `findMember` strips leading zeros before it compares. A `note` is only text: the stays that it
 * mentions are not made here.
 */
export const seededMembers = (): Seed[] => [
  person('4100000000000000101', 'AISHA', 'RAHMAN', {
    mobile: '+60125550101',
    nricPassport: '880417-10-5012',
    card: rewardsCard('10045821', 3, 2150),
    points: 12500,
    pointsEarnedToday: 45,
    wallet: { status: 2, cash: 35000, treats: 4000, pin: paymentPin },
    note: `Rewards card, gold tier, points and an active wallet; two stays begin today (payment PIN ${paymentPin})`,
  }),
  person('4100000000000000102', 'BEN', 'LIM', {
    title: 'MR',
    mobile: '+60125550102',
    dob: '19920903',
    nricPassport: '920903-14-6021',
    note: 'Online account only, complete profile; a stay begins today',
  }),
  person('4100000000000000103', 'CHLOE', 'TAN', {
    mobile: '+60125550103',
    dob: '',
    nationality: '',
    country: '',
    state: '',
    address: { lines: ['', '', ''], city: '', postCode: '' },
    isEmailVerified: false,
    isFirstTime: true,
    note: 'First sign-in, incomplete profile, e-mail not verified',
  }),
  person('4100000000000000104', 'DANIEL', 'WONG', {
    title: 'MR',
    mobile: '+60125550104',
    dob: '19790221',
    nricPassport: '790221-08-5533',
    card: rewardsCard('10045824', 1, 60),
    points: 800,
    mustChangePassword: true,
    hasConsented: false,
    note: 'Owes the consent to data processing and a new password',
  }),
  person('4100000000000000105', 'ELENA', 'KUMAR', {
    mobile: '+60125550105',
    dob: '19950612',
    nricPassport: '950612-07-5340',
    card: rewardsCard('10045825', 2, 480),
    points: 3200,
    isAwayAtStart: true,
    note: 'Already signed in on another phone; a stay begins today, but no room is free',
  }),
  person('4100000000000000106', 'FARID', 'OSMAN', {
    title: 'MR',
    mobile: '+60125550106',
    dob: '19700130',
    nricPassport: '700130-01-5117',
    card: rewardsCard('20031746', 2, 210, { cardType: '11B', line: 'casino' }),
    points: 5400,
    eCash: 1250,
    cashless: { float: 500, pendingVerification: 0, pendingRefund: 0, pin: paymentPin },
    gamingCredits: { vip: 0, nonVip: 80, incentive: 0 },
    wallet: { status: 2, cash: 12000, treats: 0, pin: paymentPin },
    note: `Casino member, silver tier; two stays that can be merged begin today (payment and e-Cash PIN ${paymentPin})`,
  }),
  person('4100000000000000107', 'GRACE', 'LEE', {
    mobile: '+60125550107',
    dob: '19651108',
    nricPassport: '651108-10-6604',
    card: rewardsCard('20031747', 4, 9800, { cardType: '11D', line: 'casino' }),
    points: 88000,
    pointsEarnedToday: 320,
    eCash: 25000,
    cashless: { float: 3200, pendingVerification: 2500, pendingRefund: 100, pin: paymentPin },
    gamingCredits: { vip: 1500, nonVip: 0, incentive: 200 },
    wallet: { status: 2, cash: 250000, treats: 15000, pin: paymentPin },
    note: `Casino member, platinum tier; today’s room was assigned before, but is not clean yet (payment and e-Cash PIN ${paymentPin})`,
  }),
  person('4100000000000000108', 'HANA', 'SATO', {
    mobile: '+60125550108',
    dob: '19901225',
    nationality: 'JAPAN',
    documentType: 'P',
    nricPassport: 'TR5550108',
    card: rewardsCard('10045828', 1, 90),
    points: 1500,
    wallet: { status: 2, cash: 5000, treats: 1000, pin: paymentPin },
    note: `Second card member, to transfer to; from abroad, so today’s stay costs tourism tax (payment PIN ${paymentPin})`,
  }),
  person('4100000000000000109', 'IVAN', 'CHONG', {
    title: 'MR',
    mobile: '+60125550109',
    dob: '19830715',
    nricPassport: '830715-05-5229',
    unlinkedCard: rewardsCard('10045829', 2, 350, { email: 'ivan@example.com', mobile: '+60125550199' }),
    note: 'Online account; a rewards card with another mobile number waits to be linked; today’s stay can’t be checked in online',
  }),
  person('4100000000000000110', 'JULIA', 'GOMEZ', {
    mobile: '+60125550110',
    dob: '19860228',
    nricPassport: '860228-12-5440',
    card: rewardsCard('10045830', 1, 20),
    isIdentityOpen: true,
    note: 'Card member who may change all personal details; has booked today’s stay for Hana',
  }),
  person('4100000000000000111', 'KEVIN', 'NG', {
    title: 'MR',
    mobile: '+60125550111',
    dob: '19811019',
    nricPassport: '811019-13-5227',
    unlinkedCard: rewardsCard('10045831', 1, 75, { email: 'kevin.ng@example.com' }),
    note: 'Online account; a rewards card with another e-mail address waits to be linked; checked in to today’s stay',
  }),
];
