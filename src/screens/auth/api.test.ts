/*
 * Checks which fields the account calls put into a request, with `sendRequest` spied on so that
 * nothing is sent. Each test makes a call and compares the fields of the latest request with those
 * its case needs; `toEqual` also catches a field too many.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { REQUEST_OTP } from '../../services/account/oneTimePasswords';
import { CHANGE_PASSWORD } from '../../services/account/passwords';
import { CredentialCache } from '../../services/credentialCache';
import { register, requestOtpRegister } from './api';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * Takes the latest call, so a test can send several requests without clearing the spy in between.
 */
const lastFields = () => send.mock.calls.at(-1)?.[1] as Record<string, unknown>;
/**
 * At least 32 lowercase hex digits, so a plain password such as 'Secret#123' does not match.
 */
const digest = expect.stringMatching(/^[0-9a-f]{32,}$/);

// The reset removes the answer along with the recorded calls, so the successful one is set again.
beforeEach(() => void send.mockReset().mockResolvedValue({ success: true }));

it.each([
  ['19', { oneId: '4102' }],
  ['21', { nricPassport: 'P123' }],
  ['22', { nricPassport: 'P123' }],
])('asks for a code of action %s with its own proof', async (actionType, proof) => {
  // The arguments are the same for each row except the action: '19' picks the last one as proof,
  // '21' and '22' the one before it.
  await REQUEST_OTP('a@example.com', '+60123', 'phone', actionType, 'P123', '4102');
  expect(lastFields()).toEqual({ mobile: '+60123', actionType, ...proof });
});

it('describes the whole account before a card sign-up, the contact alone before another', async () => {
  await requestOtpRegister({ type: 'mobile', mobile: '+60123', password: 'Secret#123' });
  expect(lastFields()).toEqual({ mobile: '+60123', actionType: '18' });

  const contacts = { email: 'a@example.com', mobile: '+60123' };
  const card = {
    type: 'krx',
    ...contacts,
    password: 'Secret#123',
    lastName: 'ONG',
    sendTo: 'email',
  } as const;
  // Common to both card requests; the registration adds only the code.
  const described = { ...contacts, regKRX: true, lastName: 'ONG', sendTo: 'email', actionType: '18' };
  await requestOtpRegister(card);
  expect(lastFields()).toEqual({ ...described, password: digest });
  await register(card, '123456');
  expect(lastFields()).toEqual({ ...described, otp: '123456', password: digest });
});

it('changes a password with the proof that each kind of change has', async () => {
  // Lets the test tell the two sessions apart: 'force' sends the stored one although 'given' is
  // passed, and 'update' sends the given one.
  await CredentialCache.setLoggedInSessionId('stored');
  const change = (type: 'reset' | 'force' | 'update') =>
    CHANGE_PASSWORD(type, 'email', '', 'a@example.com', 'New#12345', '4102', 'Old#12345', 'given', 'proof');

  await change('reset');
  expect(lastFields()).toEqual({
    type: 'reset',
    email: 'a@example.com',
    newPassword: digest,
    pendingRequestCode: 'proof',
  });
  await change('force');
  expect(lastFields()).toEqual({ type: 'force', newPassword: digest, sessionId: 'stored' });
  await change('update');
  expect(lastFields()).toMatchObject({ currentPassword: digest, newPassword: digest, sessionId: 'given' });
});

it('sends nothing for an empty password', async () => {
  // A password of one space counts as empty.
  expect(await CHANGE_PASSWORD('reset', 'email', '', 'a@example.com', ' ')).toBeUndefined();
  expect(send).not.toHaveBeenCalled();
});
