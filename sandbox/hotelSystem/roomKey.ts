import { createHash } from 'node:crypto';
import { type Answer, type MemberCall, ok } from '../adapter';
import { memberIdOf } from '../members/members';
import {
  aboutStay,
  checkOutAt,
  findStay,
  refuseStay,
  type Stay,
  stays,
  unknownStay,
  wholeStay,
} from './stays';

/** What the kiosk or the reception shows for the guest's camera. */
export const keyCodeOf = ({ folioId, secret }: Stay) => `valmora-key:${folioId}:${secret}`;

function decode(payload = '') {
  try {
    return decodeURIComponent(payload);
  } catch {
    return '';
  }
}

/** One guest's scan activates the key for all guests of the stay. */
export function validateQrCode({ params, member }: MemberCall): Answer {
  const code = decode(params.payload);
  const shown = stays.find((stay) => keyCodeOf(stay) === code);
  if (!shown) return refuseStay('This is not a code for a digital key.', '此二维码不是数码房卡的二维码。');
  const stay = findStay(member, shown.folioId);
  if (!stay) return refuseStay('This code belongs to another guest.', '此二维码属于另一位住客。');
  if (stay.phase !== 'checkedIn')
    return refuseStay('You are not checked in to this room.', '您未入住此客房。');
  for (const one of wholeStay(stay)) Object.assign(one, { isQrVerified: true, isKeyWithdrawn: false });
  return ok();
}

const hex = (text: string, length: number) =>
  createHash('sha512').update(text).digest('hex').toUpperCase().slice(0, length);

/** The app deletes the key of the phone when it hears this code. */
const ended = () => refuseStay('This key has ended.', '此房卡已失效。', { code: 990 });

/** Each guest gets the key once, and another one only when the time of the check-out has changed. */
export const getMobileKey = aboutStay((stay, { params, member }) => {
  if (stay.assigned?.number !== params.roomNo) return unknownStay();
  if (stay.phase === 'checkedOut' || stay.isKeyWithdrawn) return ended();
  if (stay.phase !== 'checkedIn' || !stay.isQrVerified)
    return refuseStay('Your digital key is not activated yet.', '您的数码房卡尚未激活。');
  const until = checkOutAt(stay);
  const memberId = memberIdOf(member);
  if (stay.keys[memberId] === until)
    return refuseStay('Your digital key was handed out already.', '您的数码房卡已发出。');
  stay.keys[memberId] = until;
  const text = `${stay.secret}${memberId}${until}`;
  return ok({
    key: {
      KeyData1: [hex(`1${text}`, 60)],
      KeyData2: [hex(`2${text}`, 32)],
      KeyData3: [hex(`3${text}`, 32)],
    },
  });
});

export const noteDoorOpening = aboutStay((stay) => {
  stay.doorOpenings.unshift(new Date());
  return ok();
});
