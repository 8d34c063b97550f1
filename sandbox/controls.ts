import { resolve } from 'node:path';
import { json, Router } from 'express';
import { addMemberLike } from './accounts/extraMembers';
import { adapters, routes } from './adapters';
import { expireCarts } from './engine/cart/carts';
import { listFeatures } from './featureFlags';
import { type Member, memberIdOf, members, resetMembers } from './members/members';
import { outbox, resetCodes } from './oneTimeCodes';
import { calls } from './platform';
import { reports } from './services';
import { endSessions, resetSessions } from './sessions';
import { resetSwitches, setSwitches, switches, wordsForSwitches } from './switches';

const describe = (member: Member) => ({
  name: `${member.firstName} ${member.lastName}`,
  mobile: member.mobile,
  email: member.email,
  memberId: memberIdOf(member),
  password: member.knownPassword ?? '',
  note: member.note,
});

const readSwitches = () => ({
  ...switches,
  flags: listFeatures(),
  revokeSessions: false,
  expireCarts: false,
});

/** What a tester or a test may look at and change. */
export const controls = Router();
controls.use(json());
controls.get('/', (_request, response) => void response.sendFile(resolve(__dirname, 'controlPage.html')));
controls.get('/members', (_request, response) => void response.json(members.map(describe)));
/** Takes the first name of a seeded member, and answers with a new one of the same kind. */
controls.post('/members', (request, response) => {
  const { like = '', ...changes } = request.body ?? {};
  const member = addMemberLike(String(like), changes);
  if (!member) return void response.status(400).json({ error: 'No seeded member has this first name' });
  response.json(describe(member));
});
controls.get('/outbox', (_request, response) => void response.json(outbox));
controls.get('/calls', (_request, response) => void response.json(calls));
controls.get('/switches', (_request, response) => void response.json(readSwitches()));
controls.get('/switches/words', (_request, response) => void response.json(wordsForSwitches()));

/** Takes any of the switches; `revokeSessions` and `expireCarts` act at once and are off again afterwards. */
controls.post('/switches', (request, response) => {
  const { revokeSessions, expireCarts: shouldExpireCarts, ...changes } = request.body ?? {};
  const error = setSwitches(changes);
  if (error) return void response.status(400).json({ error });
  if (revokeSessions) endSessions('revoked');
  if (shouldExpireCarts) expireCarts();
  response.json(readSwitches());
});

controls.post('/reset', (_request, response) => {
  resetSandbox();
  response.json({ success: true });
});

/** Back to the state of the start. Access tokens stay good, so that an open app can go on. */
function resetSandbox() {
  resetSwitches();
  resetMembers();
  resetSessions();
  resetCodes();
  calls.length = 0;
  reports.length = 0;
  for (const { reset } of [...adapters, ...routes]) reset?.();
}
