import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { getUltimateClientId } from '../../utils/clientId';

const memberService = new MfpAdapterRequest('v1_5teskadapter');

type CustomerQrCode = AdapterResponse & {
  /** What the code holds. */
  QRClkInCode?: string;
  /** Seconds. */
  expiresIn?: number | string;
};

/** A code by which the resort's desks and machines know the member for a short while. */
export const GetCustomerQr = (memberId: string): Promise<CustomerQrCode> =>
  memberService.sendRequest(
    'nodeGetCustomerQr',
    { memberId, clientId: getUltimateClientId(memberId) },
    { noAuth: true },
  );

export const CancelCustomerQrCode = ({ memberId, qrCode }: { memberId: string; qrCode: string }) =>
  memberService.sendRequest('nodeCancelCustomerQrCode', {
    memberId,
    clientId: getUltimateClientId(memberId),
    qrCode,
  });

type EcashVerification = AdapterResponse & { isBarred?: unknown };

/** Whether the casino admits the member to the e-cash account. */
export const GetVerificationService = (cardId: string): Promise<EcashVerification> =>
  ecashService.sendRequest('verificationService', { cardId });

const ecashService = new MfpAdapterRequest('cmtsAdapter');
