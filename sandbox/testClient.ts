import { createServer, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { credentialCrypto } from '../src/utils/credentials/credentialCrypto';
import { app } from './app';
import { members } from './members/members';

type Answer = Record<string, unknown> & { result: Record<string, string> };

/** Runs the sandbox on a free port and speaks to it as the app does. */
export function startSandbox() {
  let server: Server;
  let token = '';

  /** Plain HTTP: the unit tests' global `fetch` is a phone's. */
  const send = (method: string, path: string, type = '', body = '', access = token) =>
    new Promise<{ status?: number; body: string }>((resolve, reject) => {
      const { port } = server.address() as AddressInfo;
      const headers = { 'Content-Type': type, Authorization: `Bearer ${access}` };
      // A connection of its own for each request: one that is kept may have been closed by the server meanwhile.
      request({ host: '127.0.0.1', port, method, path, headers, agent: false }, async (response) =>
        resolve({ status: response.statusCode, body: await text(response) }),
      )
        .on('error', reject)
        .end(body);
    });
  const post = (path: string, fields: Record<string, string>, access?: string) =>
    send('POST', path, 'application/x-www-form-urlencoded', String(new URLSearchParams(fields)), access);
  const adapter = (path: string, params: object, access?: string) =>
    post(`/adapters/${path}`, { params: JSON.stringify([params]) }, access);
  const call = async (procedure: string, params: object): Promise<Answer> =>
    JSON.parse((await adapter(`orgAdapter/${procedure}`, params)).body);

  return {
    open: async () => {
      server = createServer(app);
      await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
      token = JSON.parse((await post('/token', { scope: 'RegisteredClient' })).body).access_token;
    },
    close: () => new Promise((resolve) => server.close(resolve)),
    page: (path: string) => send('GET', path),
    get: async (path: string) => JSON.parse((await send('GET', path)).body),
    control: (path: string, body: object = {}) =>
      send('POST', `/sandbox${path}`, 'application/json', JSON.stringify(body)),
    post,
    adapter,
    call,
    /** Takes the first name of a seeded member, or any member's e-mail address. */
    signIn: async (who: string) => {
      const member = members.find(({ firstName, email }) => who === firstName || who === email)!;
      const password = await credentialCrypto(member.knownPassword!);
      if (password.code !== 200) throw new Error(password.result);
      const { encryptedHashText } = password.result;
      const { result } = await call('loginV2', { email: member.email, password: encryptedHashText });
      return { member, sessionId: result.sessionId };
    },
  };
}
