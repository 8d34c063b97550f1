import type { OtpScreenParams } from '../auth/params';
import type { OfferCard } from './offers/offerRecords';

export type MemberCodeParams = {
  memberid: string;
  /** How bright the screen was before the code needed all its light. */
  brightness?: number;
};

export type RewardAccountSuccessParams = Partial<OtpScreenParams> & {
  /** The member came from the treats purse, four screens up. */
  zinTreatsLinkCard?: boolean;
  krxLinked?: unknown;
};

export type OfferDetailParams = { offerCard: OfferCard };

declare module '../../navigation/params' {
  interface RouteParams {
    'profile-qr-screen': MemberCodeParams;
    'offer-wallet-detail-screen': OfferDetailParams;
    'transaction-view-screen': { VP: string; memberid: string };
    /** "profile" when the member can go back to where the question was raised. */
    'reward-account-screen': { from?: string } | undefined;
    'nric-auth-screen': { fromScreen?: string } | undefined;
    'reward-account-success-screen': RewardAccountSuccessParams | undefined;
  }
}
