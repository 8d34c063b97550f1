/**
 * Every route of the app by table and key. Screens navigate with these entries and never spell a
 * route name. `screen` is a name of the screen index, so that this file imports no screen.
 * The order of a table is its navigator's order: the first entry is the first screen.
 */
export const ROOT_NAV = {
  splashScreen: { routeName: 'splash-screen', screen: 'SplashScreen' },
  welcomeScreen: { routeName: 'welcome-screen', screen: 'WelcomeScreen' },
  errorScreen: { routeName: 'error-screen', screen: 'ErrorScreen' },
} as const;

/** The routes of a visitor who is not signed in. */
export const AUTH_NAV = {
  signinScreen: { routeName: 'signin-screen', screen: 'SignInScreen', options: { animation: 'fade' } },
  forgotPasswordScreen: { routeName: 'forgot-password-screen', screen: 'ForgotPasswordScreen' },
  signupScreen: { routeName: 'signup-screen', screen: 'SignUpScreen' },
  authOtpScreen: { routeName: 'auth-otp-screen', screen: 'OtpScreen' },
  signUpOtpMethodScreen: { routeName: 'signup-otp-method-screen', screen: 'SignUpOtpMethodScreen' },
  signupSuccessScreen: { routeName: 'signup-success-screen', screen: 'SignUpSuccessScreen' },
  newPasswordScreen: { routeName: 'new-password-screen', screen: 'NewPasswordScreen' },
  newPasswordSuccessScreen: { routeName: 'new-password-success-screen', screen: 'NewPasswordSuccessScreen' },
} as const;

/**
 * The root's route for the tabs, kept out of ROOT_NAV and out of StackRoute, so goTo does not
 * accept it. `bookingStack`, `resetTabs` and `endOnHomePage` search the root state for this route
 * name to reach the state of the tabs beneath. They find nothing when the tabs lie under another
 * name, so both must change together.
 */
export const MAIN_TAB = {
  routeName: 'main-tab',
  screen: 'MainTabNavigator',
  options: { animation: 'fade' },
} as const;

/**
 * The order here is that of the bar, and the first tab is the one shown at the start. `labelKey`
 * is translated at each drawing for both the label and its accessibility text. MainTabNavigator
 * takes the component from its own LOOKS table by `routeName`, not from `screen`. A key may differ
 * from its route name: `profileScreen` stands for 'profile-tab', while the entry of that key in
 * the home and profile tables is 'profile-screen'.
 */
export const MAIN_TAB_NAV = {
  homeTab: { routeName: 'home-tab', screen: 'HomeStackNavigator', labelKey: 'tabBar.home' },
  bookingTab: { routeName: 'booking-tab', screen: 'BookingStackNavigator', labelKey: 'tabBar.booking' },
  profileScreen: { routeName: 'profile-tab', screen: 'ProfileStackNavigator', labelKey: 'tabBar.profile' },
} as const;

/**
 * `homeScreen` has to stay first: openInItsTab puts the first entry beneath the others, and
 * endOnHomePage keeps the lowest screen as the front page. Several route names are in the profile
 * table too, such as 'privacy-policy-screen', and goTo opens these in whichever of the two tabs is
 * in front. Names that differ by a letter are not shared: 'language-settings-screen' here and
 * 'language-setting-screen' there draw the same screen, but going to the profile's entry from the
 * home tab changes tabs.
 */
export const HOME_STACK_NAV = {
  homeScreen: { routeName: 'home-screen', screen: 'HomeScreen' },
  ewalletProfileScreen: { routeName: 'ewallet-profile-screen', screen: 'EwalletProfileScreen' },
  contentDetailScreen: { routeName: 'content-detail-screen', screen: 'ContentDetailScreen' },
  contentShowcaseScreen: { routeName: 'content-showcase-screen', screen: 'ContentShowCaseScreen' },
  notificationScreen: { routeName: 'notification-screen', screen: 'NotificationScreen' },
  ewalletpayScreen: { routeName: 'ewallet-pay-screen', screen: 'EWalletPayScreen' },
  ewalletTopupSelectionScreen: {
    routeName: 'ewallet-topup-selection-screen',
    screen: 'EWalletTopupSelectionScreen',
  },
  ewalletTransactionHistoryScreen: {
    routeName: 'ewallet-transaction-history-screen',
    screen: 'EWalletTransactionHistoryScreen',
  },
  ewalletTransferScreen: { routeName: 'ewallet-transfer-screen', screen: 'EWalletTransferScreen' },
  ewalletTransferToScreen: { routeName: 'ewallet-transfer-to-screen', screen: 'EWalletTransferToScreen' },
  ewalletTransferQrScreen: { routeName: 'ewallet-transfer-qr-screen', screen: 'EWalletTransferQrScreen' },
  ewalletTopUpPinScreen: { routeName: 'ewallet-topup-pin-screen', screen: 'EWalletTopupPinScreen' },
  ewalletTopupScreen: { routeName: 'ewallet-topup-screen', screen: 'EWalletTopupScreen' },
  ewalletTopupKioskScreen: { routeName: 'ewallet-topup-kiosk-screen', screen: 'EWalletTopupKioskScreen' },
  contactAuthActivationScreen: {
    routeName: 'contact-auth-activation-screen',
    screen: 'ContactAuthActivationScreen',
  },
  ewalletEnterPinScreen: { routeName: 'ewallet-enter-pin-screen', screen: 'EWalletEnterPinScreen' },
  ewalletActivationScreen: { routeName: 'ewallet-activation-screen', screen: 'EWalletActivationScreen' },
  ewalletAutoTopupScreen: { routeName: 'ewallet-auto-topup-screen', screen: 'EWalletTopupAutoScreen' },
  eWalletTransactionHistorySortScreen: {
    routeName: 'ewallet-transaction-history-sort-screen',
    screen: 'EWalletTransactionHistorySortScreen',
  },
  eWalletSecurePinScreen: { routeName: 'secure-pin-screen', screen: 'SecurePinScreen' },
  ewalletReceiptScreen: { routeName: 'ewallet-receipt-screen', screen: 'EWalletReceiptScreen' },
  myRewardsScreen: { routeName: 'my-rewards-screen', screen: 'MyRewardsScreen' },
  myTripsScreen: { routeName: 'my-trips-screen', screen: 'MyTripsScreenV2' },
  myTripsDetailScreen: { routeName: 'my-trips-detail-screen', screen: 'MyTripsDetailScreen' },
  digitalKeyScreen: { routeName: 'digital-key-screen', screen: 'DigitalKeyScreen' },
  offerWalletDetailScreen: { routeName: 'offer-wallet-detail-screen', screen: 'OfferWalletDetailsScreen' },
  tripPackageScreen: { routeName: 'trip-package-screen', screen: 'TripPackageScreen' },
  checkInQueueScreen: { routeName: 'check-in-queue-screen', screen: 'CheckInQueueScreen' },
  checkInConfirmationScreen: {
    routeName: 'check-in-confirmation-screen',
    screen: 'CheckInConfirmationScreen',
  },
  currencySettingsScreen: { routeName: 'currency-settings-screen', screen: 'CurrencySettingScreen' },
  checkoutScreen: { routeName: 'checkout-screen', screen: 'CheckOutScreen' },
  privacyPolicyScreen: { routeName: 'privacy-policy-screen', screen: 'PrivacyPolicyScreen' },
  checkInTab: { routeName: 'check-in-tab', screen: 'NewCheckInScreen' },
  specialRequestTab: { routeName: 'special-request-tab', screen: 'SpecialRequestScreen' },
  newSpecialRequestTab: { routeName: 'new-special-request-tab', screen: 'NewSpecialRequestScreen' },
  checkInPaymentTab: { routeName: 'checkin-payment-tab', screen: 'CheckInPaymentScreen' },
  checkInSummaryTab: { routeName: 'checkin-summary-tab', screen: 'CheckInSummaryScreen' },
  languageSettings: { routeName: 'language-settings-screen', screen: 'LanguageSettingScreen' },
  updatePassword: { routeName: 'update-password-screen', screen: 'UpdatePasswordScreen' },
  contactAuth: { routeName: 'contact-auth-screen', screen: 'ContactAuthScreen' },
  rewardAccountScreen: { routeName: 'reward-account-screen', screen: 'RewardAccountScreen' },
  nricAuthScreen: { routeName: 'nric-auth-screen', screen: 'NRICAuthScreen' },
  profileScreen: { routeName: 'profile-screen', screen: 'ProfileScreen' },
  rewardAccountSuccessScreen: {
    routeName: 'reward-account-success-screen',
    screen: 'RewardAccountSuccessScreen',
  },
  otpViewScreen: { routeName: 'otp-view-screen', screen: 'OtpScreen' },
  changeEmailMobileScreen: { routeName: 'change-email-mobile-screen', screen: 'ChangeEmailMobileScreen' },
  signupSuccessScreen: { routeName: 'signup-success-screen', screen: 'SignUpSuccessScreen' },
  ewalletTermCondition: { routeName: 'ewallet-termcondition-screen', screen: 'EWalletTermConditionScreen' },
  zoomQRscreen: { routeName: 'zoom-qr-screen', screen: 'ZoomQRScreen' },
  checkinPostPaymentScreen: { routeName: 'check-in-post-payment-screen', screen: 'CheckinPostPaymentScreen' },
  firstTimeLoginPromptScreen: {
    routeName: 'firstTime-login-prompt-screen',
    screen: 'FirstTimeLoginPromptScreen',
  },
  updateProfileScreen: { routeName: 'update-profile-screen', screen: 'UpdateProfileScreen' },
} as const;

/**
 * None of these route names is in another table, so goTo from the home or profile tab leads over
 * to the booking tab. The first entry, 'book-tab', is the page of categories that
 * resetBookingStack puts beneath its steps; it is not the tab itself, which is 'booking-tab' in
 * MAIN_TAB_NAV under the same key. closeBookingPages keeps 'calendar-tab' only when it is the
 * second screen: with categories, calendar, hotel list and room list open, the index is 3, one is
 * kept above the first, and 3 - 1 = 2 pages are closed.
 */
export const BOOKING_STACK_NAV = {
  bookingTab: { routeName: 'book-tab', screen: 'BookingCategoryScreen' },
  calendarTab: { routeName: 'calendar-tab', screen: 'BookingCalendarScreen' },
  hotelListTab: { routeName: 'hotel-list-tab', screen: 'HotelListingScreen' },
  roomListTab: { routeName: 'room-list-tab', screen: 'RoomListScreen' },
  hotelDetailTab: { routeName: 'hotel-detail-tab', screen: 'HotelDetailViewScreen' },
  priceSubtotalTab: { routeName: 'price-subtotal-tab', screen: 'PriceSubtotalScreen' },
  summaryTab: { routeName: 'summary-tab', screen: 'SummaryScreen' },
  showsProductTab: { routeName: 'shows-product-tab', screen: 'ShowsProductScreen' },
  showsDateTab: { routeName: 'shows-date-tab', screen: 'ShowsDateSelectionScreen' },
  showsTicketTab: { routeName: 'shows-ticket-tab', screen: 'ShowsTicketSelectionScreen' },
  lifestyleProductTab: { routeName: 'lifestyle-product-tab', screen: 'LifestyleProductScreen' },
  lifestyleDateTab: { routeName: 'lifestyle-date-tab', screen: 'LifestyleDateSelectionScreen' },
  lifestyleTicketTab: { routeName: 'lifestyle-ticket-tab', screen: 'LifestyleTicketSelectionScreen' },
  nightlifesProductTab: { routeName: 'nightlifes-product-tab', screen: 'NightLifesProductScreen' },
  nightlifesDateTab: { routeName: 'nightlifes-date-tab', screen: 'NightLifeDateSelectionScreen' },
  nightlifesTicketTab: { routeName: 'nightlifes-ticket-tab', screen: 'NightLifeTicketSelectionScreen' },
  transportProductTab: { routeName: 'transport-product-tab', screen: 'TransportProductScreen' },
  transportDateTab: { routeName: 'transport-date-tab', screen: 'TransportDateSelectionScreen' },
  transportTicketTab: { routeName: 'transport-ticket-tab', screen: 'TransportTicketSelectionScreen' },
  themeparkBookingTab: { routeName: 'themepark-booking-tab', screen: 'ThemeParksBookingScreen' },
  ticketTypeTab: { routeName: 'ticket-type-tab', screen: 'TicketTypeScreen' },
  themeparkDateTab: { routeName: 'themepark-date-tab', screen: 'ThemeParkDateSelectionScreen' },
  themeparkticketTab: { routeName: 'themepark-ticket-tab', screen: 'ThemeParkTicketSelectionScreen' },
  rateCalendarTab: { routeName: 'rate-calendar-tab', screen: 'RateCalendarScreen' },
  filterTab: { routeName: 'filter-tab', screen: 'FilterScreen' },
  membershipPromptTab: { routeName: 'membership-prompt-tab', screen: 'MembershipPromptScreen' },
  BookingFailedTab: { routeName: 'booking-failed-tab', screen: 'BookingFailedScreen' },
  BookingConfirmationTab: { routeName: 'booking-confirmation-tab', screen: 'BookingConfirmationScreen' },
  AnnualPassDetailTab: { routeName: 'annual-pass-detail-tab', screen: 'ThemeParkAnnualPassDetailScreen' },
} as const;

/**
 * 'profile-screen' is first here but also a later entry of the home table. From the home tab, goTo
 * therefore opens it above the home page, while openInItsTab brings the profile tab to the front.
 * openInItsTab tells the tables apart by the entry object itself, not by its name, so an entry
 * must be passed on as it stands: a copy with the same fields belongs to no table, and nothing
 * would open.
 */
export const PROFILE_STACK_NAV = {
  profileScreen: { routeName: 'profile-screen', screen: 'ProfileScreen' },
  currencySettingScreen: { routeName: 'currency-setting-screen', screen: 'CurrencySettingScreen' },
  languageSettingScreen: { routeName: 'language-setting-screen', screen: 'LanguageSettingScreen' },
  zoomQRScreen: { routeName: 'zoom-qr-screen', screen: 'ZoomQRScreen' },
  transactionViewScreen: { routeName: 'transaction-view-screen', screen: 'TransactionViewScreen' },
  changeEmailMobileScreen: { routeName: 'change-email-mobile-screen', screen: 'ChangeEmailMobileScreen' },
  privacyPolicyScreen: { routeName: 'privacy-policy-screen', screen: 'PrivacyPolicyScreen' },
  rewardAccountScreen: { routeName: 'reward-account-screen', screen: 'RewardAccountScreen' },
  nricAuthScreen: { routeName: 'nric-auth-screen', screen: 'NRICAuthScreen' },
  updatePasswordScreen: { routeName: 'update-password-screen', screen: 'UpdatePasswordScreen' },
  profileQRScreen: { routeName: 'profile-qr-screen', screen: 'ProfileQRScreen' },
  contactAuthActivationScreen: {
    routeName: 'contact-auth-activation-screen',
    screen: 'ContactAuthActivationScreen',
  },
  contactAuthScreen: { routeName: 'contact-auth-screen', screen: 'ContactAuthScreen' },
  otpViewScreen: { routeName: 'otp-view-screen', screen: 'OtpScreen' },
  ewalletActivationScreen: { routeName: 'ewallet-activation-screen', screen: 'EWalletActivationScreen' },
  ewalletTermConditionScreen: {
    routeName: 'ewallet-termcondition-screen',
    screen: 'EWalletTermConditionScreen',
  },
  ewalletProfileScreen: { routeName: 'ewallet-profile-screen', screen: 'EwalletProfileScreen' },
  securePinScreen: { routeName: 'secure-pin-screen', screen: 'SecurePinScreen' },
  ecashBalanceScreen: { routeName: 'ecash-balance-screen', screen: 'ECashBalanceScreen' },
  floatTopupTutorialScreen: {
    routeName: 'float-topup-tutorial-screen',
    screen: 'FloatTopupTutorialStepScreen',
  },
  ecashVerificationScreen: { routeName: 'ecash-verification-screen', screen: 'ECashVerificationScreen' },
  ecashFloatTopupScreen: { routeName: 'ecash-float-topup-screen', screen: 'ECashFloatTopupScreen' },
  ecashReceiptScreen: { routeName: 'ecash-receipt-screen', screen: 'EcashReceiptScreen' },
  ecashTransactionHistoryScreen: {
    routeName: 'ecash-transaction-history-screen',
    screen: 'ECashTransactionHistoryScreen',
  },
  rewardAccountSuccessScreen: {
    routeName: 'reward-account-success-screen',
    screen: 'RewardAccountSuccessScreen',
  },
  passwordUpdatedSuccessScreen: {
    routeName: 'password-updated-success-screen',
    screen: 'PasswordUpdatedSuccessScreen',
  },
  ContactAuthDuplicateScreen: {
    routeName: 'contact-auth-duplicate-screen',
    screen: 'ContactAuthDuplicateScreen',
  },
  ecashTopUpScreen: { routeName: 'ecash-topup-screen', screen: 'ECashTopUpScreen' },
  ecashPinVerificationScreen: {
    routeName: 'ecash-pin-verification-screen',
    screen: 'ECashPinVerificationScreen',
  },
  ecashSummaryScreen: { routeName: 'ecash-summary-screen', screen: 'ECashSummaryScreen' },
} as const;

/**
 * The union of a table's entries. It relies on `as const` at the tables: without it each
 * `routeName` would be a plain string, and ParamsOf could no longer pick the parameters that
 * belong to a route.
 */
type EntryOf<Table> = Table[keyof Table];

/**
 * What goTo and its relatives accept. The entries of AUTH_NAV are included, but no tab holds them:
 * they open only while the present stack has a route of that name, and otherwise openInItsTab
 * finds no table and returns. 'signup-success-screen' is in the home table as well, so the
 * AUTH_NAV entry also works while the home stack is in front.
 */
export type StackRoute =
  | EntryOf<typeof AUTH_NAV>
  | EntryOf<typeof HOME_STACK_NAV>
  | EntryOf<typeof BOOKING_STACK_NAV>
  | EntryOf<typeof PROFILE_STACK_NAV>;
/**
 * Kept apart from StackRoute, so a tab goes to goToTab, which shows it as it was left, and a
 * screen goes to goTo.
 */
export type TabRoute = EntryOf<typeof MAIN_TAB_NAV>;
/**
 * The names that ParamsOf looks up in RouteParams. A name that stands in two tables is one member
 * here, so its parameters are the same in both tabs. Tab names such as 'home-tab' are not among
 * them.
 */
export type RouteName = StackRoute['routeName'];
/**
 * Fewer than the routes, since routes can share a screen: 'auth-otp-screen' and 'otp-view-screen'
 * both draw OtpScreen. The root's screens and the navigators of the tabs are left out.
 */
export type ScreenName = StackRoute['screen'];
