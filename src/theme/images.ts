// Written by `npm run pictures`. Change the drawings in scripts/pictures instead.
import type { ImageRequireSource } from 'react-native';

export type Picture = ImageRequireSource;

const addActiveIconRed: Picture = require('../assets/images/add_active_icon_red.webp');
const addDeactiveIconRed: Picture = require('../assets/images/add_deactive_icon_red.webp');
const addMoreRoundPlusRed: Picture = require('../assets/images/add_more_round_plus_red.webp');
const airplane: Picture = require('../assets/images/airplane.webp');
const arrowScrollDown: Picture = require('../assets/images/arrow_scroll_down.webp');
const backArrowIconRed: Picture = require('../assets/images/back_arrow_icon_red.webp');
const backArrowIconWhite: Picture = require('../assets/images/back_arrow_icon_white.webp');
const bluetoothBlue: Picture = require('../assets/images/bluetooth_blue.webp');
const bookingCategoriesHotel: Picture = require('../assets/images/booking_categories_hotel.webp');
const bookingCategoriesLifestyle: Picture = require('../assets/images/booking_categories_lifestyle.webp');
const bookingCategoriesNightlife: Picture = require('../assets/images/booking_categories_nightlife.webp');
const bookingCategoriesShows: Picture = require('../assets/images/booking_categories_shows.webp');
const bookingCategoriesThemepark: Picture = require('../assets/images/booking_categories_themepark.webp');
const bookingCategoriesVantrel: Picture = require('../assets/images/booking_categories_vantrel.webp');
const busIconRed: Picture = require('../assets/images/bus_icon_red.webp');
const buttonIconsCart: Picture = require('../assets/images/button_icons_cart.webp');
const buttonIconsCheronLeftGold: Picture = require('../assets/images/button_icons_cheron_left_gold.webp');
const buttonIconsChevronLeftRed: Picture = require('../assets/images/button_icons_chevron_left_red.webp');
const calendarIconGrey: Picture = require('../assets/images/calendar_icon_grey.webp');
const calendarIconRed: Picture = require('../assets/images/calendar_icon_red.webp');
const cameraIconWhite: Picture = require('../assets/images/camera_icon_white.webp');
const carIconRed: Picture = require('../assets/images/car_icon_red.webp');
const cartIconGrey: Picture = require('../assets/images/cart_icon_grey.webp');
const changePinIcon: Picture = require('../assets/images/change_pin_icon.webp');
const checkIconGrey: Picture = require('../assets/images/check_icon_grey.webp');
const checkIconRed: Picture = require('../assets/images/check_icon_red.webp');
const checkIconWhite: Picture = require('../assets/images/check_icon_white.webp');
const checkInGreyIcon: Picture = require('../assets/images/check_in_grey_icon.webp');
const checkInRedIcon: Picture = require('../assets/images/check_in_red_icon.webp');
const circleFillIconWhite: Picture = require('../assets/images/circle_fill_icon_white.webp');
const circleIconWhite: Picture = require('../assets/images/circle_icon_white.webp');
const clockIconGrey: Picture = require('../assets/images/clock_icon_grey.webp');
const clogIconRed: Picture = require('../assets/images/clog_icon_red.webp');
const closeIconRed: Picture = require('../assets/images/close_icon_red.webp');
const comboTicketIconRed: Picture = require('../assets/images/combo_ticket_icon_red.webp');
const contactGrey: Picture = require('../assets/images/contact_grey.webp');
const contactMethodEmailGold: Picture = require('../assets/images/contact_method_email_gold.webp');
const contactMethodEmailGrey: Picture = require('../assets/images/contact_method_email_grey.webp');
const contactMethodEmailRed: Picture = require('../assets/images/contact_method_email_red.webp');
const contactMethodEmailWhite: Picture = require('../assets/images/contact_method_email_white.webp');
const contactMethodMobileGold: Picture = require('../assets/images/contact_method_mobile_gold.webp');
const contactMethodMobileGrey: Picture = require('../assets/images/contact_method_mobile_grey.webp');
const contactMethodMobileRed: Picture = require('../assets/images/contact_method_mobile_red.webp');
const contactMethodMobileWhite: Picture = require('../assets/images/contact_method_mobile_white.webp');
const contactRed: Picture = require('../assets/images/contact_red.webp');
const digitalKeyBluetoothGray: Picture = require('../assets/images/digital_key_bluetooth_gray.webp');
const digitalKeyBluetoothInactive: Picture = require('../assets/images/digital_key_bluetooth_inactive.webp');
const digitalKeyHelp: Picture = require('../assets/images/digital_key_help.webp');
const digitalKeyIconNew: Picture = require('../assets/images/digital_key_icon_new.webp');
const digitalKeyShortcut: Picture = require('../assets/images/digital_key_shortcut.webp');
const digitalKeyUnlock: Picture = require('../assets/images/digital_key_unlock.webp');
const digitalkeyIcon: Picture = require('../assets/images/digitalkey_icon.webp');
const diningLifestyleIcon: Picture = require('../assets/images/dining_lifestyle_icon.webp');
const dinningIconGrey: Picture = require('../assets/images/dinning_icon_grey.webp');
const dinningIconRed: Picture = require('../assets/images/dinning_icon_red.webp');
const dinningIconWhite: Picture = require('../assets/images/dinning_icon_white.webp');
const discountIcon: Picture = require('../assets/images/discount_icon.webp');
const doorAccessGreyIcon: Picture = require('../assets/images/door_access_grey_icon.webp');
const doorAccessRedIcon: Picture = require('../assets/images/door_access_red_icon.webp');
const downIconRed: Picture = require('../assets/images/down_icon_red.webp');
const download: Picture = require('../assets/images/download.webp');
const editIcon: Picture = require('../assets/images/edit_icon.webp');
const emailSentIconGrey: Picture = require('../assets/images/email_sent_icon_grey.webp');
const entertainmentIconGrey: Picture = require('../assets/images/entertainment_icon_grey.webp');
const entertainmentIconRed: Picture = require('../assets/images/entertainment_icon_red.webp');
const entertainmentIconWhite: Picture = require('../assets/images/entertainment_icon_white.webp');
const eoSignupIcon: Picture = require('../assets/images/eo_signup_icon.webp');
const ewalletBarHistoryDisabled: Picture = require('../assets/images/ewallet_bar_history_disabled.webp');
const ewalletBarHistoryEnabled: Picture = require('../assets/images/ewallet_bar_history_enabled.webp');
const ewalletBarTopupDisabled: Picture = require('../assets/images/ewallet_bar_topup_disabled.webp');
const ewalletBarTopupEnabled: Picture = require('../assets/images/ewallet_bar_topup_enabled.webp');
const ewalletBarTransferDisabled: Picture = require('../assets/images/ewallet_bar_transfer_disabled.webp');
const ewalletBarTransferEnabled: Picture = require('../assets/images/ewallet_bar_transfer_enabled.webp');
const ewalletBarZinQrDisabled: Picture = require('../assets/images/ewallet_bar_zin_qr_disabled.webp');
const ewalletBarZinQrEnabled: Picture = require('../assets/images/ewallet_bar_zin_qr_enabled.webp');
const eyeIconGrey: Picture = require('../assets/images/eye_icon_grey.webp');
const eyeIconRed: Picture = require('../assets/images/eye_icon_red.webp');
const eyeIconSlashRed: Picture = require('../assets/images/eye_icon_slash_red.webp');
const faceId: Picture = require('../assets/images/face_id.webp');
const fallingStarGreyIcon: Picture = require('../assets/images/falling_star_grey_icon.webp');
const fallingStarRedIcon: Picture = require('../assets/images/falling_star_red_icon.webp');
const fallingStarWhiteIcon: Picture = require('../assets/images/falling_star_white_icon.webp');
const favouriteActive: Picture = require('../assets/images/favourite_active.webp');
const favouriteInactive: Picture = require('../assets/images/favourite_inactive.webp');
const fingerprintIconNew: Picture = require('../assets/images/fingerprint_icon_new.webp');
const fireIconGrey: Picture = require('../assets/images/fire_icon_grey.webp');
const fireIconRed: Picture = require('../assets/images/fire_icon_red.webp');
const gearIconWhite: Picture = require('../assets/images/gear_icon_white.webp');
const gettingHereIconGrey: Picture = require('../assets/images/getting_here_icon_grey.webp');
const gettingHereIconRed: Picture = require('../assets/images/getting_here_icon_red.webp');
const gettingHereIconWhite: Picture = require('../assets/images/getting_here_icon_white.webp');
const globeIconx1: Picture = require('../assets/images/globe_iconx1.webp');
const greyCross: Picture = require('../assets/images/grey_cross.webp');
const gymIconGrey: Picture = require('../assets/images/gym_icon_grey.webp');
const helpIconGrey: Picture = require('../assets/images/help_icon_grey.webp');
const highlightsStar: Picture = require('../assets/images/highlights_star.webp');
const homeGrey: Picture = require('../assets/images/home_grey.webp');
const homeRed: Picture = require('../assets/images/home_red.webp');
const hotelIconGrey: Picture = require('../assets/images/hotel_icon_grey.webp');
const hotelsIconRed: Picture = require('../assets/images/hotels_icon_red.webp');
const iconSearchNew: Picture = require('../assets/images/icon_search_new.webp');
const iconTooltip: Picture = require('../assets/images/icon_tooltip.webp');
const infoIconRed: Picture = require('../assets/images/info_icon_red.webp');
const joinNowIcon: Picture = require('../assets/images/join_now_icon.webp');
const keyIcon: Picture = require('../assets/images/key_icon.webp');
const languageIcon: Picture = require('../assets/images/language_icon.webp');
const languageToggleIconRed: Picture = require('../assets/images/language_toggle_icon_red.webp');
const leftArrowRed: Picture = require('../assets/images/left_arrow_red.webp');
const lightningIconRed: Picture = require('../assets/images/lightning_icon_red.webp');
const limoIconRed: Picture = require('../assets/images/limo_icon_red.webp');
const linkcardIcon: Picture = require('../assets/images/linkcard_icon.webp');
const liveChat: Picture = require('../assets/images/live_chat.webp');
const locationIconGrey: Picture = require('../assets/images/location_icon_grey.webp');
const locationIconGreySmall: Picture = require('../assets/images/location_icon_grey_small.webp');
const locationIconRed: Picture = require('../assets/images/location_icon_red.webp');
const mahjongIconGrey: Picture = require('../assets/images/mahjong_icon_grey.webp');
const membershipGrey: Picture = require('../assets/images/membership_grey.webp');
const membershipRed: Picture = require('../assets/images/membership_red.webp');
const minusActiveIconRed: Picture = require('../assets/images/minus_active_icon_red.webp');
const minusDeactiveIconRed: Picture = require('../assets/images/minus_deactive_icon_red.webp');
const moreInfoIconRed: Picture = require('../assets/images/more_info_icon_red.webp');
const myQricon: Picture = require('../assets/images/my_qricon.webp');
const myTipGrey: Picture = require('../assets/images/my_tip_grey.webp');
const myTipRed: Picture = require('../assets/images/my_tip_red.webp');
const myrewardIcon: Picture = require('../assets/images/myreward_icon.webp');
const mytripsIcon: Picture = require('../assets/images/mytrips_icon.webp');
const navigationIconX: Picture = require('../assets/images/navigation_icon_x.webp');
const newReceiptIcon: Picture = require('../assets/images/new_receipt_icon.webp');
const newSerinVantrelIcon: Picture = require('../assets/images/new_serin_vantrel_icon.png');
const newShowsandEventIcon: Picture = require('../assets/images/new_showsand_event_icon.png');
const newThemeParkIcon: Picture = require('../assets/images/new_theme_park_icon.png');
const newhotelIcon: Picture = require('../assets/images/newhotel_icon.webp');
const newtransferIcon: Picture = require('../assets/images/newtransfer_icon.webp');
const nightlifeGreyIcon: Picture = require('../assets/images/nightlife_grey_icon.webp');
const nightlifeRedIcon: Picture = require('../assets/images/nightlife_red_icon.webp');
const noSoundWhite: Picture = require('../assets/images/no_sound_white.webp');
const noctaIcon: Picture = require('../assets/images/nocta_icon.webp');
const notificationIcon: Picture = require('../assets/images/notification_icon.webp');
const offerWalletCategoriesAvailable: Picture = require('../assets/images/offer_wallet_categories_available.webp');
const offerWalletCategoriesRedeemed: Picture = require('../assets/images/offer_wallet_categories_redeemed.webp');
const offerWalletCategoriesUtilized: Picture = require('../assets/images/offer_wallet_categories_utilized.webp');
const orgDob: Picture = require('../assets/images/org_dob.webp');
const orgFlag: Picture = require('../assets/images/org_flag.webp');
const orgIconEmail: Picture = require('../assets/images/org_icon_email.webp');
const orgIconMobile: Picture = require('../assets/images/org_icon_mobile.webp');
const orgIconPassword: Picture = require('../assets/images/org_icon_password.webp');
const orgIconPasswordMasked: Picture = require('../assets/images/org_icon_password_masked.webp');
const orgIconPasswordVisible: Picture = require('../assets/images/org_icon_password_visible.webp');
const orgIdDoc: Picture = require('../assets/images/org_id_doc.webp');
const orgMember: Picture = require('../assets/images/org_member.webp');
const pencilIcon: Picture = require('../assets/images/pencil_icon.webp');
const pepperIconGrey: Picture = require('../assets/images/pepper_icon_grey.webp');
const pepperIconRed: Picture = require('../assets/images/pepper_icon_red.webp');
const planeIconRed: Picture = require('../assets/images/plane_icon_red.webp');
const profileIconRed: Picture = require('../assets/images/profile_icon_red.webp');
const profileShortcut: Picture = require('../assets/images/profile_shortcut.png');
const qrShortcut: Picture = require('../assets/images/qr_shortcut.png');
const qrscannerIconRed: Picture = require('../assets/images/qrscanner_icon_red.webp');
const redCrossIconSmall: Picture = require('../assets/images/red_cross_icon_small.webp');
const refreshSolidBg: Picture = require('../assets/images/refresh_solid_bg.webp');
const rightArrowRed: Picture = require('../assets/images/right_arrow_red.webp');
const rightArrowWhite: Picture = require('../assets/images/right_arrow_white.webp');
const rightBlack: Picture = require('../assets/images/right_black.webp');
const rightRed: Picture = require('../assets/images/right_red.webp');
const rightWhite: Picture = require('../assets/images/right_white.webp');
const room360IconWhite: Picture = require('../assets/images/room360_icon_white.webp');
const roomReservationGreyIcon: Picture = require('../assets/images/room_reservation_grey_icon.webp');
const roomReservationRedIcon: Picture = require('../assets/images/room_reservation_red_icon.webp');
const rotateIconRed: Picture = require('../assets/images/rotate_icon_red.webp');
const roundMinusIconGrey: Picture = require('../assets/images/round_minus_icon_grey.webp');
const roundPlusIconGrey: Picture = require('../assets/images/round_plus_icon_grey.webp');
const scan2payIcon: Picture = require('../assets/images/scan2pay_icon.webp');
const searchIconRed: Picture = require('../assets/images/search_icon_red.webp');
const serinBusIconRed: Picture = require('../assets/images/serin_bus_icon_red.webp');
const shareIconRed: Picture = require('../assets/images/share_icon_red.webp');
const shoppingIconGrey: Picture = require('../assets/images/shopping_icon_grey.webp');
const shoppingIconRed: Picture = require('../assets/images/shopping_icon_red.webp');
const shoppingIconWhite: Picture = require('../assets/images/shopping_icon_white.webp');
const slotMachine: Picture = require('../assets/images/slot_machine.webp');
const smallCal: Picture = require('../assets/images/small_cal.webp');
const sortFilter: Picture = require('../assets/images/sort_filter.webp');
const sortIcon: Picture = require('../assets/images/sort_icon.webp');
const soundIconWhite: Picture = require('../assets/images/sound_icon_white.webp');
const specialRqIcon: Picture = require('../assets/images/special_rq_icon.webp');
const star: Picture = require('../assets/images/star.webp');
const starWhite: Picture = require('../assets/images/star_white.webp');
const tabBarIconsHomeGold: Picture = require('../assets/images/tab_bar_icons_home_gold.webp');
const tabBarIconsProfileGold: Picture = require('../assets/images/tab_bar_icons_profile_gold.webp');
const tableGame: Picture = require('../assets/images/table_game.webp');
const teaIconGrey: Picture = require('../assets/images/tea_icon_grey.webp');
const themeParksIconGrey: Picture = require('../assets/images/theme_parks_icon_grey.webp');
const themeParksIconRed: Picture = require('../assets/images/theme_parks_icon_red.webp');
const themeParksIconWhite: Picture = require('../assets/images/theme_parks_icon_white.webp');
const tickIconGreen: Picture = require('../assets/images/tick_icon_green.webp');
const tickIconRed: Picture = require('../assets/images/tick_icon_red.webp');
const ticketIconRed: Picture = require('../assets/images/ticket_icon_red.webp');
const trainIconRed: Picture = require('../assets/images/train_icon_red.webp');
const upIconRed: Picture = require('../assets/images/up_icon_red.webp');
const valmoraPointRound: Picture = require('../assets/images/valmora_point_round.png');
const vantrelIconRed: Picture = require('../assets/images/vantrel_icon_red.webp');
const warningIconGrey: Picture = require('../assets/images/warning_icon_grey.webp');
const warningIconMaroon: Picture = require('../assets/images/warning_icon_maroon.webp');
const warningIconWhite: Picture = require('../assets/images/warning_icon_white.webp');
const weatherIconWhite: Picture = require('../assets/images/weather_icon_white.webp');
const whiteFingerprint: Picture = require('../assets/images/white_fingerprint.webp');
const zinCashRound: Picture = require('../assets/images/zin_cash_round.png');
const zinTreatCircle: Picture = require('../assets/images/zin_treat_circle.png');
const zinVoucher: Picture = require('../assets/images/zin_voucher.png');
const zoomImage: Picture = require('../assets/images/zoom_image.webp');

const singlePictures = {
  cardType: rightWhite,
  cardGold: rightWhite,
  cardSilver: rightWhite,
  cardPlatinum: rightWhite,
  cardTypeGuest: rightWhite,
  cardTypeGuestCN: rightWhite,
  cardValmoratreats: rightWhite,
  cardZin: rightWhite,
  cardImage: rightWhite,
  goldenCardImage: rightWhite,
  goldCard: rightWhite,
  silverCard: rightWhite,
  classicCard: rightWhite,
  goldCardZH: rightWhite,
  silverCardZH: rightWhite,
  classicCardZH: rightWhite,
  rewardClassicCard: rightWhite,
  rewardSilverCard: rightWhite,
  rewardGoldCard: rightWhite,
  rewardGoldPlusCard: rightWhite,
  rewardPlatinumCard: rightWhite,
  rewardClassicCardZH: rightWhite,
  rewardSilverCardZH: rightWhite,
  rewardGoldCardZH: rightWhite,
  rewardPlatinumCardZH: rightWhite,
  membershipCardImage: rightWhite,
  cirraclassicBanner: rightWhite,
  cirrasilverBanner: rightWhite,
  cirragoldBanner: rightWhite,
  classicBanner: rightWhite,
  silverBanner: rightWhite,
  goldBanner: rightWhite,
  platinumBanner: rightWhite,
  orgBanner: rightWhite,
  newZinBanner: rightWhite,
  newZinBannerCn: rightWhite,
  zin_cash: zinCashRound,
  zin_cash_mobile: zinCashRound,
  zin_treats: zinTreatCircle,
  zin_treats_mobile: zinTreatCircle,
  zin_treats_mobile_square: zinTreatCircle,
  zin_voucher: zinVoucher,
  zin_voucher_mobile: zinVoucher,
  valmora_point_mobile: valmoraPointRound,
  valmora_point: valmoraPointRound,
  valmora_point_round: valmoraPointRound,
  zinCashBanner: rightWhite,
  zinCtaBannerEn: rightWhite,
  zinCtaBannerZh: rightWhite,
  zinLogo: rightWhite,
  zinCashRound,
  zinCashSquare: zinCashRound,
  zinTreatCircle,
  zinTreatSquare: zinTreatCircle,
  newTransactionIcon: ewalletBarHistoryEnabled,
  qrpay: ewalletBarZinQrEnabled,
  newTransferIcon: ewalletBarTransferEnabled,
  topupIcon: ewalletBarTopupEnabled,
  myQRicon: myQricon,
  newReceiptIcon,
  scan2payIcon,
  newtransferIcon,
  changePinIcon,
  myQrCode: myQricon,
  sortIcon,
  transactionIcon: ewalletBarHistoryEnabled,
  payIcon: ewalletBarZinQrEnabled,
  reloadIcon: ewalletBarTopupEnabled,
  transferIcon: ewalletBarTransferEnabled,
  keyIcon,
  QRPayScan: scan2payIcon,
  download,
  SortFilter: sortFilter,
  TopUp: ewalletBarTopupEnabled,
  Transaction: ewalletBarHistoryEnabled,
  Transfer: ewalletBarTransferEnabled,
  LiveChat: liveChat,
  newhotelIcon,
  newThemeParkIcon,
  newShowsandEventIcon,
  diningLifestyleIcon,
  noctaIcon,
  newSerinVantrelIcon,
  notificationIcon,
  mytripsIcon,
  myrewardIcon,
  digitalkeyIcon,
  eoSignupIcon,
  brennockHotelLogo: rightWhite,
  ambrelHotelLogo: rightWhite,
  valmoraGrandHotelLogo: rightWhite,
  tarrowHotelLogo: rightWhite,
  meridelHotelLogo: rightWhite,
  slSerinHotelLogo: rightWhite,
  slOstrelHotelLogo: rightWhite,
  slPelmarHotelLogo: rightWhite,
  lakewardHotelLogo: rightWhite,
  cirraneHotelLogo: rightWhite,
  digitalKeyIconNew,
  digitalKeyOn: digitalkeyIcon,
  digitalKeyOff: digitalkeyIcon,
  valmoraUnlock: rightWhite,
  doorUnlock: rightWhite,
  valmoraLockAqua: rightWhite,
  doorAqua: rightWhite,
  thankYouAqua: rightWhite,
  bluetoothBlue,
  assistance: rightWhite,
  belongings: rightWhite,
  checkInAccepted: rightWhite,
  assistance_tw: rightWhite,
  kvlGreyLogo: rightWhite,
  valmoraSplash: rightWhite,
  valmoraSplashLogo: rightWhite,
  splashRedBottom: rightWhite,
  joinNowIcon,
  valmoraLogoWhiteVertical: rightWhite,
  valmoraRoundRed: rightWhite,
  valmoraRoundedWhite: rightWhite,
  valmoraLogoWhite: rightWhite,
  valmoraLogoRed: rightWhite,
  valmoraLogoRedVertical: rightWhite,
  bookingValmoraLogoRed: rightWhite,
  bookingValmoraLogoGrey: rightWhite,
  bookingLogoWhite: rightWhite,
  splashBg: rightWhite,
  splashLogo: rightWhite,
  splashScreen: rightWhite,
  profileTab: rightWhite,
  expandProfileTab: rightWhite,
  profileBg: rightWhite,
  bgTop: rightWhite,
  loginBg: rightWhite,
  secondBG: rightWhite,
  signinBg: rightWhite,
  videoBG: rightWhite,
  disabledBackground: rightWhite,
  onboardingBackground: rightWhite,
  skyBG: rightWhite,
  blurSkyBG: rightWhite,
  waitingRoomBG: rightWhite,
  refreshSolidBg,
  fingerprintIconNew,
  languageIcon,
  linkcardIcon,
  iconEmail: contactMethodEmailRed,
  pwUpdateSuccess: rightWhite,
  linkCardIcon: rightWhite,
  linkCardActiveIcon: rightWhite,
  faceId,
  whiteFingerprint,
  redFingerprint: fingerprintIconNew,
  send_to_mobile: contactMethodMobileRed,
  send_to_email: contactMethodEmailRed,
  successfully_create: rightWhite,
  complete_profile: rightWhite,
  fingerprintIconRed: fingerprintIconNew,
  faceIOSIcon: faceId,
  fingerprintIOSIcon: fingerprintIconNew,
  mobile_icon: contactMethodMobileRed,
  globe_iconx1: globeIconx1,
  globe_iconx2: globeIconx1,
  globe_iconx3: globeIconx1,
  passwordSuccess: rightWhite,
  accountCreated: rightWhite,
  linkCard: rightWhite,
  linkCardSuccess: rightWhite,
  orgIconPassword,
  orgIconPasswordMasked,
  orgIconPasswordVisible,
  orgIconMobile,
  orgIconEmail,
  orgIconMobileRed: contactMethodMobileRed,
  orgIconEmailRed: contactMethodEmailRed,
  orgMember,
  orgDob,
  orgIdDoc,
  orgFlag,
  signupSuccess: rightWhite,
  myTripsImage: rightWhite,
  myTrips_complete_loader: rightWhite,
  iconSearchNew,
  specialRqIcon,
  iconTooltip,
  navigationIconX,
  stepper1En: rightWhite,
  stepper2En: rightWhite,
  stepper3En: rightWhite,
  stepper1Cn: rightWhite,
  stepper2Cn: rightWhite,
  stepper3Cn: rightWhite,
  myTipGrey,
  myTipRed,
  myTripPlaceholder: rightWhite,
  tavi_thumbnail: rightWhite,
  tavi_thumbnail_icon: rightWhite,
  digital_key_shortcut: digitalKeyShortcut,
  qr_shortcut: qrShortcut,
  profile_shortcut: profileShortcut,
  zin_shortcut: rightWhite,
  slotMachine,
  tableGame,
  tutorial_1: rightWhite,
  cmtsNoticePromptEN: rightWhite,
  cmtsNoticePromptZH: rightWhite,
  dummyImage: rightWhite,
  dummyProfile: rightWhite,
  dummyHeadshot: rightWhite,
  dummyImageOne: rightWhite,
  serinVantrelImage: rightWhite,
  stageSeating: rightWhite,
  mapImage: rightWhite,
  mapImageEnglish: rightWhite,
  mapImageMandarin: rightWhite,
  mapImageEng: rightWhite,
  stageSeatingSmall: rightWhite,
  onboardingItenaryImage: rightWhite,
  qrCode: rightWhite,
  onBoardingCalender: rightWhite,
  onboardingMapImage: rightWhite,
  onBoardingCard2: rightWhite,
  onboardingCardImage: rightWhite,
  onboardingCardImage1: rightWhite,
  annualPassImage: rightWhite,
  anytimePassImage: rightWhite,
  placeholder: rightWhite,
  editIcon,
  arrowScrollDown,
  helpIconGrey,
  rightRed,
  rightWhite,
  rightBlack,
  upIconRed,
  downIconRed,
  favouriteInactive,
  favouriteActive,
  backArrowIconRed,
  backArrowIconWhite,
  shareIconRed,
  crossIconRed: navigationIconX,
  profileIconRed,
  cameraIconWhite,
  checkIconWhite,
  checkIconRed,
  checkIconGrey,
  facebookRoundIcon: rightWhite,
  googleIcon: rightWhite,
  gearIconWhite,
  gymIconGrey,
  teaIconGrey,
  mahjongIconGrey,
  locationIconGrey,
  facebookIconWhite: rightWhite,
  facebookIconBlue: rightWhite,
  closeIconRed,
  airplane,
  eyeIconRed,
  eyeIconGrey,
  eyeIconSlashRed,
  membershipGrey,
  membershipRed,
  contactGrey,
  contactRed,
  homeGrey,
  homeRed,
  bookingBottomNav: rightWhite,
  messengerIcon: rightWhite,
  wechatIcon: rightWhite,
  carIconRed,
  limoIconRed,
  planeIconRed,
  vantrelIconRed,
  locationIconRed,
  trainIconRed,
  emailIconRed: contactMethodEmailRed,
  fireIconGrey,
  fireIconRed,
  hotelIconGrey,
  shoppingIconGrey,
  shoppingIconWhite,
  dinningIconGrey,
  entertainmentIconGrey,
  entertainmentIconWhite,
  gettingHereIconGrey,
  themeParksIconGrey,
  serinBusIconRed,
  weatherIconWhite,
  fallingStarRedIcon,
  fallingStarGreyIcon,
  fallingStarWhiteIcon,
  checkInGreyIcon,
  checkInRedIcon,
  doorAccessGreyIcon,
  doorAccessRedIcon,
  nightlifeGreyIcon,
  nightlifeRedIcon,
  roomReservationGreyIcon,
  roomReservationRedIcon,
  busIconRed,
  warningIconGrey,
  room360IconWhite,
  circleFillIconWhite,
  circleIconWhite,
  errorMountainIconGrey: rightWhite,
  themeParksIconRed,
  themeParksIconWhite,
  entertainmentIconRed,
  hotelsIconRed,
  addActiveIconRed,
  addDeactiveIconRed,
  minusDeactiveIconRed,
  minusActiveIconRed,
  rightArrowRed,
  leftArrowRed,
  roundMinusIconGrey,
  roundPlusIconGrey,
  emailSentIconGrey,
  pencilIcon,
  zoomImage,
  discountIcon,
  clockIconGrey,
  ticketIconRed,
  lightningIconRed,
  calendarIconRed,
  calendarIconGrey,
  comboTicketIconRed,
  pepperIconRed,
  pepperIconGrey,
  redCalender: calendarIconRed,
  smallCal,
  warningIconMaroon,
  locationIconGreySmall,
  comboIconRed: comboTicketIconRed,
  warningIconWhite,
  languageToggleIconRed,
  rightArrowWhite,
  redCrossIconSmall,
  addMoreRoundPlusRed,
  dinningIconWhite,
  searchIconRed,
  greyTick: checkIconGrey,
  greyCross,
  clogIconRed,
  receiptIconRed: newReceiptIcon,
  rotateIconRed,
  soundIconWhite,
  noSoundWhite,
  starWhite,
  hotelIconRed: hotelsIconRed,
  shoppingIconRed,
  dinningIconRed,
  gettingHereIconRed,
  gettingHereIconWhite,
  moreInfoIconRed,
  infoIconRed,
  qrscannerIconRed,
  star,
  cartIconGrey,
  highlights_star: highlightsStar,
  tickIconRed,
  tickIconGreen,
};

/** The pictures shipped inside the app. */
export const Images = {
  ...singlePictures,
  animated: {
    loaderRed: rightWhite,
    doorLock: rightWhite,
    myTripsLoader: rightWhite,
  },
  appBackground: {
    default: rightWhite,
  },
  buttonIcons: {
    cart: buttonIconsCart,
    cheronLeftGold: buttonIconsCheronLeftGold,
    chevronLeftRed: buttonIconsChevronLeftRed,
  },
  bookingCategories: {
    hotel: bookingCategoriesHotel,
    shows: bookingCategoriesShows,
    themepark: bookingCategoriesThemepark,
    lifestyle: bookingCategoriesLifestyle,
    nightlife: bookingCategoriesNightlife,
    vantrel: bookingCategoriesVantrel,
  },
  zinCards: {
    zinCash: rightWhite,
    zinTreats: rightWhite,
  },
  rewardCards: {
    casinoCards: {
      classic: {
        en: rightWhite,
        mandarin: rightWhite,
      },
      silver: {
        en: rightWhite,
        mandarin: rightWhite,
      },
      gold: {
        en: rightWhite,
        mandarin: rightWhite,
      },
      platinum: {
        en: rightWhite,
        mandarin: rightWhite,
      },
    },
    cirraCards: {
      cirraClassic: {
        en: rightWhite,
        mandarin: rightWhite,
      },
      cirraSilver: {
        en: rightWhite,
        mandarin: rightWhite,
      },
      cirraGold: {
        en: rightWhite,
        mandarin: rightWhite,
      },
    },
  },
  tabBarIcons: {
    profile: profileIconRed,
    profileGold: tabBarIconsProfileGold,
    homeGold: tabBarIconsHomeGold,
    bookingGold: rightWhite,
  },
  ewalletBar: {
    topup: {
      enabled: ewalletBarTopupEnabled,
      disabled: ewalletBarTopupDisabled,
    },
    transfer: {
      enabled: ewalletBarTransferEnabled,
      disabled: ewalletBarTransferDisabled,
    },
    zinQr: {
      enabled: ewalletBarZinQrEnabled,
      disabled: ewalletBarZinQrDisabled,
    },
    history: {
      enabled: ewalletBarHistoryEnabled,
      disabled: ewalletBarHistoryDisabled,
    },
  },
  digitalKey: {
    background: rightWhite,
    unlock: digitalKeyUnlock,
    closeGray: greyCross,
    bluetoothActive: bluetoothBlue,
    bluetoothInactive: digitalKeyBluetoothInactive,
    bluetoothGray: digitalKeyBluetoothGray,
    help: digitalKeyHelp,
    thankyou: rightWhite,
    random: rightWhite,
    kiosk: rightWhite,
    reception: rightWhite,
    cardType: {
      ambrel: rightWhite,
      ambrelBg: rightWhite,
      solvane: rightWhite,
      solvaneBg: rightWhite,
      cirrane: rightWhite,
      cirraneBg: rightWhite,
      tarrow: rightWhite,
      tarrowBg: rightWhite,
      valmoraGrand: rightWhite,
      valmoraGrandBg: rightWhite,
      kiosk: rightWhite,
      kioskMd: rightWhite,
      kioskVch: rightWhite,
      abReception: rightWhite,
      vgReception: rightWhite,
    },
  },
  offerWalletCategories: {
    available: offerWalletCategoriesAvailable,
    utilized: offerWalletCategoriesUtilized,
    redeemed: offerWalletCategoriesRedeemed,
  },
  contactMethod: {
    email: {
      red: contactMethodEmailRed,
      white: contactMethodEmailWhite,
      gold: contactMethodEmailGold,
      grey: contactMethodEmailGrey,
    },
    mobile: {
      red: contactMethodMobileRed,
      white: contactMethodMobileWhite,
      gold: contactMethodMobileGold,
      grey: contactMethodMobileGrey,
    },
  },
  notifications: {
    noNotification: rightWhite,
  },
  hotelLogo: {
    logoBNH: rightWhite,
    logoAB: rightWhite,
    logoVG: rightWhite,
    logoTR: rightWhite,
    logoMD: rightWhite,
    logoVCH: rightWhite,
  },
  keyCard: {
    BNH: rightWhite,
    AB: rightWhite,
    VG: rightWhite,
    TR: rightWhite,
    VCH: rightWhite,
  },
  floatTopupStep1: {
    en: rightWhite,
    mandarin: rightWhite,
  },
  floatTopupStep2: {
    en: rightWhite,
    mandarin: rightWhite,
  },
  floatTopupStep3: {
    en: rightWhite,
    mandarin: rightWhite,
  },
  ecashQrTutorial: {
    en: rightWhite,
    mandarin: rightWhite,
  },
};

/** The picture under a name that arrives as text, with content for example. */
export function pictureNamed(name: string): Picture | undefined {
  return Object.hasOwn(singlePictures, name)
    ? singlePictures[name as keyof typeof singlePictures]
    : undefined;
}
