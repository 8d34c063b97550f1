import type { Router } from 'express';
import { orgAdapter } from './accounts/orgAdapter';
import type { Adapter } from './adapter';
import { casinoAdapter, casinoBooksAdapter } from './casino/casinoAdapter';
import { casinoFloor } from './casino/casinoFloor';
import { codesAdapter } from './codes/codesAdapter';
import { signInKiosk } from './codes/signInKiosk';
import { contentService } from './content/contentService';
import { notificationInboxAdapter } from './content/inbox';
import { mobileReports } from './engine/cart/gateway';
import { gatewayPage } from './engine/cart/gatewayPage';
import { bookingReports } from './engine/cart/payments';
import { engineAdapter } from './engine/engineAdapter';
import { enginePictures } from './engine/enginePictures';
import { frontDesk } from './hotelSystem/frontDesk';
import { hotelSystemAdapter } from './hotelSystem/hotelSystem';
import { initAdapter } from './init';
import { memberDetailsAdapter } from './members/memberDetails';
import { counterPage } from './offers/counterPage';
import { offerAdapter } from './offers/offerAdapter';
import { bankPage } from './wallet/bankPage';
import { walletHistory } from './wallet/history';
import { merchantPage } from './wallet/merchantPage';
import { walletPayments } from './wallet/payments';
import { walletSession } from './wallet/session';
import { kioskPage } from './wallet/topUpKiosk';
import { walletTopUps } from './wallet/topUps';
import { walletTransfers } from './wallet/transfers';

/** Every adapter of the sandbox. Two entries may share a name: their procedures are then joined. */
export const adapters: Adapter[] = [
  casinoAdapter,
  casinoBooksAdapter,
  codesAdapter,
  engineAdapter,
  hotelSystemAdapter,
  initAdapter,
  memberDetailsAdapter,
  notificationInboxAdapter,
  offerAdapter,
  orgAdapter,
  walletHistory,
  walletPayments,
  walletSession,
  walletTopUps,
  walletTransfers,
];

/** Web addresses besides the adapters, such as content documents or the payment page. */
export const routes: { path: string; router: Router; reset?: () => void }[] = [
  bankPage,
  casinoFloor,
  contentService,
  counterPage,
  enginePictures,
  frontDesk,
  gatewayPage,
  kioskPage,
  merchantPage,
  signInKiosk,
];

/** The addresses that the app looks up by name: pages in English and Chinese, payment hosts. */
export const namedAddresses: Record<string, string> = {
  PRIVACY_POLICY: '/site/en/privacy-policy.html',
  PRIVACY_POLICY_ZH: '/site/zh_cn/privacy-policy-for-app.html',
  TERMS_AND_CONDITIONS: '/site/en/terms-and-conditions-for-app.html',
  TERMS_AND_CONDITIONS_ZH: '/site/zh_cn/terms-and-conditions-for-app.html',
  ZIN_TERMS_AND_CONDITIONS: '/site/en/e-money-terms.html',
  ZIN_TERMS_AND_CONDITIONS_ZH: '/site/zh_cn/e-money-terms.html',
  NUVARIPAYMENTURL: bookingReports,
  MOBILEPAYMENTURL: mobileReports,
  // Whatever their names say, the app shows these as the terms of e-cash.
  FPX_FAQ: '/site/en/tnc-for-online-fund-transfer-to-e-cash.html',
  FPX_FAQ_ZH: '/site/zh_cn/tnc-for-online-fund-transfer-to-e-cash.html',
};
