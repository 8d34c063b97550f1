import { generateMID } from '../../src/utils/engine/memberSignature';
import { listOf } from '../../src/utils/requests/plainValues';
import { startSandbox } from '../testClient';
import { addDays, type Day, today } from './days';
import type { RatePlan } from './hotels/ratePlans';

type Row = Record<string, string[]>;
type Answer = { success: boolean; isSuccessful: boolean; msg?: string; result: Row[] };

/** The first elements of a member over all rows. */
export const column = (rows: Row[], member: string) => rows.map((row) => row[member]?.[0]);

/** Days from today as requests write them. */
export const inDays = (count: number) => slashed(addDays(today(), count));
export const slashed = (day: Day) => day.split('-').reverse().join('/');

/** A sandbox with guests who speak to the booking engine as the app does. */
export function startEngine() {
  const sandbox = startSandbox();

  async function signIn(firstName: string) {
    const { member, sessionId } = await sandbox.signIn(firstName);
    const [memberid, mid] = await generateMID(member.card?.cardId ?? member.oneId, member.nricPassport);
    const session = `Mob${memberid}.1`;
    const ask = async (procedure: string, params: object = {}, adapter = 'v1_4NuvariAdapter') =>
      JSON.parse(
        (
          await sandbox.adapter(`${adapter}/${procedure}`, {
            sessionId,
            device_id: session,
            SessionID: session,
            ...params,
          })
        ).body,
      ) as Answer;

    /** For lists of which a single row stands by itself. */
    const rowsOf = async (procedure: string, params: object) =>
      listOf<Row>((await ask(procedure, params)).result);

    /** The price answer names the nights of the hotel's other rooms too. */
    const nightsOf = async ({ ppid, room }: RatePlan, stay: object) =>
      (await rowsOf('GetHotelPriceDetail', { ...stay, ppid })).filter(
        (night) => night['a:ppdProductID'][0] === room.id,
      );
    /** Rate ids of a stay, one for each night. */
    const ratesOf = async (plan: RatePlan, stay: object) =>
      column(await nightsOf(plan, stay), 'a:RainmakerRateID').join(',');
    const addRoom = async (plan: RatePlan, stay: object, more = {}) =>
      ask('NUVInsertMultProductValidTempCart', {
        ...stay,
        type: 'H',
        rainmakerid: await ratesOf(plan, stay),
        ...more,
      });
    const cartOf = (added: Answer) => ({
      otcid: added.result[0]['a:OTCID'][0],
      otcsmid: added.result[0]['a:OTCSMID'][0],
    });
    const view = (cart: object) => ask('GetValidTempCartTypeZ', cart);
    return { member, memberid, mid, ask, rowsOf, nightsOf, ratesOf, addRoom, cartOf, view };
  }

  return { ...sandbox, signIn };
}

/** For a whole test file: the engine runs, and before each test AISHA signs in to a fresh one. */
export function startEngineWithGuest() {
  const engine = startEngine();
  const guest = {} as Awaited<ReturnType<typeof engine.signIn>>;
  beforeAll(engine.open);
  afterAll(engine.close);
  beforeEach(async () => {
    await engine.control('/reset');
    Object.assign(guest, await engine.signIn('AISHA'));
  });
  return { engine, guest };
}
