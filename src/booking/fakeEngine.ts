/** An answer of the booking engine, or a connection that breaks. */
export type Reply = Record<string, unknown> | Error;

/**
 * Stands in for the back end in tests of whole bookings. A procedure without a reply of its own succeeds.
 *
 *     jest.mock('../api/platformClient', () => jest.requireActual('../booking/fakeEngine'));
 */
export const engine = {
  replies: {} as Record<string, Reply>,
  sent: [] as { procedure: string; record: Record<string, string> }[],
  recordOf: (procedure: string) => engine.sent.find((call) => call.procedure === procedure)?.record,
  reset: (replies: Record<string, Reply>) => {
    engine.sent = [];
    engine.replies = replies;
  },
};

export async function sendResourceRequest({ path, params }: { path: string; params: string }) {
  const procedure = path.split('/').at(-1) ?? '';
  engine.sent.push({ procedure, record: JSON.parse(params)[0] });
  const reply = engine.replies[procedure];
  if (reply instanceof Error) throw reply;
  return { isSuccessful: true, success: true, ...reply };
}
