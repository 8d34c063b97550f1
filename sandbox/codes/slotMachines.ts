import type { Member } from '../members/members';

type SlotMachine = {
  /** Where it stands on the casino floor. */
  location: string;
  game: string;
  /** What its QR code holds. */
  code: string;
  /** Who plays at it. */
  member?: Member;
};

const machine = (location: string, game: string): SlotMachine => ({
  location,
  game,
  code: `VALMORA-SLOT-${location}`,
});

export const slotMachines = [
  machine('0142', 'Cloud Dragon'),
  machine('0143', 'Lucky Lantern'),
  machine('0217', 'Mountain Fortune'),
];

export const findSlotMachine = (code = '') => slotMachines.find((slot) => slot.code === code.trim());

/** Seats a member at a machine, and frees the one where the member played before. */
export function clockIn(member: Member, at: SlotMachine) {
  for (const slot of slotMachines) if (slot.member === member) slot.member = undefined;
  at.member = member;
}

export function freeSlotMachines() {
  for (const slot of slotMachines) slot.member = undefined;
}
