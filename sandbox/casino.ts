import { type Adapter, ok, type Procedure, refuse } from './adapter';

/** The casino admits the holders of its own cards to the e-cash account. */
const verificationService: Procedure = ({ member }) =>
  member.card?.line === 'casino'
    ? ok(undefined, { isBarred: false })
    : refuse('Your card has no eCash account.', '您的会员卡没有电子现金账户。');

export const casinoAdapter: Adapter = { name: 'cmtsAdapter', procedures: { verificationService } };
