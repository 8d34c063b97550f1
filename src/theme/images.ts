// Written by `npm run pictures`. Change the drawings in scripts/pictures instead.
import { type Picture, picture } from './picture';

export type { Picture };

const addActiveIconRed = picture(require('../assets/images/add_active_icon_red.webp'), 3);
const addDeactiveIconRed = picture(require('../assets/images/add_deactive_icon_red.webp'), 3);
const addMoreRoundPlusRed = picture(require('../assets/images/add_more_round_plus_red.webp'), 3);
const airplane = picture(require('../assets/images/airplane.webp'), 3);
const animatedDoorLock: Picture = require('../assets/images/animated_door_lock.gif');
const animatedLoaderRed: Picture = require('../assets/images/animated_loader_red.gif');
const animatedMyTripsLoader: Picture = require('../assets/images/animated_my_trips_loader.gif');
const annualPassImage = picture(require('../assets/images/annual_pass_image.webp'), 2);
const anytimePassImage = picture(require('../assets/images/anytime_pass_image.webp'), 2);
const appBackgroundDefault = picture(require('../assets/images/app_background_default.webp'), 2);
const arrowScrollDown = picture(require('../assets/images/arrow_scroll_down.webp'), 3);
const assistance = picture(require('../assets/images/assistance.webp'), 3);
const assistanceTw = picture(require('../assets/images/assistance_tw.webp'), 3);
const backArrowIconRed = picture(require('../assets/images/back_arrow_icon_red.webp'), 3);
const backArrowIconWhite = picture(require('../assets/images/back_arrow_icon_white.webp'), 3);
const bgTop = picture(require('../assets/images/bg_top.webp'), 3);
const bluetoothBlue = picture(require('../assets/images/bluetooth_blue.webp'), 3);
const blurSkyBg = picture(require('../assets/images/blur_sky_bg.webp'), 2);
const bookingBottomNav = picture(require('../assets/images/booking_bottom_nav.webp'), 2);
const bookingCategoriesHotel = picture(require('../assets/images/booking_categories_hotel.webp'), 3);
const bookingCategoriesLifestyle = picture(require('../assets/images/booking_categories_lifestyle.webp'), 3);
const bookingCategoriesNightlife = picture(require('../assets/images/booking_categories_nightlife.webp'), 3);
const bookingCategoriesShows = picture(require('../assets/images/booking_categories_shows.webp'), 3);
const bookingCategoriesThemepark = picture(require('../assets/images/booking_categories_themepark.webp'), 3);
const bookingCategoriesVantrel = picture(require('../assets/images/booking_categories_vantrel.webp'), 3);
const bookingLogoWhite = picture(require('../assets/images/booking_logo_white.webp'), 3);
const bookingValmoraLogoGrey = picture(require('../assets/images/booking_valmora_logo_grey.webp'), 3);
const bookingValmoraLogoRed = picture(require('../assets/images/booking_valmora_logo_red.png'), 3);
const busIconRed = picture(require('../assets/images/bus_icon_red.webp'), 3);
const buttonIconsCart = picture(require('../assets/images/button_icons_cart.webp'), 3);
const buttonIconsCheronLeftGold = picture(require('../assets/images/button_icons_cheron_left_gold.webp'), 3);
const buttonIconsChevronLeftRed = picture(require('../assets/images/button_icons_chevron_left_red.webp'), 3);
const calendarIconGrey = picture(require('../assets/images/calendar_icon_grey.webp'), 3);
const calendarIconRed = picture(require('../assets/images/calendar_icon_red.webp'), 3);
const cameraIconWhite = picture(require('../assets/images/camera_icon_white.webp'), 3);
const carIconRed = picture(require('../assets/images/car_icon_red.webp'), 3);
const cardTypeGuest = picture(require('../assets/images/card_type_guest.webp'), 3);
const cardTypeGuestCn = picture(require('../assets/images/card_type_guest_cn.webp'), 3);
const cartIconGrey = picture(require('../assets/images/cart_icon_grey.webp'), 3);
const changePinIcon = picture(require('../assets/images/change_pin_icon.webp'), 3);
const checkIconGrey = picture(require('../assets/images/check_icon_grey.webp'), 3);
const checkIconRed = picture(require('../assets/images/check_icon_red.webp'), 3);
const checkIconWhite = picture(require('../assets/images/check_icon_white.webp'), 3);
const checkInAccepted = picture(require('../assets/images/check_in_accepted.webp'), 3);
const checkInGreyIcon = picture(require('../assets/images/check_in_grey_icon.webp'), 3);
const checkInRedIcon = picture(require('../assets/images/check_in_red_icon.webp'), 3);
const circleFillIconWhite = picture(require('../assets/images/circle_fill_icon_white.webp'), 3);
const circleIconWhite = picture(require('../assets/images/circle_icon_white.webp'), 3);
const cirraclassicBanner = picture(require('../assets/images/cirraclassic_banner.webp'), 2);
const cirragoldBanner = picture(require('../assets/images/cirragold_banner.webp'), 2);
const cirrasilverBanner = picture(require('../assets/images/cirrasilver_banner.webp'), 2);
const classicBanner = picture(require('../assets/images/classic_banner.webp'), 2);
const classicCardZh = picture(require('../assets/images/classic_card_zh.webp'), 3);
const clockIconGrey = picture(require('../assets/images/clock_icon_grey.webp'), 3);
const clogIconRed = picture(require('../assets/images/clog_icon_red.webp'), 3);
const closeIconRed = picture(require('../assets/images/close_icon_red.webp'), 3);
const cmtsNoticePromptEn = picture(require('../assets/images/cmts_notice_prompt_en.webp'), 2);
const cmtsNoticePromptZh = picture(require('../assets/images/cmts_notice_prompt_zh.webp'), 2);
const comboTicketIconRed = picture(require('../assets/images/combo_ticket_icon_red.webp'), 3);
const completeProfile = picture(require('../assets/images/complete_profile.webp'), 3);
const contactGrey = picture(require('../assets/images/contact_grey.webp'), 3);
const contactMethodEmailGold = picture(require('../assets/images/contact_method_email_gold.webp'), 3);
const contactMethodEmailGrey = picture(require('../assets/images/contact_method_email_grey.webp'), 3);
const contactMethodEmailRed = picture(require('../assets/images/contact_method_email_red.webp'), 3);
const contactMethodEmailWhite = picture(require('../assets/images/contact_method_email_white.webp'), 3);
const contactMethodMobileGold = picture(require('../assets/images/contact_method_mobile_gold.webp'), 3);
const contactMethodMobileGrey = picture(require('../assets/images/contact_method_mobile_grey.webp'), 3);
const contactMethodMobileRed = picture(require('../assets/images/contact_method_mobile_red.webp'), 3);
const contactMethodMobileWhite = picture(require('../assets/images/contact_method_mobile_white.webp'), 3);
const contactRed = picture(require('../assets/images/contact_red.webp'), 3);
const digitalKeyBackground = picture(require('../assets/images/digital_key_background.webp'), 2);
const digitalKeyBluetoothGray = picture(require('../assets/images/digital_key_bluetooth_gray.webp'), 3);
const digitalKeyBluetoothInactive = picture(
  require('../assets/images/digital_key_bluetooth_inactive.webp'),
  3,
);
const digitalKeyCardTypeAbReception = picture(
  require('../assets/images/digital_key_card_type_ab_reception.webp'),
  3,
);
const digitalKeyCardTypeAmbrel = picture(require('../assets/images/digital_key_card_type_ambrel.webp'), 3);
const digitalKeyCardTypeAmbrelBg = picture(
  require('../assets/images/digital_key_card_type_ambrel_bg.webp'),
  2,
);
const digitalKeyCardTypeCirrane = picture(require('../assets/images/digital_key_card_type_cirrane.webp'), 3);
const digitalKeyCardTypeCirraneBg = picture(
  require('../assets/images/digital_key_card_type_cirrane_bg.webp'),
  2,
);
const digitalKeyCardTypeKiosk = picture(require('../assets/images/digital_key_card_type_kiosk.webp'), 3);
const digitalKeyCardTypeKioskMd = picture(require('../assets/images/digital_key_card_type_kiosk_md.webp'), 3);
const digitalKeyCardTypeKioskVch = picture(
  require('../assets/images/digital_key_card_type_kiosk_vch.webp'),
  3,
);
const digitalKeyCardTypeSolvane = picture(require('../assets/images/digital_key_card_type_solvane.webp'), 3);
const digitalKeyCardTypeSolvaneBg = picture(
  require('../assets/images/digital_key_card_type_solvane_bg.webp'),
  2,
);
const digitalKeyCardTypeTarrow = picture(require('../assets/images/digital_key_card_type_tarrow.webp'), 3);
const digitalKeyCardTypeTarrowBg = picture(
  require('../assets/images/digital_key_card_type_tarrow_bg.webp'),
  2,
);
const digitalKeyCardTypeValmoraGrand = picture(
  require('../assets/images/digital_key_card_type_valmora_grand.webp'),
  3,
);
const digitalKeyCardTypeValmoraGrandBg = picture(
  require('../assets/images/digital_key_card_type_valmora_grand_bg.webp'),
  2,
);
const digitalKeyCardTypeVgReception = picture(
  require('../assets/images/digital_key_card_type_vg_reception.webp'),
  3,
);
const digitalKeyHelp = picture(require('../assets/images/digital_key_help.webp'), 3);
const digitalKeyIconNew = picture(require('../assets/images/digital_key_icon_new.webp'), 3);
const digitalKeyRandom = picture(require('../assets/images/digital_key_random.webp'), 3);
const digitalKeyShortcut = picture(require('../assets/images/digital_key_shortcut.webp'), 3);
const digitalKeyThankyou = picture(require('../assets/images/digital_key_thankyou.webp'), 3);
const digitalKeyUnlock = picture(require('../assets/images/digital_key_unlock.webp'), 3);
const digitalkeyIcon = picture(require('../assets/images/digitalkey_icon.webp'), 3);
const diningLifestyleIcon = picture(require('../assets/images/dining_lifestyle_icon.webp'), 3);
const dinningIconGrey = picture(require('../assets/images/dinning_icon_grey.webp'), 3);
const dinningIconRed = picture(require('../assets/images/dinning_icon_red.webp'), 3);
const dinningIconWhite = picture(require('../assets/images/dinning_icon_white.webp'), 3);
const disabledBackground = picture(require('../assets/images/disabled_background.webp'), 2);
const discountIcon = picture(require('../assets/images/discount_icon.webp'), 3);
const doorAccessGreyIcon = picture(require('../assets/images/door_access_grey_icon.webp'), 3);
const doorAccessRedIcon = picture(require('../assets/images/door_access_red_icon.webp'), 3);
const doorAqua = picture(require('../assets/images/door_aqua.webp'), 3);
const doorUnlock = picture(require('../assets/images/door_unlock.webp'), 3);
const downIconRed = picture(require('../assets/images/down_icon_red.webp'), 3);
const download = picture(require('../assets/images/download.webp'), 3);
const dummyHeadshot = picture(require('../assets/images/dummy_headshot.webp'), 3);
const dummyImageOne = picture(require('../assets/images/dummy_image_one.webp'), 2);
const dummyProfile = picture(require('../assets/images/dummy_profile.webp'), 3);
const ecashQrTutorialEn = picture(require('../assets/images/ecash_qr_tutorial_en.webp'), 2);
const ecashQrTutorialMandarin = picture(require('../assets/images/ecash_qr_tutorial_mandarin.webp'), 2);
const editIcon = picture(require('../assets/images/edit_icon.webp'), 3);
const emailSentIconGrey = picture(require('../assets/images/email_sent_icon_grey.webp'), 3);
const entertainmentIconGrey = picture(require('../assets/images/entertainment_icon_grey.webp'), 3);
const entertainmentIconRed = picture(require('../assets/images/entertainment_icon_red.webp'), 3);
const entertainmentIconWhite = picture(require('../assets/images/entertainment_icon_white.webp'), 3);
const eoSignupIcon = picture(require('../assets/images/eo_signup_icon.webp'), 3);
const errorMountainIconGrey = picture(require('../assets/images/error_mountain_icon_grey.webp'), 2);
const ewalletBarHistoryDisabled = picture(require('../assets/images/ewallet_bar_history_disabled.webp'), 3);
const ewalletBarHistoryEnabled = picture(require('../assets/images/ewallet_bar_history_enabled.webp'), 3);
const ewalletBarTopupDisabled = picture(require('../assets/images/ewallet_bar_topup_disabled.webp'), 3);
const ewalletBarTopupEnabled = picture(require('../assets/images/ewallet_bar_topup_enabled.webp'), 3);
const ewalletBarTransferDisabled = picture(require('../assets/images/ewallet_bar_transfer_disabled.webp'), 3);
const ewalletBarTransferEnabled = picture(require('../assets/images/ewallet_bar_transfer_enabled.webp'), 3);
const ewalletBarZinQrDisabled = picture(require('../assets/images/ewallet_bar_zin_qr_disabled.webp'), 3);
const ewalletBarZinQrEnabled = picture(require('../assets/images/ewallet_bar_zin_qr_enabled.webp'), 3);
const expandProfileTab = picture(require('../assets/images/expand_profile_tab.webp'), 2);
const eyeIconGrey = picture(require('../assets/images/eye_icon_grey.webp'), 3);
const eyeIconRed = picture(require('../assets/images/eye_icon_red.webp'), 3);
const eyeIconSlashRed = picture(require('../assets/images/eye_icon_slash_red.webp'), 3);
const faceId = picture(require('../assets/images/face_id.webp'), 3);
const facebookIconBlue = picture(require('../assets/images/facebook_icon_blue.webp'), 3);
const facebookIconWhite = picture(require('../assets/images/facebook_icon_white.webp'), 3);
const facebookRoundIcon = picture(require('../assets/images/facebook_round_icon.webp'), 3);
const fallingStarGreyIcon = picture(require('../assets/images/falling_star_grey_icon.webp'), 3);
const fallingStarRedIcon = picture(require('../assets/images/falling_star_red_icon.webp'), 3);
const fallingStarWhiteIcon = picture(require('../assets/images/falling_star_white_icon.webp'), 3);
const favouriteActive = picture(require('../assets/images/favourite_active.webp'), 3);
const favouriteInactive = picture(require('../assets/images/favourite_inactive.webp'), 3);
const fingerprintIconNew = picture(require('../assets/images/fingerprint_icon_new.webp'), 3);
const fireIconGrey = picture(require('../assets/images/fire_icon_grey.webp'), 3);
const fireIconRed = picture(require('../assets/images/fire_icon_red.webp'), 3);
const floatTopupStep1En = picture(require('../assets/images/float_topup_step1_en.webp'), 2);
const floatTopupStep1Mandarin = picture(require('../assets/images/float_topup_step1_mandarin.webp'), 2);
const floatTopupStep2En = picture(require('../assets/images/float_topup_step2_en.webp'), 2);
const floatTopupStep2Mandarin = picture(require('../assets/images/float_topup_step2_mandarin.webp'), 2);
const floatTopupStep3En = picture(require('../assets/images/float_topup_step3_en.webp'), 2);
const floatTopupStep3Mandarin = picture(require('../assets/images/float_topup_step3_mandarin.webp'), 2);
const gearIconWhite = picture(require('../assets/images/gear_icon_white.webp'), 3);
const gettingHereIconGrey = picture(require('../assets/images/getting_here_icon_grey.webp'), 3);
const gettingHereIconRed = picture(require('../assets/images/getting_here_icon_red.webp'), 3);
const gettingHereIconWhite = picture(require('../assets/images/getting_here_icon_white.webp'), 3);
const globeIconx1 = picture(require('../assets/images/globe_iconx1.webp'), 3);
const goldBanner = picture(require('../assets/images/gold_banner.webp'), 2);
const goldCardZh = picture(require('../assets/images/gold_card_zh.webp'), 3);
const googleIcon = picture(require('../assets/images/google_icon.webp'), 3);
const greyCross = picture(require('../assets/images/grey_cross.webp'), 3);
const gymIconGrey = picture(require('../assets/images/gym_icon_grey.webp'), 3);
const helpIconGrey = picture(require('../assets/images/help_icon_grey.webp'), 3);
const highlightsStar = picture(require('../assets/images/highlights_star.webp'), 3);
const homeGrey = picture(require('../assets/images/home_grey.webp'), 3);
const homeRed = picture(require('../assets/images/home_red.webp'), 3);
const hotelIconGrey = picture(require('../assets/images/hotel_icon_grey.webp'), 3);
const hotelLogoLogoAb = picture(require('../assets/images/hotel_logo_logo_ab.webp'), 3);
const hotelLogoLogoBnh = picture(require('../assets/images/hotel_logo_logo_bnh.webp'), 3);
const hotelLogoLogoMd = picture(require('../assets/images/hotel_logo_logo_md.webp'), 3);
const hotelLogoLogoTr = picture(require('../assets/images/hotel_logo_logo_tr.webp'), 3);
const hotelLogoLogoVch = picture(require('../assets/images/hotel_logo_logo_vch.webp'), 3);
const hotelLogoLogoVg = picture(require('../assets/images/hotel_logo_logo_vg.webp'), 3);
const hotelsIconRed = picture(require('../assets/images/hotels_icon_red.webp'), 3);
const iconSearchNew = picture(require('../assets/images/icon_search_new.webp'), 3);
const iconTooltip = picture(require('../assets/images/icon_tooltip.webp'), 3);
const infoIconRed = picture(require('../assets/images/info_icon_red.webp'), 3);
const joinNowIcon = picture(require('../assets/images/join_now_icon.webp'), 3);
const keyIcon = picture(require('../assets/images/key_icon.webp'), 3);
const kvlGreyLogo = picture(require('../assets/images/kvl_grey_logo.webp'), 3);
const lakewardHotelLogo = picture(require('../assets/images/lakeward_hotel_logo.webp'), 3);
const languageIcon = picture(require('../assets/images/language_icon.webp'), 3);
const languageToggleIconRed = picture(require('../assets/images/language_toggle_icon_red.webp'), 3);
const leftArrowRed = picture(require('../assets/images/left_arrow_red.webp'), 3);
const lightningIconRed = picture(require('../assets/images/lightning_icon_red.webp'), 3);
const limoIconRed = picture(require('../assets/images/limo_icon_red.webp'), 3);
const linkCardActiveIcon = picture(require('../assets/images/link_card_active_icon.webp'), 3);
const linkCardIcon = picture(require('../assets/images/link_card_icon.webp'), 3);
const linkcardIcon = picture(require('../assets/images/linkcard_icon.webp'), 3);
const liveChat = picture(require('../assets/images/live_chat.webp'), 3);
const locationIconGrey = picture(require('../assets/images/location_icon_grey.webp'), 3);
const locationIconGreySmall = picture(require('../assets/images/location_icon_grey_small.webp'), 3);
const locationIconRed = picture(require('../assets/images/location_icon_red.webp'), 3);
const loginBg = picture(require('../assets/images/login_bg.webp'), 2);
const mahjongIconGrey = picture(require('../assets/images/mahjong_icon_grey.webp'), 3);
const mapImageEnglish = picture(require('../assets/images/map_image_english.webp'), 2);
const mapImageMandarin = picture(require('../assets/images/map_image_mandarin.webp'), 2);
const membershipCardImage = picture(require('../assets/images/membership_card_image.webp'), 2);
const membershipGrey = picture(require('../assets/images/membership_grey.webp'), 3);
const membershipRed = picture(require('../assets/images/membership_red.webp'), 3);
const messengerIcon = picture(require('../assets/images/messenger_icon.png'), 3);
const minusActiveIconRed = picture(require('../assets/images/minus_active_icon_red.webp'), 3);
const minusDeactiveIconRed = picture(require('../assets/images/minus_deactive_icon_red.webp'), 3);
const moreInfoIconRed = picture(require('../assets/images/more_info_icon_red.webp'), 3);
const myQricon = picture(require('../assets/images/my_qricon.webp'), 3);
const myTipGrey = picture(require('../assets/images/my_tip_grey.webp'), 3);
const myTipRed = picture(require('../assets/images/my_tip_red.webp'), 3);
const myTripPlaceholder = picture(require('../assets/images/my_trip_placeholder.webp'), 3);
const myTripsCompleteLoader = picture(require('../assets/images/my_trips_complete_loader.png'), 3);
const myTripsImage = picture(require('../assets/images/my_trips_image.webp'), 2);
const myrewardIcon = picture(require('../assets/images/myreward_icon.webp'), 3);
const mytripsIcon = picture(require('../assets/images/mytrips_icon.webp'), 3);
const navigationIconX = picture(require('../assets/images/navigation_icon_x.webp'), 3);
const newReceiptIcon = picture(require('../assets/images/new_receipt_icon.webp'), 3);
const newSerinVantrelIcon = picture(require('../assets/images/new_serin_vantrel_icon.png'), 3);
const newShowsandEventIcon = picture(require('../assets/images/new_showsand_event_icon.png'), 3);
const newThemeParkIcon = picture(require('../assets/images/new_theme_park_icon.png'), 3);
const newZinBanner = picture(require('../assets/images/new_zin_banner.webp'), 2);
const newZinBannerCn = picture(require('../assets/images/new_zin_banner_cn.webp'), 2);
const newhotelIcon = picture(require('../assets/images/newhotel_icon.webp'), 3);
const newtransferIcon = picture(require('../assets/images/newtransfer_icon.webp'), 3);
const nightlifeGreyIcon = picture(require('../assets/images/nightlife_grey_icon.webp'), 3);
const nightlifeRedIcon = picture(require('../assets/images/nightlife_red_icon.webp'), 3);
const noSoundWhite = picture(require('../assets/images/no_sound_white.webp'), 3);
const noctaIcon = picture(require('../assets/images/nocta_icon.webp'), 3);
const notificationIcon = picture(require('../assets/images/notification_icon.webp'), 3);
const notificationsNoNotification = picture(
  require('../assets/images/notifications_no_notification.webp'),
  3,
);
const offerWalletCategoriesAvailable = picture(
  require('../assets/images/offer_wallet_categories_available.webp'),
  3,
);
const offerWalletCategoriesRedeemed = picture(
  require('../assets/images/offer_wallet_categories_redeemed.webp'),
  3,
);
const offerWalletCategoriesUtilized = picture(
  require('../assets/images/offer_wallet_categories_utilized.webp'),
  3,
);
const onBoardingCalender = picture(require('../assets/images/on_boarding_calender.webp'), 2);
const onboardingBackground = picture(require('../assets/images/onboarding_background.webp'), 2);
const onboardingCardImage = picture(require('../assets/images/onboarding_card_image.webp'), 2);
const onboardingItenaryImage = picture(require('../assets/images/onboarding_itenary_image.webp'), 2);
const onboardingMapImage = picture(require('../assets/images/onboarding_map_image.webp'), 2);
const orgBanner = picture(require('../assets/images/org_banner.webp'), 2);
const orgDob = picture(require('../assets/images/org_dob.webp'), 3);
const orgFlag = picture(require('../assets/images/org_flag.webp'), 3);
const orgIconEmail = picture(require('../assets/images/org_icon_email.webp'), 3);
const orgIconMobile = picture(require('../assets/images/org_icon_mobile.webp'), 3);
const orgIconPassword = picture(require('../assets/images/org_icon_password.webp'), 3);
const orgIconPasswordMasked = picture(require('../assets/images/org_icon_password_masked.webp'), 3);
const orgIconPasswordVisible = picture(require('../assets/images/org_icon_password_visible.webp'), 3);
const orgIdDoc = picture(require('../assets/images/org_id_doc.webp'), 3);
const orgMember = picture(require('../assets/images/org_member.webp'), 3);
const passwordSuccess = picture(require('../assets/images/password_success.webp'), 3);
const pencilIcon = picture(require('../assets/images/pencil_icon.webp'), 3);
const pepperIconGrey = picture(require('../assets/images/pepper_icon_grey.webp'), 3);
const pepperIconRed = picture(require('../assets/images/pepper_icon_red.webp'), 3);
const placeholder = picture(require('../assets/images/placeholder.webp'), 2);
const planeIconRed = picture(require('../assets/images/plane_icon_red.webp'), 3);
const platinumBanner = picture(require('../assets/images/platinum_banner.webp'), 2);
const profileBg = picture(require('../assets/images/profile_bg.webp'), 2);
const profileIconRed = picture(require('../assets/images/profile_icon_red.webp'), 3);
const profileShortcut = picture(require('../assets/images/profile_shortcut.png'), 3);
const profileTab = picture(require('../assets/images/profile_tab.webp'), 2);
const pwUpdateSuccess = picture(require('../assets/images/pw_update_success.webp'), 3);
const qrCode = picture(require('../assets/images/qr_code.webp'), 2);
const qrShortcut = picture(require('../assets/images/qr_shortcut.png'), 3);
const qrscannerIconRed = picture(require('../assets/images/qrscanner_icon_red.webp'), 3);
const redCrossIconSmall = picture(require('../assets/images/red_cross_icon_small.webp'), 3);
const refreshSolidBg = picture(require('../assets/images/refresh_solid_bg.webp'), 3);
const rewardCardsCasinoCardsClassicEn = picture(
  require('../assets/images/reward_cards_casino_cards_classic_en.webp'),
  3,
);
const rewardCardsCasinoCardsGoldEn = picture(
  require('../assets/images/reward_cards_casino_cards_gold_en.webp'),
  3,
);
const rewardCardsCasinoCardsPlatinumEn = picture(
  require('../assets/images/reward_cards_casino_cards_platinum_en.webp'),
  3,
);
const rewardCardsCasinoCardsPlatinumMandarin = picture(
  require('../assets/images/reward_cards_casino_cards_platinum_mandarin.webp'),
  3,
);
const rewardCardsCasinoCardsSilverEn = picture(
  require('../assets/images/reward_cards_casino_cards_silver_en.webp'),
  3,
);
const rewardCardsCirraCardsCirraClassicEn = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_classic_en.webp'),
  3,
);
const rewardCardsCirraCardsCirraClassicMandarin = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_classic_mandarin.webp'),
  3,
);
const rewardCardsCirraCardsCirraGoldEn = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_gold_en.webp'),
  3,
);
const rewardCardsCirraCardsCirraGoldMandarin = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_gold_mandarin.webp'),
  3,
);
const rewardCardsCirraCardsCirraSilverEn = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_silver_en.webp'),
  3,
);
const rewardCardsCirraCardsCirraSilverMandarin = picture(
  require('../assets/images/reward_cards_cirra_cards_cirra_silver_mandarin.webp'),
  3,
);
const rewardClassicCard = picture(require('../assets/images/reward_classic_card.webp'), 3);
const rewardClassicCardZh = picture(require('../assets/images/reward_classic_card_zh.webp'), 3);
const rewardGoldCard = picture(require('../assets/images/reward_gold_card.webp'), 3);
const rewardGoldCardZh = picture(require('../assets/images/reward_gold_card_zh.webp'), 3);
const rewardGoldPlusCard = picture(require('../assets/images/reward_gold_plus_card.webp'), 3);
const rewardPlatinumCard = picture(require('../assets/images/reward_platinum_card.webp'), 3);
const rewardPlatinumCardZh = picture(require('../assets/images/reward_platinum_card_zh.webp'), 3);
const rewardSilverCard = picture(require('../assets/images/reward_silver_card.webp'), 3);
const rewardSilverCardZh = picture(require('../assets/images/reward_silver_card_zh.webp'), 3);
const rightArrowRed = picture(require('../assets/images/right_arrow_red.webp'), 3);
const rightArrowWhite = picture(require('../assets/images/right_arrow_white.webp'), 3);
const rightBlack = picture(require('../assets/images/right_black.webp'), 3);
const rightRed = picture(require('../assets/images/right_red.webp'), 3);
const rightWhite = picture(require('../assets/images/right_white.webp'), 3);
const room360IconWhite = picture(require('../assets/images/room360_icon_white.webp'), 3);
const roomReservationGreyIcon = picture(require('../assets/images/room_reservation_grey_icon.webp'), 3);
const roomReservationRedIcon = picture(require('../assets/images/room_reservation_red_icon.webp'), 3);
const rotateIconRed = picture(require('../assets/images/rotate_icon_red.webp'), 3);
const roundMinusIconGrey = picture(require('../assets/images/round_minus_icon_grey.webp'), 3);
const roundPlusIconGrey = picture(require('../assets/images/round_plus_icon_grey.webp'), 3);
const scan2payIcon = picture(require('../assets/images/scan2pay_icon.webp'), 3);
const searchIconRed = picture(require('../assets/images/search_icon_red.webp'), 3);
const secondBg = picture(require('../assets/images/second_bg.webp'), 2);
const serinBusIconRed = picture(require('../assets/images/serin_bus_icon_red.webp'), 3);
const serinVantrelImage = picture(require('../assets/images/serin_vantrel_image.webp'), 2);
const shareIconRed = picture(require('../assets/images/share_icon_red.webp'), 3);
const shoppingIconGrey = picture(require('../assets/images/shopping_icon_grey.webp'), 3);
const shoppingIconRed = picture(require('../assets/images/shopping_icon_red.webp'), 3);
const shoppingIconWhite = picture(require('../assets/images/shopping_icon_white.webp'), 3);
const signupSuccess = picture(require('../assets/images/signup_success.webp'), 3);
const silverBanner = picture(require('../assets/images/silver_banner.webp'), 2);
const silverCardZh = picture(require('../assets/images/silver_card_zh.webp'), 3);
const skyBg = picture(require('../assets/images/sky_bg.webp'), 2);
const slOstrelHotelLogo = picture(require('../assets/images/sl_ostrel_hotel_logo.webp'), 3);
const slPelmarHotelLogo = picture(require('../assets/images/sl_pelmar_hotel_logo.webp'), 3);
const slSerinHotelLogo = picture(require('../assets/images/sl_serin_hotel_logo.webp'), 3);
const slotMachine = picture(require('../assets/images/slot_machine.webp'), 3);
const smallCal = picture(require('../assets/images/small_cal.webp'), 3);
const sortFilter = picture(require('../assets/images/sort_filter.webp'), 3);
const sortIcon = picture(require('../assets/images/sort_icon.webp'), 3);
const soundIconWhite = picture(require('../assets/images/sound_icon_white.webp'), 3);
const specialRqIcon = picture(require('../assets/images/special_rq_icon.webp'), 3);
const splashBg = picture(require('../assets/images/splash_bg.webp'), 2);
const splashLogo = picture(require('../assets/images/splash_logo.webp'), 3);
const splashRedBottom = picture(require('../assets/images/splash_red_bottom.webp'), 2);
const splashScreen = picture(require('../assets/images/splash_screen.webp'), 3);
const stageSeating = picture(require('../assets/images/stage_seating.webp'), 2);
const star = picture(require('../assets/images/star.webp'), 3);
const starWhite = picture(require('../assets/images/star_white.webp'), 3);
const stepper1Cn = picture(require('../assets/images/stepper1_cn.webp'), 2);
const stepper1En = picture(require('../assets/images/stepper1_en.webp'), 2);
const stepper2Cn = picture(require('../assets/images/stepper2_cn.webp'), 2);
const stepper2En = picture(require('../assets/images/stepper2_en.webp'), 2);
const stepper3Cn = picture(require('../assets/images/stepper3_cn.webp'), 2);
const stepper3En = picture(require('../assets/images/stepper3_en.webp'), 2);
const tabBarIconsHomeGold = picture(require('../assets/images/tab_bar_icons_home_gold.webp'), 3);
const tabBarIconsProfileGold = picture(require('../assets/images/tab_bar_icons_profile_gold.webp'), 3);
const tableGame = picture(require('../assets/images/table_game.webp'), 3);
const taviThumbnail = picture(require('../assets/images/tavi_thumbnail.png'), 3);
const teaIconGrey = picture(require('../assets/images/tea_icon_grey.webp'), 3);
const thankYouAqua = picture(require('../assets/images/thank_you_aqua.webp'), 3);
const themeParksIconGrey = picture(require('../assets/images/theme_parks_icon_grey.webp'), 3);
const themeParksIconRed = picture(require('../assets/images/theme_parks_icon_red.webp'), 3);
const themeParksIconWhite = picture(require('../assets/images/theme_parks_icon_white.webp'), 3);
const tickIconGreen = picture(require('../assets/images/tick_icon_green.webp'), 3);
const tickIconRed = picture(require('../assets/images/tick_icon_red.webp'), 3);
const ticketIconRed = picture(require('../assets/images/ticket_icon_red.webp'), 3);
const trainIconRed = picture(require('../assets/images/train_icon_red.webp'), 3);
const tutorial1 = picture(require('../assets/images/tutorial_1.webp'), 2);
const upIconRed = picture(require('../assets/images/up_icon_red.webp'), 3);
const valmoraLockAqua = picture(require('../assets/images/valmora_lock_aqua.webp'), 3);
const valmoraLogoRed = picture(require('../assets/images/valmora_logo_red.webp'), 2);
const valmoraLogoRedVertical = picture(require('../assets/images/valmora_logo_red_vertical.webp'), 3);
const valmoraLogoWhite = picture(require('../assets/images/valmora_logo_white.webp'), 2);
const valmoraLogoWhiteVertical = picture(require('../assets/images/valmora_logo_white_vertical.webp'), 3);
const valmoraPointRound = picture(require('../assets/images/valmora_point_round.png'), 3);
const valmoraRoundRed = picture(require('../assets/images/valmora_round_red.png'), 3);
const valmoraRoundedWhite = picture(require('../assets/images/valmora_rounded_white.webp'), 3);
const valmoraSplash = picture(require('../assets/images/valmora_splash.webp'), 3);
const valmoraSplashLogo = picture(require('../assets/images/valmora_splash_logo.webp'), 3);
const valmoraUnlock = picture(require('../assets/images/valmora_unlock.webp'), 3);
const vantrelIconRed = picture(require('../assets/images/vantrel_icon_red.webp'), 3);
const videoBg = picture(require('../assets/images/video_bg.webp'), 2);
const waitingRoomBg = picture(require('../assets/images/waiting_room_bg.webp'), 2);
const warningIconGrey = picture(require('../assets/images/warning_icon_grey.webp'), 3);
const warningIconMaroon = picture(require('../assets/images/warning_icon_maroon.webp'), 3);
const warningIconWhite = picture(require('../assets/images/warning_icon_white.webp'), 3);
const weatherIconWhite = picture(require('../assets/images/weather_icon_white.webp'), 3);
const wechatIcon = picture(require('../assets/images/wechat_icon.webp'), 3);
const whiteFingerprint = picture(require('../assets/images/white_fingerprint.webp'), 3);
const zinCardsZinCash = picture(require('../assets/images/zin_cards_zin_cash.webp'), 3);
const zinCardsZinTreats = picture(require('../assets/images/zin_cards_zin_treats.webp'), 3);
const zinCashBanner = picture(require('../assets/images/zin_cash_banner.webp'), 2);
const zinCashRound = picture(require('../assets/images/zin_cash_round.png'), 3);
const zinCtaBannerEn = picture(require('../assets/images/zin_cta_banner_en.webp'), 2);
const zinCtaBannerZh = picture(require('../assets/images/zin_cta_banner_zh.webp'), 2);
const zinShortcut = picture(require('../assets/images/zin_shortcut.png'), 3);
const zinTreatCircle = picture(require('../assets/images/zin_treat_circle.png'), 3);
const zinVoucher = picture(require('../assets/images/zin_voucher.png'), 3);
const zoomImage = picture(require('../assets/images/zoom_image.webp'), 3);

const singlePictures = {
  cardType: rewardCardsCirraCardsCirraClassicEn,
  cardGold: rewardCardsCasinoCardsGoldEn,
  cardSilver: rewardCardsCasinoCardsSilverEn,
  cardPlatinum: rewardCardsCasinoCardsPlatinumEn,
  cardTypeGuest,
  cardTypeGuestCN: cardTypeGuestCn,
  cardValmoratreats: zinCardsZinTreats,
  cardZin: zinCardsZinCash,
  cardImage: rewardCardsCasinoCardsGoldEn,
  goldenCardImage: rewardCardsCasinoCardsGoldEn,
  goldCard: rewardCardsCasinoCardsGoldEn,
  silverCard: rewardCardsCasinoCardsSilverEn,
  classicCard: rewardCardsCasinoCardsClassicEn,
  goldCardZH: goldCardZh,
  silverCardZH: silverCardZh,
  classicCardZH: classicCardZh,
  rewardClassicCard,
  rewardSilverCard,
  rewardGoldCard,
  rewardGoldPlusCard,
  rewardPlatinumCard,
  rewardClassicCardZH: rewardClassicCardZh,
  rewardSilverCardZH: rewardSilverCardZh,
  rewardGoldCardZH: rewardGoldCardZh,
  rewardPlatinumCardZH: rewardPlatinumCardZh,
  membershipCardImage,
  cirraclassicBanner,
  cirrasilverBanner,
  cirragoldBanner,
  classicBanner,
  silverBanner,
  goldBanner,
  platinumBanner,
  orgBanner,
  newZinBanner,
  newZinBannerCn,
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
  zinCashBanner,
  zinCtaBannerEn,
  zinCtaBannerZh,
  zinLogo: zinShortcut,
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
  brennockHotelLogo: hotelLogoLogoBnh,
  ambrelHotelLogo: hotelLogoLogoAb,
  valmoraGrandHotelLogo: hotelLogoLogoVg,
  tarrowHotelLogo: hotelLogoLogoTr,
  meridelHotelLogo: hotelLogoLogoMd,
  slSerinHotelLogo,
  slOstrelHotelLogo,
  slPelmarHotelLogo,
  lakewardHotelLogo,
  cirraneHotelLogo: hotelLogoLogoVch,
  digitalKeyIconNew,
  digitalKeyOn: digitalkeyIcon,
  digitalKeyOff: digitalkeyIcon,
  valmoraUnlock,
  doorUnlock,
  valmoraLockAqua,
  doorAqua,
  thankYouAqua,
  bluetoothBlue,
  assistance,
  belongings: digitalKeyRandom,
  checkInAccepted,
  assistance_tw: assistanceTw,
  kvlGreyLogo,
  valmoraSplash,
  valmoraSplashLogo,
  splashRedBottom,
  joinNowIcon,
  valmoraLogoWhiteVertical,
  valmoraRoundRed,
  valmoraRoundedWhite,
  valmoraLogoWhite,
  valmoraLogoRed,
  valmoraLogoRedVertical,
  bookingValmoraLogoRed,
  bookingValmoraLogoGrey,
  bookingLogoWhite,
  splashBg,
  splashLogo,
  splashScreen,
  profileTab,
  expandProfileTab,
  profileBg,
  bgTop,
  loginBg,
  secondBG: secondBg,
  signinBg: loginBg,
  videoBG: videoBg,
  disabledBackground,
  onboardingBackground,
  skyBG: skyBg,
  blurSkyBG: blurSkyBg,
  waitingRoomBG: waitingRoomBg,
  refreshSolidBg,
  fingerprintIconNew,
  languageIcon,
  linkcardIcon,
  iconEmail: contactMethodEmailRed,
  pwUpdateSuccess,
  linkCardIcon,
  linkCardActiveIcon,
  faceId,
  whiteFingerprint,
  redFingerprint: fingerprintIconNew,
  send_to_mobile: contactMethodMobileRed,
  send_to_email: contactMethodEmailRed,
  successfully_create: signupSuccess,
  complete_profile: completeProfile,
  fingerprintIconRed: fingerprintIconNew,
  faceIOSIcon: faceId,
  fingerprintIOSIcon: fingerprintIconNew,
  mobile_icon: contactMethodMobileRed,
  globe_iconx1: globeIconx1,
  globe_iconx2: globeIconx1,
  globe_iconx3: globeIconx1,
  passwordSuccess,
  accountCreated: signupSuccess,
  linkCard: linkCardIcon,
  linkCardSuccess: linkCardIcon,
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
  signupSuccess,
  myTripsImage,
  myTrips_complete_loader: myTripsCompleteLoader,
  iconSearchNew,
  specialRqIcon,
  iconTooltip,
  navigationIconX,
  stepper1En,
  stepper2En,
  stepper3En,
  stepper1Cn,
  stepper2Cn,
  stepper3Cn,
  myTipGrey,
  myTipRed,
  myTripPlaceholder,
  tavi_thumbnail: taviThumbnail,
  tavi_thumbnail_icon: taviThumbnail,
  digital_key_shortcut: digitalKeyShortcut,
  qr_shortcut: qrShortcut,
  profile_shortcut: profileShortcut,
  zin_shortcut: zinShortcut,
  slotMachine,
  tableGame,
  tutorial_1: tutorial1,
  cmtsNoticePromptEN: cmtsNoticePromptEn,
  cmtsNoticePromptZH: cmtsNoticePromptZh,
  dummyImage: placeholder,
  dummyProfile,
  dummyHeadshot,
  dummyImageOne,
  serinVantrelImage,
  stageSeating,
  mapImage: mapImageEnglish,
  mapImageEnglish,
  mapImageMandarin,
  mapImageEng: mapImageEnglish,
  stageSeatingSmall: stageSeating,
  onboardingItenaryImage,
  qrCode,
  onBoardingCalender,
  onboardingMapImage,
  onBoardingCard2: onboardingCardImage,
  onboardingCardImage,
  onboardingCardImage1: onboardingCardImage,
  annualPassImage,
  anytimePassImage,
  placeholder,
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
  facebookRoundIcon,
  googleIcon,
  gearIconWhite,
  gymIconGrey,
  teaIconGrey,
  mahjongIconGrey,
  locationIconGrey,
  facebookIconWhite,
  facebookIconBlue,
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
  bookingBottomNav,
  messengerIcon,
  wechatIcon,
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
  errorMountainIconGrey,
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
    loaderRed: animatedLoaderRed,
    doorLock: animatedDoorLock,
    myTripsLoader: animatedMyTripsLoader,
  },
  appBackground: {
    default: appBackgroundDefault,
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
    zinCash: zinCardsZinCash,
    zinTreats: zinCardsZinTreats,
  },
  rewardCards: {
    casinoCards: {
      classic: {
        en: rewardCardsCasinoCardsClassicEn,
        mandarin: classicCardZh,
      },
      silver: {
        en: rewardCardsCasinoCardsSilverEn,
        mandarin: silverCardZh,
      },
      gold: {
        en: rewardCardsCasinoCardsGoldEn,
        mandarin: goldCardZh,
      },
      platinum: {
        en: rewardCardsCasinoCardsPlatinumEn,
        mandarin: rewardCardsCasinoCardsPlatinumMandarin,
      },
    },
    cirraCards: {
      cirraClassic: {
        en: rewardCardsCirraCardsCirraClassicEn,
        mandarin: rewardCardsCirraCardsCirraClassicMandarin,
      },
      cirraSilver: {
        en: rewardCardsCirraCardsCirraSilverEn,
        mandarin: rewardCardsCirraCardsCirraSilverMandarin,
      },
      cirraGold: {
        en: rewardCardsCirraCardsCirraGoldEn,
        mandarin: rewardCardsCirraCardsCirraGoldMandarin,
      },
    },
  },
  tabBarIcons: {
    profile: profileIconRed,
    profileGold: tabBarIconsProfileGold,
    homeGold: tabBarIconsHomeGold,
    bookingGold: bookingValmoraLogoRed,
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
    background: digitalKeyBackground,
    unlock: digitalKeyUnlock,
    closeGray: greyCross,
    bluetoothActive: bluetoothBlue,
    bluetoothInactive: digitalKeyBluetoothInactive,
    bluetoothGray: digitalKeyBluetoothGray,
    help: digitalKeyHelp,
    thankyou: digitalKeyThankyou,
    random: digitalKeyRandom,
    kiosk: digitalKeyCardTypeKiosk,
    reception: digitalKeyCardTypeAbReception,
    cardType: {
      ambrel: digitalKeyCardTypeAmbrel,
      ambrelBg: digitalKeyCardTypeAmbrelBg,
      solvane: digitalKeyCardTypeSolvane,
      solvaneBg: digitalKeyCardTypeSolvaneBg,
      cirrane: digitalKeyCardTypeCirrane,
      cirraneBg: digitalKeyCardTypeCirraneBg,
      tarrow: digitalKeyCardTypeTarrow,
      tarrowBg: digitalKeyCardTypeTarrowBg,
      valmoraGrand: digitalKeyCardTypeValmoraGrand,
      valmoraGrandBg: digitalKeyCardTypeValmoraGrandBg,
      kiosk: digitalKeyCardTypeKiosk,
      kioskMd: digitalKeyCardTypeKioskMd,
      kioskVch: digitalKeyCardTypeKioskVch,
      abReception: digitalKeyCardTypeAbReception,
      vgReception: digitalKeyCardTypeVgReception,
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
    noNotification: notificationsNoNotification,
  },
  hotelLogo: {
    logoBNH: hotelLogoLogoBnh,
    logoAB: hotelLogoLogoAb,
    logoVG: hotelLogoLogoVg,
    logoTR: hotelLogoLogoTr,
    logoMD: hotelLogoLogoMd,
    logoVCH: hotelLogoLogoVch,
  },
  keyCard: {
    BNH: digitalKeyCardTypeSolvane,
    AB: digitalKeyCardTypeAmbrel,
    VG: digitalKeyCardTypeValmoraGrand,
    TR: digitalKeyCardTypeTarrow,
    VCH: digitalKeyCardTypeCirrane,
  },
  floatTopupStep1: {
    en: floatTopupStep1En,
    mandarin: floatTopupStep1Mandarin,
  },
  floatTopupStep2: {
    en: floatTopupStep2En,
    mandarin: floatTopupStep2Mandarin,
  },
  floatTopupStep3: {
    en: floatTopupStep3En,
    mandarin: floatTopupStep3Mandarin,
  },
  ecashQrTutorial: {
    en: ecashQrTutorialEn,
    mandarin: ecashQrTutorialMandarin,
  },
};

/** The picture under a name that arrives as text, with content for example. */
export function pictureNamed(name: string): Picture | undefined {
  return Object.hasOwn(singlePictures, name)
    ? singlePictures[name as keyof typeof singlePictures]
    : undefined;
}
