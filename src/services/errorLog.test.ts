/*
 * Runs the error log against a replaced fetch and the real plain storage. A report goes from
 * logError to the server, or into storage when the sending fails, and from there out again at the
 * next start. The id that the server gives is stored until a sign-in links it to a member.
 */
import { getItem, removeAllOfApp, setItem } from '../platform/storage/plainStorage';
import { ErrorLogService } from './errorLog';

const server = jest.fn();
const offline = () => server.mockRejectedValue(new TypeError('Network request failed'));
/**
 * Builds a new Response for each call, because a body can be read only once.
 */
const accept = (body: string) => server.mockImplementation(async () => new Response(body));
/**
 * logError and sendErrorLogIfAny return without waiting for the sending, so its outcome in storage
 * needs a moment.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 10));
const sent = () => server.mock.calls.map(([, { method, body }]) => [method, JSON.parse(body)]);

beforeEach(async () => {
  server.mockReset();
  global.fetch = server;
  await removeAllOfApp();
});

it('keeps a report that cannot be sent and sends it at the next start', async () => {
  offline();
  await ErrorLogService.logError('first');
  await ErrorLogService.logError('no internet connection');
  await settled();
  expect(await getItem('misc.errorDetails')).toContain('no internet connection');

  server.mockReset();
  accept('"e-1"');
  await ErrorLogService.sendErrorLogIfAny();
  await settled();
  // Both failed reports go to the same storage key, so the second has replaced 'first' and one
  // request is left to send.
  expect(sent()).toEqual([['POST', expect.objectContaining({ errorMessage: 'no internet connection' })]]);
  expect(await getItem('misc.errorDetails')).toBeNull();
  expect(await getItem('misc.errorId')).toBe('e-1');
});

it('keeps a report that the server refuses', async () => {
  server.mockResolvedValue(new Response('', { status: 500 }));
  await ErrorLogService.logError('broken');
  await settled();
  expect(await getItem('misc.errorDetails')).toContain('broken');
  expect(await getItem('misc.errorId')).toBeNull();
});

it('tells once whose phone has failed, after a sign-in', async () => {
  await setItem('misc.errorId', 'e-1');
  offline();
  await ErrorLogService.updateErrorLogWithOneId('one');
  expect(await getItem('misc.errorId')).toBe('e-1');

  server.mockReset();
  accept('{}');
  // This call succeeds and removes the id, so the next one finds none and sends nothing.
  await ErrorLogService.updateErrorLogWithOneId('one');
  await ErrorLogService.updateErrorLogWithOneId('one');
  expect(sent()).toEqual([['PUT', { errorId: 'e-1', oneId: 'one' }]]);
});
