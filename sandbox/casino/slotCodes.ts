import { randomUUID } from 'node:crypto';

/** What becomes of a transfer at the machine: chosen by the tester, and carried by the code. */
export const courses = {
  quick: 'goes through at once',
  slow: 'takes two minutes',
  full: 'meets a full queue',
  declined: 'is declined by the machine',
  ended: 'can’t begin, as the code has ended',
};
export type Course = keyof typeof courses;

type SlotCode = { location: string; course: Course; endsAt: number };

/** Seconds for which a machine's code can be scanned. */
export const SLOT_CODE_LIFE = 120;

const codes = new Map<string, SlotCode>();

export function showSlotCode(location: string, course: Course) {
  const code = `VALMORA-ECASH-${location}-${randomUUID()}`;
  codes.set(code, {
    location,
    course,
    endsAt: Date.now() + (course === 'ended' ? -1 : SLOT_CODE_LIFE * 1000),
  });
  return code;
}

export const findSlotCode = (code = '') => codes.get(code.trim());

export const clearSlotCodes = () => codes.clear();
