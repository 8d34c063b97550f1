/** @jest-environment node */
import { memberIdOf } from '../members/members';
import { startSandbox } from '../testClient';
import { memberOfCode } from './memberCodes';

const sandbox = startSandbox();

beforeAll(sandbox.open);
afterAll(sandbox.close);

/**
 * Goes through the sandbox's adapter as the app does, so the session is checked as well as the
 * procedure.
 */
const ask = async (procedure: string, params: object) =>
  JSON.parse((await sandbox.adapter(`v1_5teskadapter/${procedure}`, params)).body);

it('gives and cancels a member’s code for that member only', async () => {
  const aisha = await sandbox.signIn('AISHA');
  const hana = await sandbox.signIn('HANA');
  const memberId = memberIdOf(aisha.member);

  // Without a session the request doesn't get as far as the member id; with another member's
  // session it does, and fails there.
  expect(await ask('nodeGetCustomerQr', { memberId })).toMatchObject({ isSessionExpired: true });
  expect(await ask('nodeGetCustomerQr', { memberId, sessionId: hana.sessionId })).toMatchObject({
    success: false,
  });
  const { QRClkInCode: qrCode } = await ask('nodeGetCustomerQr', { memberId, sessionId: aisha.sessionId });
  // The answer is ignored on purpose: what counts is that the code still leads to its owner
  // afterwards.
  await ask('nodeCancelCustomerQrCode', { qrCode, sessionId: hana.sessionId });
  expect(memberOfCode(qrCode)).toBe(aisha.member);
  await ask('nodeCancelCustomerQrCode', { qrCode, sessionId: aisha.sessionId });
  expect(memberOfCode(qrCode)).toBeUndefined();
});
