/*
 * Holds the Chinese wording for booking: rooms, shows, tickets, the cart, the summary and the
 * terms at check-out. Each constant takes its type from the English export of the same name, so
 * the compiler rejects a key that is missing here or that English does not have. The import is of
 * types only, so loading this module does not load the English texts. Keys and placeholder names
 * have to stay as in English; only the wording around them is free.
 */
import type * as en from '../en/booking';

/**
 * The age of 21 is written out in both `casino_confirmation_text` and
 * `casino_warning_details_text`, so a change of the limit has to reach both.
 */
export const hotelBookingTexts: typeof en.hotelBookingTexts = {
  booking_text: '预订',
  hotels_text: '酒店',
  promoCode_placeholder: '输入优惠码',
  no_of_guests: '宾客人数',
  one_room_for_this_trip: '此行程预订1间客房',
  more_rooms_text: '更多客房：',
  rate_calendar: '房价日历',
  lowest_rate_description: '所有可订客房的最低房价！',
  details_text: '详情',
  details: '资料',
  sorry_text: '抱歉',
  casino_warning_text: '您未达法定年龄。',
  casino_confirmation_text: '请确认您已年满21岁。',
  casino_warning_details_text: '浏览赌场内容前，请在下方选择您的出生年份，以确认您已年满21岁。',
  disclaimer_text: '免责声明',
  filters_text: '筛选',
  pricerange_text: '价格范围',
  sold_out: '售罄',
  done_text: '完成',
  ticket_booking: '预订门票',
  room_booking: '预订此客房',
  accept_button_text: '接受',
  decline_button_text: '拒绝',
  newbooking_button_text: '开始新预订',
  search_button_text: '搜索',
  cancel_button_text: '取消',
  view_button_text: '查看',
};

/**
 * Some wording stands under two keys, such as `theme_parks` and 'Theme Park', or `lifestyles_text`
 * and `Lifestyle`; change both together or the same thing gets two names. The cart messages keep
 * three outcomes apart: added, not added, and no confirmation received. `cart_unclear_text` must
 * claim neither success nor failure, and so sends the guest to look in the cart.
 */
export const categoryTexts: typeof en.categoryTexts = {
  retry_text: '重试',
  retry: '重试',
  itinerary_text: '行程表',
  shows_text: '演出与活动',
  starting_from_text: '起价',
  please_retry_cart_text: '您的购物车已过期，请重试。',
  theme_parks: '主题乐园',
  'Theme Park': '主题乐园',
  lifestyles_text: '餐饮与时尚',
  Lifestyle: '餐饮与时尚',
  vantrels_text: '缆车',
  Vantrel: '缆车',
  nocta_valmora_text: 'Nocta',
  nightlifes: 'Nocta',
  my_cart: '我的购物车',
  cart_empty_desc: '您的购物车是空的',
  cart_empty_cta: '立即计划行程',
  in_cart_text: '您刚才预订的项目已加入购物车。',
  not_in_cart_text: '您刚才预订的项目未能加入购物车。',
  cart_unclear_text: '未收到确认。您的预订是否已加入，请查看购物车。',
  cart_replaced_text: '现在购物车中只有您刚刚预订的项目，其余项目请重新添加。',
  booking_price_changed_text: '购物车价格已变更',
  cart_ended_text: '付款开始前连接已断开。您没有被扣款，但购物车已失效，请重新选择其中的项目。',
};

/**
 * `rooms_text` and `room_text` read the same because the Chinese noun has no plural form; both
 * keys stay because the English type asks for both. `payment_by` brings its own full-width colon,
 * so what follows it needs none.
 */
export const bookedItemTexts: typeof en.bookedItemTexts = {
  dates_text: '日期',
  date_start: '开始日期',
  date_end: '结束日期',
  time_text: '时间',
  no_of_tickets_text: '门票数量',
  venue_text: '地点',
  entrance_text: '入口',
  show_seat_text: '座位号码',
  additional_info_text: '附加信息',
  date_and_time: '日期与时间',
  showme_text: '显示',
  rooms_text: '客房',
  room_text: '客房',
  room_checkin_text: '入住',
  room_checkout_text: '退房',
  payment_by: '付款方式：',
  payment_cash: '现金',
  payment_vp: 'VP',
  no_record_found: '找不到记录',
};

/**
 * The two line breaks in `zero_rated_desc` part its two paragraphs. It is one string, so the break
 * is lost if they are dropped in an edit.
 */
export const summaryTexts: typeof en.summaryTexts = {
  zero_rated_desc:
    '房价显示为零的日期，即您可入住免费客房的日期。\n\n若所选客房超出您的免费配额，超出部分将按全额房价收费，并于结账前显示。',
  no_of_nights_text: '入住晚数',
  sub_total_text: '小计',
  package_text: '配套',
  summary_text: '摘要',
  addon_text: '您想加购其他项目吗？',
  checkout_text: '结账',
  grand_total: '总额',
  payment_method_text: '请选择付款方式',
  payment_method_select: '请选择 -',
  agreement_check_text: '我已阅读并同意条款与细则。',
  summary_declaration: '我确认以上资料正确无误。',
  proceed_text: '请到柜台领取您的税务发票。',
};

/**
 * The space at the end of `shows_seats` and the one at the start of `price_ending_text` belong to
 * the texts. i18next does not trim, so they part the text from what is set next to it. In Chinese
 * 起 comes after the amount, which is why it has a text of its own.
 */
export const showTexts: typeof en.showTexts = {
  show_date_select: '选择日期',
  show_time_selection: '选择时间',
  your_selected_date: '您所选的日期',
  show_time_select: '选择场次',
  show_seat_select_text: '选择座位',
  shows_seats: '座位 ',
  please_select_text: '请选择',
  floor_plan_text: '座位图',
  book_this_show_text: '预订此演出',
  type_text: '类型',
  ticket_text: '门票',
  from_text: '价格',
  price_ending_text: ' 起',
  open_from: '开放时间',
};

/**
 * Keys are copied letter for letter from English, `package_inlcudes` too: another spelling here
 * alone would not compile.
 */
export const offerTexts: typeof en.offerTexts = {
  off_text: '折扣',
  package_inlcudes: '包括',
  go_settings: '前往设置',
  slot_clock_in_success: '信息',
  slot_clock_in_failed: '签到失败',
  scan_qr_at_entrance: '请在入口处扫描此二维码',
};

export const myob: typeof en.myob = {
  ack: '我了解入住时须自行铺床',
  notes: '备注：',
  note1: '我们将提供床单、枕套及被套。',
  note2: '每间客房在入住前均经过彻底清洁及消毒。',
  declineText: '取消',
  confirmText: '确认',
};

/**
 * The path `booking.book_text` leads into a group like this one, while 'booking.no_package_data'
 * is one whole key in `bookingDottedTexts`. i18next follows the path first and tries the whole
 * dotted key after that, so an entry named `no_package_data` in the group would hide the dotted
 * one.
 */
export const booking: typeof en.booking = {
  book_text: '立即预订',
  no_check_in_room: '通过本App办理入住，即可获得电子房卡',
};

/**
 * The numbering begins anew in each group: `conditions1` exists under both `shows` and `hotels`,
 * and only the path tells them apart.
 */
export const checkOutTerms: typeof en.checkOutTerms = {
  header: '通告：',
  shows: {
    conditions1: '预订一经确认，恕不接受取消或更改。',
    conditions2: '请确保您的电邮地址有效，以便收到预订确认信。',
    conditions3: '座位可能不相连，请在预订摘要中查看您的座位。',
    conditions4: '入场须严格按照门票上的日期和时间，门票恕不更换。',
  },
  hotels: {
    conditions1:
      '已确认的客房预订不可转让，亦不可代他人办理入住。若未办理入住，将视为未到店（no-show），并须缴付罚款。',
  },
};

/**
 * The dots are part of these keys and do not stand for nesting. `{{roomName}}` is filled in
 * unescaped and without a space: "Deluxe" gives "Deluxe房价".
 */
export const bookingDottedTexts: typeof en.bookingDottedTexts = {
  'booking.no_package_data': '暂无可预订的客房配套',
  'booking.receipt_booking_code': '预订代码',
  'booking.receipt_confirmation': '确认',
  'booking.detail_rate_text': '{{roomName}}房价',
  'package_selection.ticket_name': '门票',
  'package_selection.select_date': '日期',
  'package_selection.header': '选择门票日期',
};
