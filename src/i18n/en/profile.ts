/*
 * Holds the English wording for the profile, the settings, linking a card and deleting an account.
 * Most of it is constant text found by key, but the PIN hints take their limits from PAYMENT_PIN
 * when the module loads. Several sentences are cut into numbered pieces, with a separate word to
 * go between them, so a change to one piece has to be read together with its neighbours.
 */
import { PAYMENT_PIN } from '../../constants/paymentPin';

export const nonMember = {
  joinNow: 'Join Now',
  isMember: 'Already a member?',
  linkCard: 'Link Card',
};

/**
 * Prompts that interrupt a purchase or a session until the user acts: missing details, a cart that
 * would be cleared, an unverified email address or an expired login.
 */
export const org = {
  profile_incomplete_prompt_text: 'Please update your details to proceed with your purchase.',
  update_now_text: 'Update Now',
  later_text: 'Later',
  cart_not_empty: 'Your cart is not empty!',
  clear_cart_warning: 'Performing this action will clear your cart',
  verify_email_for_booking: 'Please verify your email address for us to send you booking confirmation ',
  relogin_header: 'Re-login',
  login_expired: 'Your session has expired. Please log in again.',
  relogin_proceed: 'proceed now',
  back_text: 'Back',
};

export const profileScreen = {
  my_qr_code: 'My QR',
  sign_up: 'Sign Up',
};

/**
 * The PIN hints are template strings, so the digits shown follow the shared limits: a least of 4
 * and a most of 8 would read "Enter new 4 to 8 digits PIN". The captions are joined around
 * one_text, which brings the spaces: "please select", " one ", "as your primary email address".
 * The same word completes the two account_found captions.
 */
export const settingsCard = {
  setting_text: 'Settings',
  currency_text: 'Currency',
  language_text: 'Language',
  privacy_policy_text: 'Privacy policy',
  terms_services_text: 'Terms of service',
  enter_pin_here: `Enter new ${PAYMENT_PIN.least} to ${PAYMENT_PIN.most} digits PIN`,
  enter_confirm_pin_here: `Confirm new ${PAYMENT_PIN.least} to ${PAYMENT_PIN.most} digits PIN`,
  enter_pin: 'Enter Your New PIN',
  changepin_button_text: 'Change PIN',
  legal_text: 'Legal',
  sync_email_caption1: 'You have registered multiple email address, please select',
  sync_email_caption2: 'as your primary email address',
  sync_mobile_caption1: 'You have registered multiple mobile number, please select',
  sync_mobile_caption2: 'as your primary mobile number',
  one_text: ' one ',
  account_found_caption1: 'We have found your Valmora Rewards account. To protect it, please choose',
  account_found_caption2: 'way to verify.',
  confirm_text: 'Confirm',
  face_id_text: 'FaceID Login',
  touch_id_text: 'TouchID Login',
  finger_print_text: 'Fingerprint Login',
};

/**
 * deletion_unclear is for a request whose result isn't known and must not sound like success or
 * failure; account_deleted states a certain result. The deletion texts contain line breaks that
 * fix where their lines end. Some captions lack a word between their two parts: link_card_caption1
 * ends in "can link to" and the second goes on with "online account ONLY", so " one " fits between
 * them, as it does for verify_to_signup1 and verify_to_signup2. by_submitting1 ends in a space
 * because the sentence continues.
 */
export const profile = {
  link_card_caption1: 'Please be informed that Valmora Rewards card can link to',
  link_card_caption2:
    'online account ONLY. Please enter NRIC/ Passport number that you have registered with us.',
  nric_for_msian_only: '* NRIC applicable for Malaysian ONLY',
  delete_account_text_modal:
    'Deleting your account will remove \n your account information \nfrom the mobile app. \nThis action cannot be undone.',
  delete_account_subtext_modal:
    'Please note that deleting your account \n will not cancel your Valmora Rewards membership',
  cancel_delete_modal: 'Cancel',
  confirm_delete_modal: 'Confirm',
  delete_account_main_button: 'Delete Account',
  account_deleted: 'Your account has been deleted.',
  deletion_unclear:
    'We couldn’t find out yet whether your account was deleted. If it was, the app will tell you and sign you out.',
  success_status: 'Success!',
  failed_status: 'Failed',
  link_krx: 'Link Your Card',
  mobile_text: 'Mobile',
  email_text: 'Email',
  your_name_text: 'First Name',
  family_name_text: 'Last Name',
  nationality_text: 'Nationality',
  state_region_text: 'State/ Region',
  nric_passport_text: 'NRIC/ Passport',
  nric_passport_auth_input_text: 'Enter NRIC/Passport here',
  dob_text: 'Date of Birth',
  by_submitting1: 'By submitting, I agree to the Orvanta Berhad ',
  accept_text: 'Accept',
  reject_and_close_text: 'Reject & Close',
  sign_up_krx: 'Sign Up',
  link_card_header: 'Would you like to link your Valmora Rewards account?',
  link_card_subheader: 'You can unlock more features by linking to your Valmora Rewards card.',
  verify_text: 'Verify',
  otp_timeout: 'OTP verification timeout',
  profile_text: 'Personal Info',
  form_heading: 'Profile',
  select_avater_text: 'Select your avatar',
  authentication_text: 'Authentication',
  back_to_home: 'Back to home screen',
  enter_your_email: 'Enter your email',
  enter_your_mobile: 'Enter your mobile',
  please_verify_email:
    'Please enter your email address and complete OTP verification to successfully change email address',
  please_verify_mobile:
    'Please enter your mobile number and complete OTP verification to successfully change mobile number',
  verify_to_signup1: 'Please select',
  verify_to_signup2: 'email address or mobile number to receive your OTP.',
  relogin_make_booking: 'make booking',
  as_per_nric_pp: 'As per NRIC/ passport',
  contact_confirmed: '{{contact}} is confirmed.',
  password_changed: 'Password Updated Successfully',
  invalid_nric_alert: 'Please enter a valid Malaysian NRIC to proceed',
  invalid_passport_alert: 'Please enter a valid passport number to proceed',
  complete_info_to_proceed: 'Please fill in all information to proceed',
  complete_profile_upgrade_krx: 'Please complete your details to become a Valmora Rewards member.',
  date_of_birth: 'Date of birth',
  complete_profile_header: 'Complete Your Profile',
  complete_profile_caption:
    'Please take a moment to update your information. This helps us to send you the most relevant offers.',
  skip_text: 'Skip',
};

/**
 * Labels for the old password, the new one and its repetition, followed by the button that sends
 * them.
 */
export const profileCard = {
  old_password_text: 'Old password',
  new_password_text: 'New password',
  confirm_new_password_text: 'Confirm new password',
  update_password_text: 'Update Password',
};
