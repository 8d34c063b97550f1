import release from '../src/config/release.json';

/** How a call is made to fail: HTTP 500, a connection that breaks, or a polite refusal. */
type FailureKind = 'error' | 'lost' | 'refusal';
/** "*" stands for every adapter or procedure. */
export type Failure = { adapter: string; procedure: string; kind: FailureKind };

type Switches = {
  /** App versions that may start. */
  supportedVersions: string[];
  /** The init call answers that the systems are down. */
  maintenance: boolean;
  /** Feature flags that differ from their default: path of the node, such as "booking.hotel", to its `active`. */
  flags: Record<string, boolean>;
  failures: Failure[];
  /** Milliseconds that every answer waits. */
  delay: number;
  /** The booking engine takes its time: a paid cart is booked only once this is off again. */
  lateBookings: boolean;
  /** The server's half of the payment bypass; the build holds the other. */
  paymentBypass: boolean;
};

const initial = (): Switches => ({
  supportedVersions: ['2.1.0', '2.2.0', release.version],
  maintenance: false,
  flags: {},
  failures: [],
  delay: 0,
  lateBookings: false,
  paymentBypass: false,
});

export const switches = initial();
export const resetSwitches = () => Object.assign(switches, initial());

export const failureOf = (adapter: string, procedure: string) =>
  switches.failures.find(
    (failure) => ['*', adapter].includes(failure.adapter) && ['*', procedure].includes(failure.procedure),
  )?.kind;

const isTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((item) => typeof item === 'string');
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isFailure = (value: unknown): value is Failure =>
  isRecord(value) &&
  typeof value.adapter === 'string' &&
  typeof value.procedure === 'string' &&
  ['error', 'lost', 'refusal'].includes(String(value.kind));

const checks: Record<keyof Switches, (value: unknown) => boolean> = {
  supportedVersions: isTexts,
  maintenance: (value) => typeof value === 'boolean',
  flags: (value) => isRecord(value) && Object.values(value).every((flag) => typeof flag === 'boolean'),
  failures: (value) => Array.isArray(value) && value.every(isFailure),
  delay: (value) => typeof value === 'number' && value >= 0 && value <= 60_000,
  lateBookings: (value) => typeof value === 'boolean',
  paymentBypass: (value) => typeof value === 'boolean',
};

/** Takes over the switches that are given; the answer names the one that can't be understood. */
export function setSwitches(changes: Record<string, unknown>) {
  for (const [name, value] of Object.entries(changes))
    if (!(name in checks) || !checks[name as keyof Switches](value)) return `"${name}" has no such value`;
  const flags = { ...switches.flags, ...(changes.flags as Switches['flags'] | undefined) };
  Object.assign(switches, changes, { flags });
  return undefined;
}
