/**
 * Holds the English wording that is not tied to one feature: results of a purchase, app and
 * version texts, errors, navigation and common buttons. These are constant objects found by key,
 * without logic. The purchase texts distinguish success, failure, acceptance for processing and a
 * result that isn't known. The last must not be shown as a failure, since the booking may exist
 * and a second try could make it twice; hence the advice to look in My Trips first.
 */
export const generalTexts = {
  buttonViewAll: 'View All',
  error_occurred_text: 'An error has occurred, please try again later.',
  select_text: 'Select',
  network: 'Network Error',
  connectionLost: 'Oops! Connection lost. Please check your Internet connection.',
  invalid_expired_show_text: 'This show is invalid/expired.',
  invalid_expired_tp_text: 'This ticket is invalid/expired.',
  bookingfailed_text: 'Booking Failed',
  acknowledgement_text: 'Acknowledgement',
  purchase_successful_text: 'Your purchase was successful!',
  purchase_unsuccessful_text: 'Your purchase was unsuccessful',
  purchase_pending_text: 'Your booking is accepted for processing',
  purchase_unclear_text: 'Your booking isn’t confirmed yet',
  booking_cancel_text: 'You have cancelled the booking.',
  booking_pending_text: 'Please check your email inbox for booking confirmation.',
  booking_failed_text: 'Payment failed, please proceed to make a new booking.',
  booking_unclear_text:
    'The connection was lost, so we don’t know yet whether your booking was made. Please look in My Trips before you book again.',
  copy_booking_summary_text: 'A copy of your booking summary and QR code have been sent to your email.',
  view_bookeditem_text: 'You can also view all of your booked item details in My Trips',
  ok_text: 'OK',
  not_available: 'Not Available',
};

/**
 * welcome_text, yourNew and kvlApp read on from one another: "Welcome", "to your new", "Valmora
 * App". nextLanguage names the language to switch to in its own script. With version 3.1 and build
 * 40, appVersion_text becomes "App version: 3.1 Build: 40".
 */
export const appTexts = {
  welcome_text: 'Welcome',
  yourNew: 'to your new',
  kvlApp: 'Valmora App',
  kvlMobileApp: 'Solvane Valmora mobile app',
  kvl: 'Solvane Valmora',
  copyrightDisclaimer: '© 2022 Orvanta Berhad 202200000001 (0000001-X)',
  allRightsReserved: 'All rights reserved.',
  nextLanguage: '中文',
  appVersion_text: 'App version: {{appVersion}} Build: {{buildNumber}}',
  updateNow: 'Update Now',
  update_text: 'Update',
  refresh_text: 'Refresh',
  visitOrvanta: 'Visit our website',
  alert_error_text: 'Error',
  view_all: 'View all ',
  return_home: 'Home',
};

/**
 * no_confirmation tells the user to simply try again, so it suits requests that do no harm when
 * repeated. For a booking with no answer, booking_unclear_text in generalTexts gives the opposite
 * advice.
 */
export const error = {
  noInternet:
    "It seems that your phone can't connect to the server right now. Please check if your phone is connected to the internet or try again later.",
  scheduledMaintenance_text: 'Scheduled maintenance in progress',
  backShortly: "We'll be back shortly",
  newUpdateAvailable: 'A new version of the Solvane Valmora app is available',
  no_confirmation: 'No confirmation came. Please check your Internet connection, then simply try again.',
  defaultErrorMessage: 'Something went wrong, please try again later.',
  booking_system_busy: 'Our booking system is busy at the moment. Please try again later.',
};

export const contact = {
  header: 'Reach out to us:',
  contact_messenger_label: 'Chat with T.A.V.I',
  security_hotline_header: 'Security Watch Helplines',
  security_hotline_contact_header: 'For immediate assistance, please contact:',
  contact_text: 'Contact',
};

export const home = {
  buttonViewMore: 'More >>',
};

/**
 * The parts of one prompt for people who open a members' deal without being a member: title,
 * message and the two buttons.
 */
export const contentDetails = {
  memberExclusiveTitle: 'Not a member yet?',
  memberExclusiveMessage:
    'You are viewing a Valmora Rewards member exclusive deal. Sign up to unlock this promotion!',
  signupButton: 'Sign up now',
  cancelButton: 'Cancel',
};

/**
 * The line break in transactionHistoryEwallet splits that title over two lines; the other titles
 * have none.
 */
export const navbar = {
  sort_filter: 'Sort and Filter',
  transactions_text: 'Transactions',
  zin_qr: 'Zin QR',
  transactionHistoryEwallet: 'Transaction\nHistory',
  notification_text: 'Notification',
  myrewards: 'My Rewards',
  my_trips: 'My Trips',
};

export const tabBar = {
  home: 'Home',
  booking: 'Booking',
  profile: 'Profile',
};

export const button = {
  close_text: 'Close',
  logout_text: 'Logout',
  verify_text: 'Verify',
  confirm_text: 'Confirm',
  next_text: 'Next',
  readMore: 'Read more',
  go_back: 'Go back',
  yes_text: 'Yes',
  no_skip_text: 'No. Skip this.',
  login_now: 'Login Now',
};

export const buttonLabels = {
  next_pass_holder: 'Next Pass Holder',
};

/**
 * onlineAccount is in lower case, so it reads properly in the middle of a sentence but not as a
 * heading.
 */
export const brand = {
  valmoraRewards: 'Valmora Rewards',
  onlineAccount: 'online account',
};

/**
 * Joining words with a space on both sides, so that the pieces around them need none: "email", "
 * and ", "mobile" gives "email and mobile".
 */
export const misc = {
  and: ' and ',
  one: ' one ',
};

/**
 * The two marking labels name the state that a message will get, not the one it has.
 */
export const inbox = {
  noNotificationTitle: 'No notifications yet.',
  noNotificationMessage: 'All notifications will appear here.',
  markAsRead: 'Mark As Read',
  markAsUnread: 'Mark As Unread',
  delete: 'Delete',
};
