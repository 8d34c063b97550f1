/*
 * Answers the app's requests about codes, for both directions of scanning. A member can show a
 * code of their own, issued and cancelled here, or scan one that belongs to a kiosk or a slot
 * machine. Scanning a kiosk's code signs the member in at once, while a machine's code is only
 * recognised by `nodeGetQr` and needs a second request to clock in.
 */
import { type Adapter, ok, type Procedure, refuse } from '../adapter';
import { findMember } from '../members/members';
import { closeKiosks, findKiosk, signInAtKiosk } from './kiosks';
import { CODE_LIFE, cancelMemberCode, issueMemberCode, resetMemberCodes } from './memberCodes';
import { clockIn, findSlotMachine, freeSlotMachines } from './slotMachines';

/** Whoever shows a code is served as its member, so that nobody gets another's. */
const nodeGetCustomerQr: Procedure = ({ member, params }) => {
  // The id must lead back to the very member of the session; a valid id of somebody else is
  // refused like an unknown one.
  if (!member.card || findMember(params.memberId) !== member)
    return refuse('Invalid Membership ID', '会员号码无效');
  return ok(undefined, { QRClkInCode: issueMemberCode(member), expiresIn: CODE_LIFE });
};

const nodeCancelCustomerQrCode: Procedure = ({ member, params }) =>
  cancelMemberCode(params.qrCode ?? '', member) ? ok() : refuse('Invalid QR code', '二维码无效');

/** Tells the app what it has scanned; a kiosk's code signs the member in there at once. */
const nodeGetQr: Procedure = ({ member, params: { payload = '' }, language }) => {
  if (findSlotMachine(payload)) return ok(undefined, { type: 'slotClockIn' });
  if (!findKiosk(payload)) return refuse('This QR code is not one of ours.', '此二维码不属于本度假村。');
  // Also false when somebody has already signed in with this code, so a second scan gets the same
  // message as a late one.
  if (!signInAtKiosk(payload, member))
    return refuse('This QR code has expired. Please scan a new one.', '二维码已过期，请重新扫描。');
  const welcome =
    language === 'zh' ? '您已登录自助服务机。' : 'You are now signed in at the self-service kiosk.';
  return ok(welcome, { type: 'qrlogin' });
};

const nodeRemoteSlotClockIn: Procedure = ({ member, params }) => {
  const slot = findSlotMachine(params.qrCode);
  if (!slot) return refuse('This slot machine is not known.', '找不到此老虎机。');
  if (member.card?.line !== 'casino')
    return refuse('Your card is not valid for slot machines.', '您的会员卡不适用于老虎机。');
  // The member who already plays here may clock in again. Anybody else waits until `clockIn` seats
  // that member elsewhere or a reset frees the machine.
  if (slot.member && slot.member !== member)
    return refuse('Another member is playing at this machine.', '此老虎机正由其他会员使用。');
  clockIn(member, slot);
  return ok(undefined, {
    msg: `You have clocked in at slot machine ${slot.location}. Good luck!`,
    msgZH: `您已在 ${slot.location} 号老虎机打卡，祝您好运！`,
  });
};

/** The codes that members show, and those that they scan. */
export const codesAdapter: Adapter = {
  name: 'v1_5teskadapter',
  procedures: { nodeGetCustomerQr, nodeCancelCustomerQrCode, nodeGetQr, nodeRemoteSlotClockIn },
  reset: () => {
    resetMemberCodes();
    closeKiosks();
    freeSlotMachines();
  },
};
