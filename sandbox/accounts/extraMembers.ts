import { randomInt } from 'node:crypto';
import { digestOf } from '../credentials';
import { type Card, type Member, members, seededPassword } from '../members/members';
import { seededMembers } from '../members/seededMembers';
import { openSession } from '../sessions';
import { newCard } from './linkedCards';

const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0');
/** A document number of the same form. */
const anotherDocument = (number: string) =>
  number.slice(0, -6) + number.slice(-6).replace(/\d/g, () => digits(1));

const renumbered = (card: Card | undefined, formerEmail: string, email: string): Card | undefined =>
  card && {
    ...card,
    cardId: newCard(card.cardType).cardId,
    ...(card.email && { email: card.email === formerEmail ? email : `card.${email}` }),
    ...(card.mobile && { mobile: `+6019${digits(7)}` }),
  };

/**
 * Adds a member of the same kind as a seeded one, with contacts, card and documents of its own. Tests that run
 * side by side each take members that no other test signs in.
 */
export function addMemberLike(firstName: string, changes: Partial<Member> = {}): Member | undefined {
  const model = seededMembers().find((seed) => seed.firstName === firstName.toUpperCase());
  if (!model) return undefined;
  const email = `${firstName.toLowerCase()}.${digits(8)}@example.com`;
  const member: Member = {
    ...model,
    oneId: `43${digits(8)}${digits(9)}`,
    email,
    mobile: `+6013${digits(7)}`,
    nricPassport: anotherDocument(model.nricPassport),
    card: renumbered(model.card, model.email, email),
    unlinkedCard: renumbered(model.unlinkedCard, model.email, email),
    knownPassword: seededPassword,
    passwordDigests: [digestOf(seededPassword)],
    note: `Like ${model.firstName}: ${model.note}`,
    ...changes,
  };
  members.push(member);
  if (member.isAwayAtStart) openSession(member);
  return member;
}
