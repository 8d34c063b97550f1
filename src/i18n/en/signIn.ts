/**
 * Holds the English wording for logging in, signing up, one-time passwords and changing a
 * password. The texts are constants found by key, with double braces where a value is filled in.
 * The password rule of 8 to 15 characters is worded here in invalid_password_format and
 * passwordValidation, and again in validation.passwordRules, so a new limit has to be entered in
 * all three. None of these texts checks a password. The five numbered policy pieces, joined in
 * order, give exactly the sentence in new_password_policy_msg, so those must change together too.
 */
export const auth = {
  invalid_promocode: 'Invalid Promo Code',
  invalid_password_format:
    'Invalid password format：Passwords must be between 8 to 15 characters long, have at least 1 number, at least 1 lowercase alphabet, 1 uppercase alphabet and shall not contain special characters other than @ . / # & + -',
  went_wrong: 'Something went wrong, please try again later.',
  invalid_dateselected: 'Sorry, no room is available for the selected date, please try another date.',
  wipetable: 'Your cart will be clear if you leave this page, are you sure about this?',
  oops_text: 'Oops!',
  wipecart: 'Your cart will be clear if you change the currency, are you sure about this?',
  camera_not_authorized:
    'Please allow Valmora App to use your device camera in Settings in order to use this QR scanner',
  payment_stage: 'Sorry, you are not allow to edit this cart as you are already at payment stage',
  booking_failed: 'Sorry, your request could not be processed at the moment. Please try again later.',
  please_try_again: 'Connection has lost, Please Try Again Later.',
  terms_and_conditions: 'Terms & Conditions',
  signup_i_agree_text_first_half: 'I have read and agree to abide by the',
  signup_i_agree_text_highlight: ' Terms & Conditions ',
  signup_i_agree_text_second_half: 'of the Valmora Rewards Loyalty Programme.',
  personal_data_processing:
    'I declare that I have read and understood how my personal data is processed, and consent to it as set out in the',
  personal_data_processing_hightlight: 'Personal Data Processing Statement.',
  enter_new_password: 'Enter Your New Password',
  new_password_policy_msg: 'You must not use blank space or reuse your previous 3 passwords.',
  continue_text: 'CONTINUE',
  password_must_contain: 'Password must contain:',
  congratulation_text: 'Congratulations!',
  password_update_success:
    'You have successfully updated your password. You may now login with your new password',
  login_again: 'Login Again',
  password_update_login: 'Your password has been updated. Please login using your new password',
  placeHolders: {
    membership_id: 'Membership ID',
    new_password: 'New Password',
    first_name: 'First name',
    last_name: 'Last name',
    name_text: 'Name',
    nric_or_passport_number: 'Malaysian NRIC or Passport No.',
    contact_number: 'Mobile number',
    email: 'Email address',
    info_pass_holder: "Please enter the pass holder's details",
    salutation_text: 'Salutation',
  },
  passwordValidation: {
    length: '8 to 15 characters',
    numeric_char: '1 number',
    lowercase_char: '1 lowercase',
    uppercase_char: '1 uppercase',
    contains_symbols: '1 symbol: @./#&+-',
    new_password_policy_msg1: 'You must not use ',
    new_password_policy_msg2: 'blank space ',
    new_password_policy_msg3: 'or reuse your ',
    new_password_policy_msg4: 'previous 3 ',
    new_password_policy_msg5: 'passwords.',
    enterNewPwd: 'Enter new password',
    invalid_symbol: 'This symbol is not allowed',
  },
};

/**
 * enabledBiometrics uses biometryType twice and needs it once: "Face ID" gives "Face ID verified.
 * Please login with your password before using Face ID to login". lockedBiometrics covers too many
 * failed attempts and offers two ways on, unlocking the phone by its code or using the password.
 */
export const authScreen = {
  mobileEmailTabHeader: 'Mobile/ Email',
  membershipIdTabHeader: 'Membership ID',
  login_text: 'Login',
  logout_text: 'Logout',
  touchIdLogin: 'Touch ID',
  faceIdLogin: 'Face ID',
  fingerPrintLogin: 'Fingerprint',
  confirmBiometrics: 'Confirm {{biometryType}} to continue',
  lockedBiometrics:
    'There were too many attempts. Unlock your phone with its code, then try again, or log in with your password.',
  enabledBiometrics:
    '{{biometryType}} verified. Please login with your password before using {{biometryType}} to login',
  forgotPassword_text: 'Forgot password',
  noAccount: "Don't have an account yet?",
  letsCreateAccount: "Let's create one",
  mobileInputHint: 'Note: Phone number without the country code.',
};

/**
 * There are two kinds of account, and their texts are told apart by ORG and KRX in the
 * descriptions and by org and krx under accountCreated. The consent sentences stop where the name
 * of a document belongs: signupTermsPdps, then "Personal Data Processing Statement", then
 * signupTermsPdps2 make one sentence. The spaces at the cuts keep the words apart.
 */
export const signup = {
  createAccount: 'Create an account',
  signupDescKRX:
    'Earn and redeem points, and enjoy member privileges across the resort with a Valmora Rewards card.',
  signupDescORG:
    'Book rooms, shows and tickets, and keep all your trips in one place with an online account.',
  signupFor: 'Sign up for {{signupType}}',
  signupTermsPdps: 'I consent to the collection, use and processing of my personal data as set out in the ',
  signupTermsPdps2: ' of Orvanta Berhad.',
  signupKRXHeader: 'By signing up, I hereby expressly declare that:',
  signupKRXPdps:
    'I have read and understood, and consent to the processing of my personal data as set out in, the ',
  signupKRXTnc: 'I have read and agree to be bound by the ',
  createAccountButton: 'Create Account',
  accountCreated: {
    org: 'Online Account created!',
    krx: 'Valmora Rewards account created!',
  },
  haveAccount: 'Already have an account?',
  signInCta: 'Sign in here',
  loginNow: 'Login Now',
};

/**
 * Field labels without closing punctuation, so they can also serve inside a sentence. State and
 * NRIC labels exist under two keys each, with and without _text, and both should keep the same
 * wording.
 */
export const input = {
  phoneEmail: 'Phone Number/ Email Address',
  password_text: 'Password',
  membershipId: 'Membership ID',
  confirmPassword: 'Confirm Password',
  phoneNumber: 'Phone Number',
  emailAddress: 'Email Address',
  firstName: 'First Name',
  lastName: 'Last Name',
  stateRegion_text: 'State/ Region',
  stateRegion: 'State/ Region',
  nricPassport_text: 'NRIC/ Passport',
  nricPassport: 'NRIC/ Passport',
  continue_text: 'Continue',
  country: 'Country',
  nationality: 'Nationality',
  dob: 'Date of Birth',
};

/**
 * The first two messages work for different fields through fieldName: "Email Address" gives
 * "Please enter Email Address to proceed" when it is missing and "Please enter a valid Email
 * Address to proceed" when it is wrong. passwordRules lists the criteria that passwordInvalid
 * announces with its colon.
 */
export const validation = {
  required: 'Please enter {{fieldName}} to proceed',
  invalid: 'Please enter a valid {{fieldName}} to proceed',
  passwordMismatch: 'Passwords do not match',
  passwordInvalid: 'Password must meet below criteria:',
  passwordRules: {
    length: 'At least 8 to 15 characters',
    numericChar: 'At least 1 number',
    lowercaseChar: 'At least 1 lowercase alphabet',
    uppercaseChar: 'At least 1 uppercase alphabet',
    allowedSpecialCharacters: 'Allowed symbols: @ . / # & + -',
    containsSymbols: 'At least 1 symbol',
  },
};

/**
 * channel, sentTo and didNotReceive have the same two keys, email and mobile, so one channel value
 * picks the matching text from all three; a further channel would need an entry in each. With 30
 * seconds left, tryAgainCountdown reads "Try again in (30s)". The last three texts put the reason
 * for a refusal first and then warn that an earlier try may have succeeded, because a refusal of
 * the second try doesn't prove that the first one failed.
 */
export const otp = {
  channel: {
    email: 'Email',
    mobile: 'Mobile',
  },
  verify_mobile_header: 'Verify your mobile',
  verify_email_header: 'Verify your email',
  sentTo: {
    email: 'We just sent you an email for verification.',
    mobile: 'We just sent you a SMS for verification.',
  },
  didNotReceive: {
    email: "Didn't receive an email?",
    mobile: "Didn't receive a SMS?",
  },
  otpSentTo: 'An OTP has been sent to',
  otp_sent: 'Your OTP has been sent.',
  enterOtpHere: 'Enter OTP here',
  enterOtp: 'Enter OTP',
  expireIn1: 'OTP will expire in',
  expireIn2: '',
  tryAgain_text: 'Try again',
  tryAgainCountdown: 'Try again in ({{countdownSeconds}}s)',
  otpAuthenticationMethod: 'Authentication',
  emailJunkHints: "Can't find the email? Please check your spam or junk folder.",
  account_may_be_open: '{{refusal}} If your earlier try has worked, you can log in with your new account.',
  code_may_be_used: '{{refusal}} Your earlier try may have used up this OTP. Please ask for another one.',
  profile_may_show_it: '{{refusal}} If your earlier try has worked, your profile shows it.',
};

/**
 * Names of documents to put into consent sentences. tnc and roomReservationTnc bring their own
 * full stop and so belong at the end; pdps has none, so the sentence can go on after it.
 */
export const terms = {
  privacyPolicy: 'Privacy policy',
  termsOfService: 'Terms of service',
  pdps: 'Personal Data Processing Statement',
  tnc: 'Terms and Conditions of the Valmora Rewards Loyalty Programme.',
  roomReservationTnc: 'Reservation Terms and Conditions.',
};

export const forgotPassword = {
  header: 'Forgot Password',
  caption:
    'To reset your password, please enter your email address or mobile number. An OTP will be sent to you within a few minutes.',
  additionalSupport: 'For additional support, please contact our customer support team.',
  cta: 'Chat with us',
};

/**
 * password_update_login also exists in auth with other words, so the group decides which one
 * appears. may_have_worked is for a refused repeat after a try without a clear result: it shows
 * the refusal, then suggests the new password, since that may already be in force.
 */
export const updatePassword = {
  password_update_login: 'Your password has been updated. You may use it now to log in.',
  may_have_worked:
    '{{refusal}} Your earlier try may have worked. Please try the new password at your next login.',
  back_to_profile: 'Back to profile',
};
