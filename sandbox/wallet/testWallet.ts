import { credentialCrypto } from '../../src/utils/credentialCrypto';
import { members } from '../members';
import { startSandbox } from '../testClient';

/** A sandbox with members who speak to the wallet as the app does. */
export function startWallet() {
  const sandbox = startSandbox();
  const wallet = async (procedure: string, params: object) =>
    JSON.parse((await sandbox.adapter(`eWalletAdapterDEV/${procedure}`, params)).body);

  async function signIn(firstName: string) {
    const member = members.find((one) => one.firstName === firstName)!;
    const password = await credentialCrypto(member.knownPassword!);
    if (password.code !== 200) throw new Error(password.result);
    const { result } = await sandbox.call('loginV2', {
      email: member.email,
      password: password.result.encryptedHashText,
    });
    return { member, sessionId: result.sessionId };
  }

  /** A member whose wallet session is open. */
  async function openWallet(firstName: string) {
    const { member, sessionId } = await signIn(firstName);
    const { accessToken: token, userKey, secretKey } = (await wallet('Auth', { sessionId })).item;
    const ask = (procedure: string, params: object = {}) =>
      wallet(procedure, { sessionId, token, ...params });
    return { member, token, keys: { userkey: userKey, secretkey: secretKey }, ask };
  }

  return { ...sandbox, wallet, signIn, openWallet };
}
