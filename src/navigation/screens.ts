import type { ComponentType } from 'react';
import type { ScreenName } from './routes';

type LoadScreen = () => Promise<ComponentType>;

/** Earlier screens that no route shows any more. */
type OlderScreen = 'MyTripsScreen' | 'CheckInScreen';

/** All but the first screen, which comes with the app. */
export type LazyScreenName = Exclude<ScreenName, 'SignInScreen'> | OlderScreen;

/** The screens by name. Each is loaded when it is first opened, so that start-up does not grow with their number. */
export const ScreenIndex: Record<LazyScreenName, LoadScreen> = {
  SignUpScreen: async () => (await import('../screens/auth/signUp/SignUpScreen')).SignUpScreen,
  SignUpOtpMethodScreen: async () =>
    (await import('../screens/auth/signUp/SignUpOtpMethodScreen')).SignUpOtpMethodScreen,
  SignUpSuccessScreen: async () =>
    (await import('../screens/auth/signUp/SignUpSuccessScreen')).SignUpSuccessScreen,
  OtpScreen: async () => (await import('../screens/auth/otp/OtpScreen')).OtpScreen,
  ForgotPasswordScreen: async () =>
    (await import('../screens/auth/password/ForgotPasswordScreen')).ForgotPasswordScreen,
  NewPasswordScreen: async () =>
    (await import('../screens/auth/password/NewPasswordScreen')).NewPasswordScreen,
  NewPasswordSuccessScreen: async () =>
    (await import('../screens/auth/password/NewPasswordSuccessScreen')).NewPasswordSuccessScreen,
  PasswordUpdatedSuccessScreen: async () =>
    (await import('../screens/auth/password/PasswordUpdatedSuccessScreen')).PasswordUpdatedSuccessScreen,
  ContactAuthScreen: async () =>
    (await import('../screens/auth/contactChoice/ContactAuthScreen')).ContactAuthScreen,
  ContactAuthActivationScreen: async () =>
    (await import('../screens/auth/contactChoice/ContactAuthActivationScreen')).ContactAuthActivationScreen,
  EWalletActivationScreen: async () =>
    (await import('../screens/auth/upgrade/EWalletActivationScreen')).EWalletActivationScreen,
  EWalletTermConditionScreen: async () =>
    (await import('../screens/auth/upgrade/EWalletTermConditionScreen')).EWalletTermConditionScreen,
  EwalletProfileScreen: async () =>
    (await import('../screens/ewallet/profile/EwalletProfileScreen')).EwalletProfileScreen,
  EWalletTopupSelectionScreen: async () =>
    (await import('../screens/ewallet/topUp/EWalletTopupSelectionScreen')).EWalletTopupSelectionScreen,
  EWalletTopupScreen: async () =>
    (await import('../screens/ewallet/topUp/EWalletTopupScreen')).EWalletTopupScreen,
  EWalletTopupKioskScreen: async () =>
    (await import('../screens/ewallet/topUp/EWalletTopupKioskScreen')).EWalletTopupKioskScreen,
  EWalletTopupAutoScreen: async () =>
    (await import('../screens/ewallet/topUp/EWalletTopupAutoScreen')).EWalletTopupAutoScreen,
  EWalletTopupPinScreen: async () =>
    (await import('../screens/ewallet/topUp/EWalletTopupPinScreen')).EWalletTopupPinScreen,
  EWalletTransactionHistoryScreen: async () =>
    (await import('../screens/ewallet/history/EWalletTransactionHistoryScreen'))
      .EWalletTransactionHistoryScreen,
  EWalletTransactionHistorySortScreen: async () =>
    (await import('../screens/ewallet/history/EWalletTransactionHistorySortScreen'))
      .EWalletTransactionHistorySortScreen,
  SecurePinScreen: async () => (await import('../screens/ewallet/securePin/SecurePinScreen')).SecurePinScreen,
  EWalletEnterPinScreen: async () =>
    (await import('../screens/ewallet/pin/EWalletEnterPinScreen')).EWalletEnterPinScreen,
  EWalletPayScreen: async () => (await import('../screens/ewallet/pay/EWalletPayScreen')).EWalletPayScreen,
  EWalletTransferScreen: async () =>
    (await import('../screens/ewallet/transfer/EWalletTransferScreen')).EWalletTransferScreen,
  EWalletTransferQrScreen: async () =>
    (await import('../screens/ewallet/transfer/EWalletTransferQrScreen')).EWalletTransferQrScreen,
  EWalletTransferToScreen: async () =>
    (await import('../screens/ewallet/transfer/EWalletTransferToScreen')).EWalletTransferToScreen,
  EWalletReceiptScreen: async () =>
    (await import('../screens/ewallet/receipt/EWalletReceiptScreen')).EWalletReceiptScreen,
  HomeScreen: async () => (await import('../screens/home/HomeScreen')).HomeScreen,
  NotificationScreen: async () => (await import('../screens/inbox/NotificationScreen')).NotificationScreen,
  ContentShowCaseScreen: async () =>
    (await import('../screens/content/ContentShowCaseScreen')).ContentShowCaseScreen,
  ContentDetailScreen: async () =>
    (await import('../screens/content/ContentDetailScreen')).ContentDetailScreen,
  MyTripsScreenV2: async () => (await import('../screens/trips/list/MyTripsScreenV2')).MyTripsScreenV2,
  MyTripsScreen: async () => (await import('../screens/trips/olderList/MyTripsScreen')).MyTripsScreen,
  MyTripsDetailScreen: async () =>
    (await import('../screens/trips/detail/MyTripsDetailScreen')).MyTripsDetailScreen,
  TripPackageScreen: async () =>
    (await import('../screens/trips/itinerary/TripPackageScreen')).TripPackageScreen,
  NewCheckInScreen: async () => (await import('../screens/checkin/guests/NewCheckInScreen')).NewCheckInScreen,
  CheckInScreen: async () => (await import('../screens/checkin/olderGuests/CheckInScreen')).CheckInScreen,
  SpecialRequestScreen: async () =>
    (await import('../screens/checkin/specialRequests/SpecialRequestScreen')).SpecialRequestScreen,
  NewSpecialRequestScreen: async () =>
    (await import('../screens/checkin/specialRequests/NewSpecialRequestScreen')).NewSpecialRequestScreen,
  BookingCategoryScreen: async () =>
    (await import('../screens/bookingHub/BookingCategoryScreen')).BookingCategoryScreen,
  BookingCalendarScreen: async () =>
    (await import('../screens/hotels/search/BookingCalendarScreen')).BookingCalendarScreen,
  HotelListingScreen: async () =>
    (await import('../screens/hotels/search/HotelListingScreen')).HotelListingScreen,
  RoomListScreen: async () => (await import('../screens/hotels/rooms/RoomListScreen')).RoomListScreen,
  FilterScreen: async () => (await import('../screens/hotels/rooms/FilterScreen')).FilterScreen,
  HotelDetailViewScreen: async () =>
    (await import('../screens/hotels/rates/HotelDetailViewScreen')).HotelDetailViewScreen,
  RateCalendarScreen: async () =>
    (await import('../screens/hotels/rates/RateCalendarScreen')).RateCalendarScreen,
  ThemeParksBookingScreen: async () =>
    (await import('../screens/tickets/park/ThemeParksBookingScreen')).ThemeParksBookingScreen,
  ThemeParkDateSelectionScreen: async () =>
    (await import('../screens/tickets/park/ThemeParkDateSelectionScreen')).ThemeParkDateSelectionScreen,
  ThemeParkTicketSelectionScreen: async () =>
    (await import('../screens/tickets/park/ThemeParkTicketSelectionScreen')).ThemeParkTicketSelectionScreen,
  TicketTypeScreen: async () => (await import('../screens/tickets/park/TicketTypeScreen')).TicketTypeScreen,
  ShowsProductScreen: async () =>
    (await import('../screens/tickets/products/ShowsProductScreen')).ShowsProductScreen,
  NightLifesProductScreen: async () =>
    (await import('../screens/tickets/products/productScreens')).NightLifesProductScreen,
  LifestyleProductScreen: async () =>
    (await import('../screens/tickets/products/productScreens')).LifestyleProductScreen,
  TransportProductScreen: async () =>
    (await import('../screens/tickets/products/productScreens')).TransportProductScreen,
  ShowsDateSelectionScreen: async () =>
    (await import('../screens/tickets/dates/ShowsDateSelectionScreen')).ShowsDateSelectionScreen,
  NightLifeDateSelectionScreen: async () =>
    (await import('../screens/tickets/dates/ticketDateScreens')).NightLifeDateSelectionScreen,
  TransportDateSelectionScreen: async () =>
    (await import('../screens/tickets/dates/ticketDateScreens')).TransportDateSelectionScreen,
  LifestyleDateSelectionScreen: async () =>
    (await import('../screens/tickets/dates/ticketDateScreens')).LifestyleDateSelectionScreen,
  ShowsTicketSelectionScreen: async () =>
    (await import('../screens/tickets/counts/ShowsTicketSelectionScreen')).ShowsTicketSelectionScreen,
  NightLifeTicketSelectionScreen: async () =>
    (await import('../screens/tickets/counts/ticketSelectionScreens')).NightLifeTicketSelectionScreen,
  TransportTicketSelectionScreen: async () =>
    (await import('../screens/tickets/counts/ticketSelectionScreens')).TransportTicketSelectionScreen,
  LifestyleTicketSelectionScreen: async () =>
    (await import('../screens/tickets/counts/ticketSelectionScreens')).LifestyleTicketSelectionScreen,
  ThemeParkAnnualPassDetailScreen: async () =>
    (await import('../screens/tickets/passes/ThemeParkAnnualPassDetailScreen'))
      .ThemeParkAnnualPassDetailScreen,
  SummaryScreen: async () => (await import('../screens/cart/summary/SummaryScreen')).SummaryScreen,
  PriceSubtotalScreen: async () =>
    (await import('../screens/cart/summary/PriceSubtotalScreen')).PriceSubtotalScreen,
  BookingConfirmationScreen: async () =>
    (await import('../screens/cart/result/BookingConfirmationScreen')).BookingConfirmationScreen,
  BookingFailedScreen: async () =>
    (await import('../screens/cart/result/BookingFailedScreen')).BookingFailedScreen,
  MembershipPromptScreen: async () =>
    (await import('../screens/bookingHub/MembershipPromptScreen')).MembershipPromptScreen,
  ProfileScreen: async () => (await import('../screens/profile/overview/ProfileScreen')).ProfileScreen,
  CurrencySettingScreen: async () =>
    (await import('../screens/profile/settings/CurrencySettingScreen')).CurrencySettingScreen,
  LanguageSettingScreen: async () =>
    (await import('../screens/profile/settings/LanguageSettingScreen')).LanguageSettingScreen,
  PrivacyPolicyScreen: async () =>
    (await import('../screens/profile/settings/PrivacyPolicyScreen')).PrivacyPolicyScreen,
  ProfileQRScreen: async () =>
    (await import('../screens/membership/memberCode/ProfileQRScreen')).ProfileQRScreen,
  MyRewardsScreen: async () => (await import('../screens/membership/offers/MyRewardsScreen')).MyRewardsScreen,
  OfferWalletDetailsScreen: async () =>
    (await import('../screens/membership/offers/OfferWalletDetailsScreen')).OfferWalletDetailsScreen,
  TransactionViewScreen: async () =>
    (await import('../screens/membership/pointsHistory/TransactionViewScreen')).TransactionViewScreen,
  RewardAccountScreen: async () =>
    (await import('../screens/membership/linkCard/RewardAccountScreen')).RewardAccountScreen,
  NRICAuthScreen: async () => (await import('../screens/membership/linkCard/NRICAuthScreen')).NRICAuthScreen,
  RewardAccountSuccessScreen: async () =>
    (await import('../screens/membership/linkCard/RewardAccountSuccessScreen')).RewardAccountSuccessScreen,
  FirstTimeLoginPromptScreen: async () =>
    (await import('../screens/profile/completion/FirstTimeLoginPromptScreen')).FirstTimeLoginPromptScreen,
  UpdateProfileScreen: async () =>
    (await import('../screens/profile/completion/UpdateProfileScreen')).UpdateProfileScreen,
  ChangeEmailMobileScreen: async () =>
    (await import('../screens/profile/contact/ChangeEmailMobileScreen')).ChangeEmailMobileScreen,
  ContactAuthDuplicateScreen: async () =>
    (await import('../screens/profile/contact/ContactAuthDuplicateScreen')).ContactAuthDuplicateScreen,
  UpdatePasswordScreen: async () =>
    (await import('../screens/profile/password/UpdatePasswordScreen')).UpdatePasswordScreen,
  ZoomQRScreen: async () => (await import('../screens/scanner/ZoomQRScreen')).ZoomQRScreen,
  CheckInPaymentScreen: async () =>
    (await import('../screens/checkin/olderPayment/CheckInPaymentScreen')).CheckInPaymentScreen,
  CheckInSummaryScreen: async () =>
    (await import('../screens/checkin/summary/CheckInSummaryScreen')).CheckInSummaryScreen,
  CheckInConfirmationScreen: async () =>
    (await import('../screens/checkin/confirmation/CheckInConfirmationScreen')).CheckInConfirmationScreen,
  CheckInQueueScreen: async () =>
    (await import('../screens/digitalKey/queue/CheckInQueueScreen')).CheckInQueueScreen,
  CheckinPostPaymentScreen: async () =>
    (await import('../screens/digitalKey/activation/CheckinPostPaymentScreen')).CheckinPostPaymentScreen,
  DigitalKeyScreen: async () => (await import('../screens/digitalKey/key/DigitalKeyScreen')).DigitalKeyScreen,
  CheckOutScreen: async () => (await import('../screens/digitalKey/checkOut/CheckOutScreen')).CheckOutScreen,
  ECashBalanceScreen: async () =>
    (await import('../screens/ecash/balance/ECashBalanceScreen')).ECashBalanceScreen,
  FloatTopupTutorialStepScreen: async () =>
    (await import('../screens/ecash/tutorial/FloatTopupTutorialStepScreen')).FloatTopupTutorialStepScreen,
  ECashFloatTopupScreen: async () =>
    (await import('../screens/ecash/floatTopUp/ECashFloatTopupScreen')).ECashFloatTopupScreen,
  EcashReceiptScreen: async () =>
    (await import('../screens/ecash/floatTopUp/EcashReceiptScreen')).EcashReceiptScreen,
  ECashVerificationScreen: async () =>
    (await import('../screens/ecash/slot/ECashVerificationScreen')).ECashVerificationScreen,
  ECashTopUpScreen: async () => (await import('../screens/ecash/slot/ECashTopUpScreen')).ECashTopUpScreen,
  ECashPinVerificationScreen: async () =>
    (await import('../screens/ecash/slot/ECashPinVerificationScreen')).ECashPinVerificationScreen,
  ECashSummaryScreen: async () =>
    (await import('../screens/ecash/slot/ECashSummaryScreen')).ECashSummaryScreen,
  ECashTransactionHistoryScreen: async () =>
    (await import('../screens/ecash/history/ECashTransactionHistoryScreen')).ECashTransactionHistoryScreen,
};
