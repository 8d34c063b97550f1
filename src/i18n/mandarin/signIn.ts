/*
 * Holds the Chinese wording for signing in, signing up, one-time codes and passwords. Its
 * constants are typed by the English exports, which keeps the keys equal but says nothing about
 * the wording. The password rules are spelled out in several places, as a full sentence and as
 * short list items, and have to agree. Other texts are made to be combined: field labels go into
 * validation messages, and a refusal goes in front of advice on what to do next.
 */
import type * as en from '../en/signIn';

/**
 * The limits of 8 to 15 characters with a digit, a lower-case and an upper-case letter stand in
 * `invalid_password_format`, in `passwordValidation` and again in `validation.passwordRules`;
 * change them together. The five numbered `new_password_policy_msg` parts, joined in order, give
 * exactly the sentence in `new_password_policy_msg`, split so that parts 2 and 4 can be styled
 * apart. The agreement text is split likewise, and its second half is only the full stop after the
 * highlighted words.
 */
export const auth: typeof en.auth = {
  invalid_promocode: '优惠码无效',
  invalid_password_format:
    '密码格式无效：密码长度须为8至15个字符，包含至少1个数字、1个小写字母及1个大写字母，且不可包含@ . / # & + -以外的特殊符号',
  went_wrong: '出现问题，请稍后再试。',
  invalid_dateselected: '抱歉，您所选的日期没有空房，请选择其他日期。',
  wipetable: '离开此页面将清空您的购物车，确定要离开吗？',
  oops_text: '抱歉！',
  wipecart: '更改货币将清空您的购物车，确定要更改吗？',
  camera_not_authorized: '请在设置中允许KVL手机App使用相机，以便扫描二维码',
  payment_stage: '您已进入付款阶段，无法更改此购物车',
  booking_failed: '目前无法处理您的请求，请稍后再试。',
  please_try_again: '网络连接中断，请稍后再试。',
  terms_and_conditions: '条款与细则',
  signup_i_agree_text_first_half: '我已阅读并同意遵守澜享奖赏忠诚计划的',
  signup_i_agree_text_highlight: '条款与细则',
  signup_i_agree_text_second_half: '。',
  personal_data_processing: '我声明，我已阅读并明白我的个人资料将如何处理，并同意',
  personal_data_processing_hightlight: '个人资料处理声明。',
  enter_new_password: '输入新密码',
  new_password_policy_msg: '密码不可包含空格，也不可重复使用最近3次的密码。',
  continue_text: '继续',
  password_must_contain: '密码必须包含：',
  congratulation_text: '恭喜！',
  password_update_success: '您已成功更新密码，现在可以使用新密码登录',
  login_again: '重新登录',
  password_update_login: '您的密码已更新，请使用新密码登录',
  placeHolders: {
    membership_id: '会员ID',
    new_password: '新密码',
    first_name: '名字',
    last_name: '姓氏',
    name_text: '名称',
    nric_or_passport_number: '大马身份证或护照号码',
    contact_number: '手机号码',
    email: '电邮地址',
    info_pass_holder: '请输入持票人的资料',
    salutation_text: '称谓',
  },
  passwordValidation: {
    length: '8至15个字符',
    numeric_char: '1个数字',
    lowercase_char: '1个小写字母',
    uppercase_char: '1个大写字母',
    contains_symbols: '1个符号：@./#&+-',
    new_password_policy_msg1: '密码不可包含',
    new_password_policy_msg2: '空格',
    new_password_policy_msg3: '，也不可重复使用',
    new_password_policy_msg4: '最近3次',
    new_password_policy_msg5: '的密码。',
    enterNewPwd: '输入新密码',
    invalid_symbol: '不可使用此符号',
  },
};

/**
 * `enabledBiometrics` names `{{biometryType}}` twice, and i18next fills in both. With "指纹",
 * `confirmBiometrics` reads "请验证指纹以继续", so the value has to be a bare noun such as the three login
 * labels here.
 */
export const authScreen: typeof en.authScreen = {
  mobileEmailTabHeader: '手机/电邮',
  membershipIdTabHeader: '会员ID',
  login_text: '登录',
  logout_text: '登出',
  touchIdLogin: '触控ID',
  faceIdLogin: '面容ID',
  fingerPrintLogin: '指纹',
  confirmBiometrics: '请验证{{biometryType}}以继续',
  lockedBiometrics: '尝试次数过多。请先用手机密码解锁手机后再试，或使用密码登录。',
  enabledBiometrics: '{{biometryType}}已通过验证。请先使用密码登录，之后即可使用{{biometryType}}登录',
  forgotPassword_text: '忘记密码',
  noAccount: '还没有帐号？',
  letsCreateAccount: '立即注册',
  mobileInputHint: '注：电话号码无需包括国家代码。',
};

/**
 * `signupTermsPdps` and `signupTermsPdps2` enclose the name of a document. The second part begins
 * with its own comma, so nothing is to be added between the name and it.
 */
export const signup: typeof en.signup = {
  createAccount: '注册帐号',
  signupDescKRX: '凭澜享奖赏卡在度假村内赚取及兑换积分，尊享会员礼遇。',
  signupDescORG: '注册在线帐号，轻松预订客房、演出及门票，所有行程一目了然。',
  signupFor: '注册{{signupType}}',
  signupTermsPdps: '我已阅读并同意',
  signupTermsPdps2: '，并授权Orvanta Berhad收集、使用及处理我的个人资料。',
  signupKRXHeader: '注册即表示我明确声明：',
  signupKRXPdps: '我已阅读并同意',
  signupKRXTnc: '我已阅读并同意遵守',
  createAccountButton: '注册帐号',
  accountCreated: {
    org: '在线帐号注册成功！',
    krx: '澜享奖赏帐号注册成功！',
  },
  haveAccount: '已有帐号？',
  signInCta: '在此登录',
  loginNow: '立即登录',
};

/**
 * Labels are bare nouns without a colon or a full stop, so that they also fit into `{{fieldName}}`
 * of the `validation` messages.
 */
export const input: typeof en.input = {
  phoneEmail: '电话号码/电邮地址',
  password_text: '密码',
  membershipId: '会员ID',
  confirmPassword: '确认密码',
  phoneNumber: '电话号码',
  emailAddress: '电邮地址',
  firstName: '名字',
  lastName: '姓氏',
  stateRegion_text: '州属/地区',
  stateRegion: '州属/地区',
  nricPassport_text: '身份证/护照号码',
  nricPassport: '身份证/护照号码',
  continue_text: '继续',
  country: '国家',
  nationality: '国籍',
  dob: '出生日期',
};

/**
 * With "电邮地址" as the field, `required` gives "请输入电邮地址以继续" and `invalid` gives "请输入有效的电邮地址以继续".
 * `passwordInvalid` ends in a colon because the `passwordRules` follow it as a list.
 */
export const validation: typeof en.validation = {
  required: '请输入{{fieldName}}以继续',
  invalid: '请输入有效的{{fieldName}}以继续',
  passwordMismatch: '密码不一致',
  passwordInvalid: '密码必须符合以下条件：',
  passwordRules: {
    length: '长度为8至15个字符',
    numericChar: '至少1个数字',
    lowercaseChar: '至少1个小写字母',
    uppercaseChar: '至少1个大写字母',
    allowedSpecialCharacters: '可用符号：@ . / # & + -',
    containsSymbols: '至少1个符号',
  },
};

/**
 * `channel`, `sentTo` and `didNotReceive` share the keys `email` and `mobile`, so one channel
 * value can pick the matching text in each. `tryAgainCountdown` holds the unit itself: 30 gives
 * "重新发送 (30秒)". The last three texts put `{{refusal}}` first with nothing after it, so the refusal
 * has to bring its own closing punctuation. They add that an earlier attempt may have worked,
 * since a repeat of it can be refused for that very reason.
 */
export const otp: typeof en.otp = {
  channel: {
    email: '电邮',
    mobile: '手机',
  },
  verify_mobile_header: '验证您的手机号码',
  verify_email_header: '验证您的电邮',
  sentTo: {
    email: '我们已将OTP发送至您的电邮。',
    mobile: '我们已通过短信将OTP发送给您。',
  },
  didNotReceive: {
    email: '没有收到电邮？',
    mobile: '没有收到短信？',
  },
  otpSentTo: 'OTP已发送至',
  otp_sent: 'OTP已发送。',
  enterOtpHere: '在此输入OTP',
  enterOtp: '输入OTP',
  expireIn1: 'OTP将在',
  expireIn2: '后失效',
  tryAgain_text: '重新发送',
  tryAgainCountdown: '重新发送 ({{countdownSeconds}}秒)',
  otpAuthenticationMethod: '身份验证',
  emailJunkHints: '找不到电邮？请查看您的垃圾邮件夹。',
  account_may_be_open: '{{refusal}}如果您先前的提交已成功，您可以直接登录新帐号。',
  code_may_be_used: '{{refusal}}您先前的提交可能已使用此OTP，请重新索取。',
  profile_may_show_it: '{{refusal}}如果您先前的提交已成功，您的个人资料会显示更新。',
};

/**
 * `tnc` and `roomReservationTnc` end with a full stop and the other names do not, so a sentence
 * that ends in one of those two needs none of its own.
 */
export const terms: typeof en.terms = {
  privacyPolicy: '隐私政策',
  termsOfService: '服务条款',
  pdps: '个人资料处理声明',
  tnc: '澜享奖赏忠诚计划条款与细则。',
  roomReservationTnc: '预订条款与细则。',
};

export const forgotPassword: typeof en.forgotPassword = {
  header: '忘记密码',
  caption: '如需重设密码，请输入您的电邮地址或手机号码。OTP将在数分钟内发送给您。',
  additionalSupport: '如需其他协助，请联系我们的客户服务团队。',
  cta: '与我们聊天',
};

/**
 * `may_have_worked` covers a change that was refused after an earlier attempt whose result is
 * unknown: the new password may already be valid, so the guest is told to try it first.
 */
export const updatePassword: typeof en.updatePassword = {
  password_update_login: '您的密码已更新，现在即可用它登录。',
  may_have_worked: '{{refusal}}您先前的更改可能已生效，下次登录时请先尝试新密码。',
  back_to_profile: '返回个人资料',
};
