/*
 * Holds the Chinese wording for rewards, the account card, linked cards, QR codes and
 * transactions. The types come from the English exports, so nested groups such as
 * `accountPointBalance.points` have to match level by level. Several sentences are cut into parts
 * so that a value or a link can stand between them. Such parts have to be read and changed
 * together, as each is incomplete alone.
 */
import type * as en from '../en/rewards';

/**
 * `updatestatus_failed1` and `updatestatus_failed2` are one sentence with a transaction number
 * after the first part and a reference number after the second. `terms_conditions_start` runs on
 * into `terms_conditions_end` in the same way. The spaces that end `booking_id_text` and
 * `annualPassExpiry` keep the value off the label.
 */
export const rewardTexts: typeof en.rewardTexts = {
  reward_details_text: '奖赏详情',
  will_expire_on_text: '积分，有效期至',
  load_more_text: '载入更多',
  terms_conditions_start: '是，我已阅读并同意',
  terms_conditions_end: '条款与细则',
  subtotal_text: '小计',
  member_id_text: '会员ID',
  reference_no: '参考编号',
  booking_show: '预订演出',
  booking_id_text: '预订编号 ',
  insufficient_vp_redeem: '您的VP不足，无法兑换。',
  scan_success_text: '登录成功',
  scan_failed_text: '登录失败',
  scan_error_text: '扫描错误',
  room_not_available: '抱歉，您所选的日期没有可预订的客房配套，请选择其他日期。',
  updatestatus_failed1: '抱歉，发生意外错误。请联系我们寻求协助，并提供交易编号',
  updatestatus_failed2: '及参考编号：',
  annualPassExpiry: '您的年票有效期至 ',
  submitAnnualPassDetailError: '抱歉，未能添加您的年票。请检查持票人资料后再试。',
};

/**
 * `transactions_today` sets full-width brackets right after the date, which carry their own
 * spacing: "5月1日" gives "5月1日（今天）".
 */
export const accountCard: typeof en.accountCard = {
  header: '帐号详情',
  tierInfo: '级别信息',
  valmoraPoints: '澜岫积分 (VP)',
  transactionHistory: '交易记录',
  transactions_in: '{{monthLabel}}的交易',
  transactions_today: '{{date}}（今天）',
  total_valmora_points_text: '澜岫积分总额',
  earned_today: '今日赚取',
  eCashTopUp: '充值',
  accountPointBalance: {
    header: '可用余额',
    subheaders: {
      pointsCredits: '积分/点数',
      eCash: 'eCash',
      gamingNn: '博彩NN',
    },
    viewAll: '查看全部',
    collapse: '收起',
    points: {
      slcc: 'ZinCash',
      slrc: 'ZinTreats',
      map: '中秋积分',
      cpi: '奖励赠送NN (CPI)',
      ecash: 'e-Cash',
      vinn: '贵宾NN点数',
      nvnn: '非贵宾NN点数',
    },
    noPoints: '暂无积分/余额',
  },
};

/**
 * The keys are lower case with no separator, and lookups are case-sensitive, so a card type has to
 * be brought to this form before it is used as a key.
 */
export const cardTypes: typeof en.cardTypes = {
  cirraclassic: 'Cirra经典卡',
  cirrasilver: 'Cirra银卡',
  cirragold: 'Cirra金卡',
  classic: '经典卡',
  silver: '银卡',
  gold: '金卡',
  platinum: '白金卡',
};

export const transaction: typeof en.transaction = {
  all_transaction_text: '前往网站查看所有交易',
  disclaimer: '免责声明：',
  not_found: '找不到交易记录',
  failed: '无法取得交易记录，请联系会员服务中心',
  description: '交易记录仅供参考。澜享奖赏忠诚计划不保证其准确或完整。若有错漏，本计划亦无义务更正。',
};

export const linkcard: typeof en.linkcard = {
  and_text: '及',
  header: '您已成功关联会员卡。',
  caption: '您已成功将澜享奖赏帐号与在线帐号关联。',
  back_profile: '返回我的个人资料',
};

/**
 * Chinese puts the time in the middle: `expires_in_part1`, then for example "30秒", then
 * `expires_in_part2`, reads "二维码将在30秒后失效". The inner spaces of the two `expired` parts set off
 * what stands between them.
 */
export const qr: typeof en.qr = {
  expires_in_part1: '二维码将在',
  expires_in_part2: '后失效',
  expired_part1: '二维码已失效。点击 ',
  expired_part2: ' 刷新',
  scanqr_kiosk: '在充值机扫描二维码',
};

/**
 * `day_left` has its 1 written out and `days_left` takes a number. The names do not follow
 * i18next's plural suffixes, so the caller has to choose between them; `days` as 3 gives "还剩3天".
 */
export const myRewards: typeof en.myRewards = {
  redeem_button_text: '兑换',
  reference_code_text: '参考编号：',
  offer_details: '优惠详情',
  offer_wallet_preheader: '有效期至 ',
  serial_no_text: '序列号：',
  status_text: '状态：',
  pass_validity: '有效期',
  more_vouchers_text: ' 张其他礼券',
  entitlement: '可享优惠',
  you_can_select_text: '您可选择 ',
  day_left: '还剩1天',
  days_left: '还剩{{days}}天',
  earn_to_redeem: '赚取{{points}} VP即可兑换',
};

/**
 * These are whole keys with a dot in them. Their prefix `my_rewards` differs from the name of the
 * group `myRewards`, so neither can stand in for the other.
 */
export const rewardsDottedTexts: typeof en.rewardsDottedTexts = {
  'my_rewards.success_prompt_header': '兑换成功！',
  'my_rewards.success_prompt_message': '祝您在索凡澜岫度过愉快的假期。',
};
