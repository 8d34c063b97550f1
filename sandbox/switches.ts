import release from '../src/config/release.json';
import { type FailureKind, failureKinds } from './failures';

/** "*" stands for every adapter or procedure. */
type Failure = { adapter: string; procedure: string; kind: FailureKind };

const isTexts = (value: unknown) => Array.isArray(value) && value.every((item) => typeof item === 'string');
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isFailure = (value: unknown) =>
  isRecord(value) &&
  typeof value.adapter === 'string' &&
  typeof value.procedure === 'string' &&
  Object.hasOwn(failureKinds, String(value.kind));

const isOn = (value: unknown) => typeof value === 'boolean';

const setting = <Value>(initial: Value, accepts: (value: unknown) => boolean) => ({ initial, accepts });
/** The control page has a box to tick for each, with these words. */
const toggle = (words: string) => ({ ...setting<boolean>(false, isOn), words });

/** All switches: how each stands at the start, and which values it takes. */
const table = {
  /** App versions that may start. */
  supportedVersions: setting<string[]>(['2.1.0', '2.2.0', release.version], isTexts),
  /** Feature flags that differ from their default: path of the node, such as "booking.hotel", to its `active`. */
  flags: setting<Record<string, boolean>>({}, (value) => isRecord(value) && Object.values(value).every(isOn)),
  failures: setting<Failure[]>([], (value) => Array.isArray(value) && value.every(isFailure)),
  /** Milliseconds that every answer waits. */
  delay: setting<number>(0, (value) => typeof value === 'number' && value >= 0 && value <= 60_000),
  /** The init call answers that the systems are down. */
  maintenance: toggle('Under maintenance'),
  lateBookings: toggle('Paid carts are booked only when this is off again'),
  /** The server's half of the payment bypass; the build holds the other. */
  paymentBypass: toggle('Payment bypass'),
};

type Switches = { [Name in keyof typeof table]: (typeof table)[Name]['initial'] };

const initial = () =>
  Object.fromEntries(Object.entries(table).map(([name, { initial }]) => [name, initial])) as Switches;

export const switches = initial();
export const resetSwitches = () => Object.assign(switches, initial());

/** What the control page calls whatever it offers. */
export const wordsForSwitches = () => ({
  toggles: Object.entries(table).flatMap(([name, entry]) =>
    'words' in entry ? [{ name, words: entry.words }] : [],
  ),
  failureKinds: Object.entries(failureKinds).map(([name, { words }]) => ({ name, words })),
});

export function failureOf(adapter: string, procedure: string) {
  const failure = switches.failures.find(
    (one) => ['*', adapter].includes(one.adapter) && ['*', procedure].includes(one.procedure),
  );
  return failure && failureKinds[failure.kind];
}

/** Takes over the switches that are given; the answer names the one that can't be understood. */
export function setSwitches(changes: Record<string, unknown>) {
  for (const [name, value] of Object.entries(changes))
    if (!Object.hasOwn(table, name) || !table[name as keyof Switches].accepts(value))
      return `"${name}" has no such value`;
  const flags = { ...switches.flags, ...(changes.flags as Switches['flags'] | undefined) };
  Object.assign(switches, changes, { flags });
  return undefined;
}
