/** @jest-environment node */
import { startWallet } from './testWallet';

const sandbox = startWallet();
const { call, wallet, signIn } = sandbox;
/**
 * Relies on the outbox listing the newest code first, so it must be read before another code is
 * sent.
 */
const lastCode = async () => (await sandbox.get('/sandbox/outbox'))[0].code as string;

beforeAll(sandbox.open);
afterAll(sandbox.close);
beforeEach(async () => void (await sandbox.control('/reset')));

it('opens a wallet session with the purses', async () => {
  const { item } = await wallet('Auth', { sessionID: (await signIn('AISHA')).sessionId });
  expect(item.balance).toContainEqual({ pointType: 'SLCC', amount: 35000 });
  // The mobile number is told without its country code, as `nationalNumber` cuts it.
  expect(item.user).toEqual({ email: 'aisha@example.com', phoneNumber: '125550101' });
  expect(await wallet('Auth', { sessionID: 'made up' })).toMatchObject({ isSessionExpired: true });
});

// The steps build on each other: `Auth` gives no token before a card is linked, the PIN can't be
// set without a token and a one-time code, and activation is refused until there is a PIN.
it('takes an online account without a card all the way to an active wallet', async () => {
  const { sessionId } = await signIn('BEN');
  const session = { sessionId };
  const { result } = await call('preActivateEwallet', session);
  expect(result).toMatchObject({ cardLinked: 0, email: 'ben@example.com' });

  const contact = { ...session, email: result.email };
  await call('requestOTP', { ...contact, actionType: '21', nricPassport: '920903-14-6021' });
  expect(await call('linkCards', { ...contact, otp: await lastCode() })).toMatchObject({ success: true });

  const { accessToken: token } = (await wallet('Auth', session)).item;
  // The destination has the country code but no plus sign, the form in which `isOwnContact`
  // compares a mobile number.
  const sent = await wallet('RequestOTP', {
    token,
    channel: 'SMS',
    destination: '60125550102',
    type: 'SET_PIN',
  });
  const verificationCode = await lastCode();
  // The code may reach the tester through the outbox only; an answer that held it would prove
  // nothing about the contact.
  expect(JSON.stringify(sent)).not.toContain(verificationCode);
  expect(await call('activateEwallet', session)).toMatchObject({ success: false });
  const pin = { ...session, token, pin: '246802' };
  // A wrong code is tried first, and the real one must still work after it.
  expect(await wallet('ProfileRegisterPaymentPin', { ...pin, verificationCode: 'none' })).toHaveProperty(
    'error',
  );
  expect(await wallet('ProfileRegisterPaymentPin', { ...pin, verificationCode })).not.toHaveProperty('error');
  expect(await call('activateEwallet', session)).toMatchObject({
    success: true,
    result: { eWalletStatus: 2 },
  });
});
