import { startSandbox } from '../testClient';

/** A sandbox with members who speak to the wallet as the app does. */
export function startWallet() {
  const sandbox = startSandbox();
  const wallet = async (procedure: string, params: object) =>
    JSON.parse((await sandbox.adapter(`eWalletAdapterDEV/${procedure}`, params)).body);

  /** A member whose wallet session is open. */
  async function openWallet(firstName: string) {
    const { member, sessionId } = await sandbox.signIn(firstName);
    const { accessToken: token, userKey, secretKey } = (await wallet('Auth', { sessionId })).item;
    const ask = (procedure: string, params: object = {}) =>
      wallet(procedure, { sessionId, token, ...params });
    return { member, token, keys: { userkey: userKey, secretkey: secretKey }, ask };
  }

  return { ...sandbox, wallet, openWallet };
}
