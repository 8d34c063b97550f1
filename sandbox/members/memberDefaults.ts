import { inboxMessages } from '../content/inboxMessages';

/** What every new account begins with. */
export const memberDefaults = () => ({
  mustChangePassword: false,
  hasConsented: true,
  isFirstTime: false,
  points: 0,
  pointsHistory: [],
  pointsEarnedToday: 0,
  eCash: 0,
  cashless: { float: 0, pendingVerification: 0, pendingRefund: 0 },
  gamingCredits: { vip: 0, nonVip: 0, incentive: 0 },
  wallet: { status: 0 as const, cash: 0, treats: 0 },
  waitingMessageIds: inboxMessages.map(({ id }) => id),
});
