import { randomUUID } from 'node:crypto';
import type { Member } from '../members/members';

/** Seconds for which a kiosk waits for a member. */
const WAIT = 300;

type Kiosk = { code: string; endsAt: number; member?: Member };

/** Kiosks at which a member signs in by scanning their code, by that code. */
const kiosks = new Map<string, Kiosk>();

export function openKiosk() {
  const kiosk: Kiosk = { code: `VALMORA-LOGIN-${randomUUID()}`, endsAt: Date.now() + WAIT * 1000 };
  kiosks.set(kiosk.code, kiosk);
  return kiosk;
}

export const findKiosk = (code = '') => kiosks.get(code.trim());

/** A code serves one member, and once. */
export function signInAtKiosk(code: string, member: Member) {
  const kiosk = findKiosk(code);
  if (!kiosk || kiosk.member || kiosk.endsAt < Date.now()) return false;
  kiosk.member = member;
  return true;
}

export const closeKiosks = () => kiosks.clear();
