import type { Purse } from '../../store/ewalletSlice';
import type { CustomerDetails } from '../../store/userSlice';
import type { OtpAction } from '../auth/params';

declare module '../../navigation/params' {
  interface RouteParams {
    'ewallet-profile-screen': { props: CustomerDetails; action: string; from: string } | undefined;
    'ewallet-transfer-screen': { amount: { type: Purse } };
    'ewallet-transaction-history-screen': { walletType: string };
    'secure-pin-screen': { otp: string; action: OtpAction };
  }
}
