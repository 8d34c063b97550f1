/**
 * Every screen by its name. The code of one runs when it is first opened, so that start-up does not grow with their
 * number.
 */

export { ContactAuthActivationScreen } from '../screens/auth/contactChoice/ContactAuthActivationScreen';
export { ContactAuthScreen } from '../screens/auth/contactChoice/ContactAuthScreen';
export { OtpScreen } from '../screens/auth/otp/OtpScreen';
export { ForgotPasswordScreen } from '../screens/auth/password/ForgotPasswordScreen';
export { NewPasswordScreen } from '../screens/auth/password/NewPasswordScreen';
export { NewPasswordSuccessScreen } from '../screens/auth/password/NewPasswordSuccessScreen';
export { PasswordUpdatedSuccessScreen } from '../screens/auth/password/PasswordUpdatedSuccessScreen';
export { SignInScreen } from '../screens/auth/signIn/SignInScreen';
export { SignUpOtpMethodScreen } from '../screens/auth/signUp/SignUpOtpMethodScreen';
export { SignUpScreen } from '../screens/auth/signUp/SignUpScreen';
export { SignUpSuccessScreen } from '../screens/auth/signUp/SignUpSuccessScreen';
export { EWalletActivationScreen } from '../screens/auth/upgrade/EWalletActivationScreen';
export { EWalletTermConditionScreen } from '../screens/auth/upgrade/EWalletTermConditionScreen';
export { BookingCategoryScreen } from '../screens/bookingHub/BookingCategoryScreen';
export { MembershipPromptScreen } from '../screens/bookingHub/MembershipPromptScreen';
export { BookingConfirmationScreen } from '../screens/cart/result/BookingConfirmationScreen';
export { BookingFailedScreen } from '../screens/cart/result/BookingFailedScreen';
export { PriceSubtotalScreen } from '../screens/cart/summary/PriceSubtotalScreen';
export { SummaryScreen } from '../screens/cart/summary/SummaryScreen';
export { CheckInConfirmationScreen } from '../screens/checkin/confirmation/CheckInConfirmationScreen';
export { NewCheckInScreen } from '../screens/checkin/guests/NewCheckInScreen';
export { CheckInScreen } from '../screens/checkin/olderGuests/CheckInScreen';
export { CheckInPaymentScreen } from '../screens/checkin/olderPayment/CheckInPaymentScreen';
export { NewSpecialRequestScreen } from '../screens/checkin/specialRequests/NewSpecialRequestScreen';
export { SpecialRequestScreen } from '../screens/checkin/specialRequests/SpecialRequestScreen';
export { CheckInSummaryScreen } from '../screens/checkin/summary/CheckInSummaryScreen';
export { ContentDetailScreen } from '../screens/content/ContentDetailScreen';
export { ContentShowCaseScreen } from '../screens/content/ContentShowCaseScreen';
export { CheckinPostPaymentScreen } from '../screens/digitalKey/activation/CheckinPostPaymentScreen';
export { CheckOutScreen } from '../screens/digitalKey/checkOut/CheckOutScreen';
export { DigitalKeyScreen } from '../screens/digitalKey/key/DigitalKeyScreen';
export { CheckInQueueScreen } from '../screens/digitalKey/queue/CheckInQueueScreen';
export { ECashBalanceScreen } from '../screens/ecash/balance/ECashBalanceScreen';
export { ECashFloatTopupScreen } from '../screens/ecash/floatTopUp/ECashFloatTopupScreen';
export { EcashReceiptScreen } from '../screens/ecash/floatTopUp/EcashReceiptScreen';
export { ECashTransactionHistoryScreen } from '../screens/ecash/history/ECashTransactionHistoryScreen';
export { ECashPinVerificationScreen } from '../screens/ecash/slot/ECashPinVerificationScreen';
export { ECashSummaryScreen } from '../screens/ecash/slot/ECashSummaryScreen';
export { ECashTopUpScreen } from '../screens/ecash/slot/ECashTopUpScreen';
export { ECashVerificationScreen } from '../screens/ecash/slot/ECashVerificationScreen';
export { FloatTopupTutorialStepScreen } from '../screens/ecash/tutorial/FloatTopupTutorialStepScreen';
export { EWalletTransactionHistoryScreen } from '../screens/ewallet/history/EWalletTransactionHistoryScreen';
export { EWalletTransactionHistorySortScreen } from '../screens/ewallet/history/EWalletTransactionHistorySortScreen';
export { EWalletPayScreen } from '../screens/ewallet/pay/EWalletPayScreen';
export { EWalletEnterPinScreen } from '../screens/ewallet/pin/EWalletEnterPinScreen';
export { EwalletProfileScreen } from '../screens/ewallet/profile/EwalletProfileScreen';
export { EWalletReceiptScreen } from '../screens/ewallet/receipt/EWalletReceiptScreen';
export { SecurePinScreen } from '../screens/ewallet/securePin/SecurePinScreen';
export { EWalletTopupAutoScreen } from '../screens/ewallet/topUp/EWalletTopupAutoScreen';
export { EWalletTopupKioskScreen } from '../screens/ewallet/topUp/EWalletTopupKioskScreen';
export { EWalletTopupPinScreen } from '../screens/ewallet/topUp/EWalletTopupPinScreen';
export { EWalletTopupScreen } from '../screens/ewallet/topUp/EWalletTopupScreen';
export { EWalletTopupSelectionScreen } from '../screens/ewallet/topUp/EWalletTopupSelectionScreen';
export { EWalletTransferQrScreen } from '../screens/ewallet/transfer/EWalletTransferQrScreen';
export { EWalletTransferScreen } from '../screens/ewallet/transfer/EWalletTransferScreen';
export { EWalletTransferToScreen } from '../screens/ewallet/transfer/EWalletTransferToScreen';
export { HomeScreen } from '../screens/home/HomeScreen';
export { HotelDetailViewScreen } from '../screens/hotels/rates/HotelDetailViewScreen';
export { RateCalendarScreen } from '../screens/hotels/rates/RateCalendarScreen';
export { FilterScreen } from '../screens/hotels/rooms/FilterScreen';
export { RoomListScreen } from '../screens/hotels/rooms/RoomListScreen';
export { BookingCalendarScreen } from '../screens/hotels/search/BookingCalendarScreen';
export { HotelListingScreen } from '../screens/hotels/search/HotelListingScreen';
export { NotificationScreen } from '../screens/inbox/NotificationScreen';
export { NRICAuthScreen } from '../screens/membership/linkCard/NRICAuthScreen';
export { RewardAccountScreen } from '../screens/membership/linkCard/RewardAccountScreen';
export { RewardAccountSuccessScreen } from '../screens/membership/linkCard/RewardAccountSuccessScreen';
export { ProfileQRScreen } from '../screens/membership/memberCode/ProfileQRScreen';
export { MyRewardsScreen } from '../screens/membership/offers/MyRewardsScreen';
export { OfferWalletDetailsScreen } from '../screens/membership/offers/OfferWalletDetailsScreen';
export { TransactionViewScreen } from '../screens/membership/pointsHistory/TransactionViewScreen';
export { FirstTimeLoginPromptScreen } from '../screens/profile/completion/FirstTimeLoginPromptScreen';
export { UpdateProfileScreen } from '../screens/profile/completion/UpdateProfileScreen';
export { ChangeEmailMobileScreen } from '../screens/profile/contact/ChangeEmailMobileScreen';
export { ContactAuthDuplicateScreen } from '../screens/profile/contact/ContactAuthDuplicateScreen';
export { ProfileScreen } from '../screens/profile/overview/ProfileScreen';
export { UpdatePasswordScreen } from '../screens/profile/password/UpdatePasswordScreen';
export { CurrencySettingScreen } from '../screens/profile/settings/CurrencySettingScreen';
export { LanguageSettingScreen } from '../screens/profile/settings/LanguageSettingScreen';
export { PrivacyPolicyScreen } from '../screens/profile/settings/PrivacyPolicyScreen';
export { ZoomQRScreen } from '../screens/scanner/ZoomQRScreen';
export { ShowsTicketSelectionScreen } from '../screens/tickets/counts/ShowsTicketSelectionScreen';
export {
  LifestyleTicketSelectionScreen,
  NightLifeTicketSelectionScreen,
  TransportTicketSelectionScreen,
} from '../screens/tickets/counts/ticketSelectionScreens';
export { ShowsDateSelectionScreen } from '../screens/tickets/dates/ShowsDateSelectionScreen';
export {
  LifestyleDateSelectionScreen,
  NightLifeDateSelectionScreen,
  TransportDateSelectionScreen,
} from '../screens/tickets/dates/ticketDateScreens';
export { ThemeParkDateSelectionScreen } from '../screens/tickets/park/ThemeParkDateSelectionScreen';
export { ThemeParksBookingScreen } from '../screens/tickets/park/ThemeParksBookingScreen';
export { ThemeParkTicketSelectionScreen } from '../screens/tickets/park/ThemeParkTicketSelectionScreen';
export { TicketTypeScreen } from '../screens/tickets/park/TicketTypeScreen';
export { ThemeParkAnnualPassDetailScreen } from '../screens/tickets/passes/ThemeParkAnnualPassDetailScreen';
export {
  LifestyleProductScreen,
  NightLifesProductScreen,
  TransportProductScreen,
} from '../screens/tickets/products/productScreens';
export { ShowsProductScreen } from '../screens/tickets/products/ShowsProductScreen';
export { MyTripsDetailScreen } from '../screens/trips/detail/MyTripsDetailScreen';
export { TripPackageScreen } from '../screens/trips/itinerary/TripPackageScreen';
export { MyTripsScreenV2 } from '../screens/trips/list/MyTripsScreenV2';
export { MyTripsScreen } from '../screens/trips/olderList/MyTripsScreen';
