import type { Member } from './members/member';

/** A request record as it arrives: every value is a text. */
export type Params = Record<string, string | undefined>;

export type Call = {
  params: Params;
  /** The member whose session came with the call; absent on calls that need none. */
  member?: Member;
  /** Address under which the caller reaches this server, such as "http://localhost:8080". */
  origin: string;
  /** The language that the app shows. */
  language: 'en' | 'zh';
};

/** What the back-end platform passes on: `success` tells whether the operation worked. */
export type Answer = Record<string, unknown> & {
  success?: unknown;
  result?: unknown;
  /** The hotels' system gives both languages in one record. */
  msg?: string | { en: string; zh: string };
  msgZH?: string;
};

/** A call of somebody who is signed in. */
export type MemberCall = Call & { member: Member };
export type Procedure = (call: MemberCall) => Answer | Promise<Answer>;
export type OpenProcedure = (call: Call) => Answer | Promise<Answer>;

/** One adapter. Its file registers it in `adapters.ts`. */
export type Adapter = {
  name: string;
  /** Procedures that need a live session; the server answers `isSessionExpired` without one. */
  procedures?: Record<string, Procedure>;
  /** Procedures that the app calls signed out. */
  open?: Record<string, OpenProcedure>;
  /** Back to the seeded state. */
  reset?: () => void;
};

export const ok = (result?: unknown, more: Record<string, unknown> = {}): Answer => ({
  success: true,
  result,
  ...more,
});
export const refuse = (msg: string, msgZH: string, more: Record<string, unknown> = {}): Answer => ({
  success: false,
  msg,
  msgZH,
  ...more,
});
