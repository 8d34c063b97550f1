import { type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { getUltimateClientId } from '../utils/member/clientId';

const memberService = new MfpAdapterRequest('v1_5teskadapter');

type CustomerQrCode = AdapterResponse & {
  /** What the code holds. */
  QRClkInCode?: string;
  /** Seconds. */
  expiresIn?: number | string;
};

/**
 * A code by which the resort's desks and machines know the member for a short while. The session proves whose it is:
 * a card's number is no secret.
 */
export const GetCustomerQr = (memberId: string): Promise<CustomerQrCode> =>
  memberService.sendRequest('nodeGetCustomerQr', { memberId, clientId: getUltimateClientId(memberId) });

export const CancelCustomerQrCode = ({ memberId, qrCode }: { memberId: string; qrCode: string }) =>
  memberService.sendRequest('nodeCancelCustomerQrCode', {
    memberId,
    clientId: getUltimateClientId(memberId),
    qrCode,
  });

type ScannedCode = {
  /** The text that the camera read. */
  payload: string;
  memberid: string;
  device_id: string;
  cardtype: string;
  cardtypecode: string;
};

/** What a scanned code was: a sign-in on another device, which `result` tells of, or a slot machine's. */
export type QrScanResult = AdapterResponse<string> & { type?: 'qrlogin' | 'slotClockIn' | string };

export const QrScan = (code: ScannedCode): Promise<QrScanResult> =>
  memberService.sendRequest<string>('nodeGetQr', code);

/** Lets the member play at the slot machine whose code was scanned. */
export const RemoteSlotClockIn = ({ memberId, qrCode }: { memberId: string; qrCode: string }) =>
  memberService.sendRequest('nodeRemoteSlotClockIn', {
    memberId,
    clientId: getUltimateClientId(memberId),
    qrCode,
  });
