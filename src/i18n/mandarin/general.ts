/*
 * Holds the Chinese wording that is shared across the app: purchase outcomes, errors, navigation,
 * buttons and the inbox. As in the other Chinese modules, the English exports are imported as
 * types only and fix the keys of each constant. Several texts quote a label or a name that is
 * defined elsewhere in this module. Those are plain copies, not references, so a new wording has
 * to be carried to each place by hand.
 */
import type * as en from '../en/general';

/**
 * A purchase can end as successful, unsuccessful, pending or unclear, each with its own title.
 * `booking_unclear_text` asks the guest to look in “我的行程” before booking again, since the first
 * attempt may have gone through and a second would then book twice. That name is the label in
 * `navbar.my_trips`, and `view_bookeditem_text` quotes it as well.
 */
export const generalTexts: typeof en.generalTexts = {
  buttonViewAll: '查看全部',
  error_occurred_text: '发生错误，请稍后再试。',
  select_text: '请选择',
  network: '网络错误',
  connectionLost: '网络连接中断，请检查您的网络设置。',
  invalid_expired_show_text: '此演出无效或已过期。',
  invalid_expired_tp_text: '此门票无效或已过期。',
  bookingfailed_text: '预订失败',
  acknowledgement_text: '受理确认',
  purchase_successful_text: '购买成功！',
  purchase_unsuccessful_text: '购买未成功',
  purchase_pending_text: '您的预订正在处理中',
  purchase_unclear_text: '您的预订尚未确认',
  booking_cancel_text: '您已取消此预订。',
  booking_pending_text: '预订确认信将发送至您的电邮，请查收。',
  booking_failed_text: '付款失败，请重新预订。',
  booking_unclear_text: '网络连接中断，暂时无法确认预订是否成功。再次预订前，请先在“我的行程”中查看。',
  copy_booking_summary_text: '预订摘要及二维码已发送至您的电邮。',
  view_bookeditem_text: '您也可以在“我的行程”查看所有预订详情',
  ok_text: 'OK',
  not_available: '暂无资料',
};

/**
 * `kvl` is empty on purpose: the lookup test expects '' for it in Chinese. A removed key would
 * bring up the English text instead. In `appVersion_text`, version 3.1 and build 42 give
 * "App版本：3.1 构建号：42".
 */
export const appTexts: typeof en.appTexts = {
  welcome_text: '欢迎使用',
  yourNew: '全新的',
  kvlApp: 'KVL App',
  kvlMobileApp: 'KVL手机App',
  kvl: '',
  copyrightDisclaimer: '© 2022 Orvanta Berhad 202200000001 (0000001-X)',
  allRightsReserved: '版权所有。',
  nextLanguage: 'EN',
  appVersion_text: 'App版本：{{appVersion}} 构建号：{{buildNumber}}',
  updateNow: '立即更新',
  update_text: '更新',
  refresh_text: '刷新',
  visitOrvanta: '浏览我们的网站',
  alert_error_text: '错误',
  view_all: '查看全部',
  return_home: '主页',
};

/**
 * `no_confirmation` tells the guest simply to try again, so it suits only actions that do no harm
 * when done twice. For a booking, `booking_unclear_text` asks for a look at the trips first.
 */
export const error: typeof en.error = {
  noInternet: '您的手机目前无法连接服务器。请检查网络连接或稍后再试。',
  scheduledMaintenance_text: '系统例行维修中',
  backShortly: '我们将尽快恢复服务',
  newUpdateAvailable: '索凡澜岫App已推出新版本',
  no_confirmation: '未收到确认。请检查网络连接，然后重试即可。',
  defaultErrorMessage: '出现问题，请稍后再试。',
  booking_system_busy: '我们的预订系统目前繁忙，请稍后再试。',
};

export const contact: typeof en.contact = {
  header: '联系我们：',
  contact_messenger_label: '与T.A.V.I聊天',
  security_hotline_header: '保安热线',
  security_hotline_contact_header: '如需即时协助，请联系：',
  contact_text: '联系方式',
};

export const home: typeof en.home = {
  buttonViewMore: '更多 >>',
};

export const contentDetails: typeof en.contentDetails = {
  memberExclusiveTitle: '还不是会员？',
  memberExclusiveMessage: '您正在浏览澜享奖赏会员专享优惠。立即注册，即可享有此优惠！',
  signupButton: '立即注册',
  cancelButton: '取消',
};

export const navbar: typeof en.navbar = {
  sort_filter: '排序与筛选',
  transactions_text: '交易',
  zin_qr: 'Zin QR',
  transactionHistoryEwallet: '交易记录',
  notification_text: '通知',
  myrewards: '我的奖赏',
  my_trips: '我的行程',
};

export const tabBar: typeof en.tabBar = {
  home: '主页',
  booking: '预订',
  profile: '我的',
};

/**
 * `close_text` is compared literally in the test of the language change, so a new wording has to
 * be made there too.
 */
export const button: typeof en.button = {
  close_text: '关闭',
  logout_text: '登出',
  verify_text: '验证',
  confirm_text: '确认',
  next_text: '下一步',
  readMore: '阅读更多',
  go_back: '返回',
  yes_text: '是',
  no_skip_text: '不，跳过。',
  login_now: '立即登录',
};

export const buttonLabels: typeof en.buttonLabels = {
  next_pass_holder: '下一位持票人',
};

/**
 * The name in `valmoraRewards` is also written out in `contentDetails.memberExclusiveMessage` and
 * in texts of the rewards and sign-in modules; changing it here does not change those.
 */
export const brand: typeof en.brand = {
  valmoraRewards: '澜享奖赏',
  onlineAccount: '在线帐号',
};

export const misc: typeof en.misc = {
  and: '及',
  one: '一个',
};

export const inbox: typeof en.inbox = {
  noNotificationTitle: '暂无通知。',
  noNotificationMessage: '所有通知将显示在此。',
  markAsRead: '标为已读',
  markAsUnread: '标为未读',
  delete: '删除',
};
