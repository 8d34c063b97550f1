// Written by `npm run pictures`. Change the drawings in scripts/pictures instead.
import { type Picture, picture } from './picture';

/**
 * Lets callers type a picture they took from Images without importing ./picture as well. As a
 * type-only export it is erased when compiled, so it loads nothing at run time.
 */
export type { Picture };

// Each picture is looked up when it is first shown: hundreds of them would hold up the start.

const groups = {
  animated: {
    // The getter puts off the require until someone reads groups.animated.loaderRed; a plain
    // property would run it while this module loads. The path has to stay a literal string,
    // because the bundler finds the files to package by reading the source, not by running it. A
    // second read runs the getter, and so picture, again.
    get loaderRed() {
      return picture(require('../assets/images/animated_loader_red.gif'), 1);
    },
    // The GIFs of this group pass 1 as the second argument, whereas the WebP and PNG entries
    // further down pass 2 or 3. Copying a line from another group therefore means checking the
    // number as well as the path.
    get doorLock() {
      return picture(require('../assets/images/animated_door_lock.gif'), 1);
    },
    get myTripsLoader() {
      return picture(require('../assets/images/animated_my_trips_loader.gif'), 1);
    },
  },
  appBackground: {
    // The number goes with the file: keys that share a file also share its number, as stageSeating
    // and stageSeatingSmall both pass 2 for stage_seating.webp. The key default is a reserved word
    // but a valid property name; taking it out by destructuring needs a new name, as in { default:
    // background }.
    get default() {
      return picture(require('../assets/images/app_background_default.webp'), 2);
    },
  },
  buttonIcons: {
    // A file is named after the path of a key in snake case: buttonIcons.cart gives
    // button_icons_cart. Where several keys share a file, it bears the name of just one of them,
    // so a file name cannot be worked out from a key alone.
    get cart() {
      return picture(require('../assets/images/button_icons_cart.webp'), 3);
    },
    // This key says cheron and the next one chevron, and both file names follow their key. Callers
    // have to use each spelling exactly as it stands here.
    get cheronLeftGold() {
      return picture(require('../assets/images/button_icons_cheron_left_gold.webp'), 3);
    },
    get chevronLeftRed() {
      return picture(require('../assets/images/button_icons_chevron_left_red.webp'), 3);
    },
  },
  bookingCategories: {
    // The six keys of this group are the same as those of CATEGORY_GRADIENTS in brandColors.ts, so
    // one category name can select both picture and gradient. No type ties the two tables
    // together: a category added to one has to be added to the other by hand.
    get hotel() {
      return picture(require('../assets/images/booking_categories_hotel.webp'), 3);
    },
    get shows() {
      return picture(require('../assets/images/booking_categories_shows.webp'), 3);
    },
    get themepark() {
      return picture(require('../assets/images/booking_categories_themepark.webp'), 3);
    },
    get lifestyle() {
      return picture(require('../assets/images/booking_categories_lifestyle.webp'), 3);
    },
    get nightlife() {
      return picture(require('../assets/images/booking_categories_nightlife.webp'), 3);
    },
    get vantrel() {
      return picture(require('../assets/images/booking_categories_vantrel.webp'), 3);
    },
  },
  zinCards: {
    // Images.cardZin shows this same file, while Images.zin_cash reads another one,
    // zin_cash_round.png. The two similar names are not interchangeable.
    get zinCash() {
      return picture(require('../assets/images/zin_cards_zin_cash.webp'), 3);
    },
    get zinTreats() {
      return picture(require('../assets/images/zin_cards_zin_treats.webp'), 3);
    },
  },
  rewardCards: {
    casinoCards: {
      classic: {
        // Cards are reached by family, tier and language, for example
        // Images.rewardCards.casinoCards.gold.en. The tiers are those of TIER_COLORS without
        // goldPlus, so a lookup with that tier gives undefined here, and reading a language from
        // it would throw.
        get en() {
          return picture(require('../assets/images/reward_cards_casino_cards_classic_en.webp'), 3);
        },
        // The language key is mandarin although the file ends in zh, because the file is shared
        // with Images.classicCardZH. Silver and gold below are shared in the same way with
        // silverCardZH and goldCardZH.
        get mandarin() {
          return picture(require('../assets/images/classic_card_zh.webp'), 3);
        },
      },
      silver: {
        get en() {
          return picture(require('../assets/images/reward_cards_casino_cards_silver_en.webp'), 3);
        },
        get mandarin() {
          return picture(require('../assets/images/silver_card_zh.webp'), 3);
        },
      },
      gold: {
        get en() {
          return picture(require('../assets/images/reward_cards_casino_cards_gold_en.webp'), 3);
        },
        get mandarin() {
          return picture(require('../assets/images/gold_card_zh.webp'), 3);
        },
      },
      platinum: {
        get en() {
          return picture(require('../assets/images/reward_cards_casino_cards_platinum_en.webp'), 3);
        },
        // No other key leads to this file, unlike the Mandarin cards of the three tiers above. Its
        // name therefore follows the full path of keys.
        get mandarin() {
          return picture(require('../assets/images/reward_cards_casino_cards_platinum_mandarin.webp'), 3);
        },
      },
    },
    cirraCards: {
      cirraClassic: {
        // The tiers of this family repeat its name: the key is cirraClassic, not classic as in
        // casinoCards. There are three of them, classic, silver and gold, so a platinum lookup
        // that works in casinoCards finds nothing here.
        get en() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_classic_en.webp'), 3);
        },
        get mandarin() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_classic_mandarin.webp'), 3);
        },
      },
      cirraSilver: {
        get en() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_silver_en.webp'), 3);
        },
        get mandarin() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_silver_mandarin.webp'), 3);
        },
      },
      cirraGold: {
        get en() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_gold_en.webp'), 3);
        },
        get mandarin() {
          return picture(require('../assets/images/reward_cards_cirra_cards_cirra_gold_mandarin.webp'), 3);
        },
      },
    },
  },
  tabBarIcons: {
    // Shares its file with Images.profileIconRed, so a change to the drawing reaches both. The
    // gold counterpart below has a file of its own.
    get profile() {
      return picture(require('../assets/images/profile_icon_red.webp'), 3);
    },
    get profileGold() {
      return picture(require('../assets/images/tab_bar_icons_profile_gold.webp'), 3);
    },
    get homeGold() {
      return picture(require('../assets/images/tab_bar_icons_home_gold.webp'), 3);
    },
    get bookingGold() {
      return picture(require('../assets/images/booking_valmora_logo_red.png'), 3);
    },
  },
  ewalletBar: {
    topup: {
      // Each of the four actions in ewalletBar has both states, so
      // Images.ewalletBar[action][isActive ? 'enabled' : 'disabled'] finds a picture for all
      // combinations. A new action needs both entries to keep that true. The enabled files also
      // serve several top-level keys; the disabled ones can be reached through this group alone.
      get enabled() {
        return picture(require('../assets/images/ewallet_bar_topup_enabled.webp'), 3);
      },
      get disabled() {
        return picture(require('../assets/images/ewallet_bar_topup_disabled.webp'), 3);
      },
    },
    transfer: {
      get enabled() {
        return picture(require('../assets/images/ewallet_bar_transfer_enabled.webp'), 3);
      },
      get disabled() {
        return picture(require('../assets/images/ewallet_bar_transfer_disabled.webp'), 3);
      },
    },
    zinQr: {
      get enabled() {
        return picture(require('../assets/images/ewallet_bar_zin_qr_enabled.webp'), 3);
      },
      get disabled() {
        return picture(require('../assets/images/ewallet_bar_zin_qr_disabled.webp'), 3);
      },
    },
    history: {
      get enabled() {
        return picture(require('../assets/images/ewallet_bar_history_enabled.webp'), 3);
      },
      get disabled() {
        return picture(require('../assets/images/ewallet_bar_history_disabled.webp'), 3);
      },
    },
  },
  digitalKey: {
    // Passes 2, as do the Bg entries of cardType below; the other entries of digitalKey pass 3.
    get background() {
      return picture(require('../assets/images/digital_key_background.webp'), 2);
    },
    get unlock() {
      return picture(require('../assets/images/digital_key_unlock.webp'), 3);
    },
    // The same file as Images.greyCross. The key writes Gray and the file grey, so a search for
    // one spelling misses the other.
    get closeGray() {
      return picture(require('../assets/images/grey_cross.webp'), 3);
    },
    // Uses the file of Images.bluetoothBlue, while the inactive and gray variants have files named
    // after this group. Redrawing the active icon therefore changes the top-level one too.
    get bluetoothActive() {
      return picture(require('../assets/images/bluetooth_blue.webp'), 3);
    },
    get bluetoothInactive() {
      return picture(require('../assets/images/digital_key_bluetooth_inactive.webp'), 3);
    },
    get bluetoothGray() {
      return picture(require('../assets/images/digital_key_bluetooth_gray.webp'), 3);
    },
    get help() {
      return picture(require('../assets/images/digital_key_help.webp'), 3);
    },
    get thankyou() {
      return picture(require('../assets/images/digital_key_thankyou.webp'), 3);
    },
    get random() {
      return picture(require('../assets/images/digital_key_random.webp'), 3);
    },
    // This key and reception next to it repeat two entries of the nested cardType group: kiosk and
    // abReception. They exist on both levels, so a new file has to be set in both places if they
    // are to stay the same.
    get kiosk() {
      return picture(require('../assets/images/digital_key_card_type_kiosk.webp'), 3);
    },
    get reception() {
      return picture(require('../assets/images/digital_key_card_type_ab_reception.webp'), 3);
    },
    cardType: {
      // The five hotel entries come in pairs, a plain key that passes 3 and one with Bg added that
      // passes 2. For ambrel these are ambrel and ambrelBg. The kiosk and reception entries
      // further down have no Bg partner, so a key built by adding Bg must be limited to the five.
      get ambrel() {
        return picture(require('../assets/images/digital_key_card_type_ambrel.webp'), 3);
      },
      get ambrelBg() {
        return picture(require('../assets/images/digital_key_card_type_ambrel_bg.webp'), 2);
      },
      get solvane() {
        return picture(require('../assets/images/digital_key_card_type_solvane.webp'), 3);
      },
      get solvaneBg() {
        return picture(require('../assets/images/digital_key_card_type_solvane_bg.webp'), 2);
      },
      get cirrane() {
        return picture(require('../assets/images/digital_key_card_type_cirrane.webp'), 3);
      },
      get cirraneBg() {
        return picture(require('../assets/images/digital_key_card_type_cirrane_bg.webp'), 2);
      },
      get tarrow() {
        return picture(require('../assets/images/digital_key_card_type_tarrow.webp'), 3);
      },
      get tarrowBg() {
        return picture(require('../assets/images/digital_key_card_type_tarrow_bg.webp'), 2);
      },
      get valmoraGrand() {
        return picture(require('../assets/images/digital_key_card_type_valmora_grand.webp'), 3);
      },
      get valmoraGrandBg() {
        return picture(require('../assets/images/digital_key_card_type_valmora_grand_bg.webp'), 2);
      },
      get kiosk() {
        return picture(require('../assets/images/digital_key_card_type_kiosk.webp'), 3);
      },
      get kioskMd() {
        return picture(require('../assets/images/digital_key_card_type_kiosk_md.webp'), 3);
      },
      get kioskVch() {
        return picture(require('../assets/images/digital_key_card_type_kiosk_vch.webp'), 3);
      },
      // Reception entries exist for ab and vg. A key built from another prefix gives undefined, so
      // callers need a fallback for it.
      get abReception() {
        return picture(require('../assets/images/digital_key_card_type_ab_reception.webp'), 3);
      },
      get vgReception() {
        return picture(require('../assets/images/digital_key_card_type_vg_reception.webp'), 3);
      },
    },
  },
  offerWalletCategories: {
    // Entries inside a group are out of reach for pictureNamed: it looks at the top level of
    // Images, so the name available gives undefined, and so does a dotted path such as
    // offerWalletCategories.available. Code has to go through the group itself.
    get available() {
      return picture(require('../assets/images/offer_wallet_categories_available.webp'), 3);
    },
    get utilized() {
      return picture(require('../assets/images/offer_wallet_categories_utilized.webp'), 3);
    },
    get redeemed() {
      return picture(require('../assets/images/offer_wallet_categories_redeemed.webp'), 3);
    },
  },
  contactMethod: {
    email: {
      // Email and mobile offer the same four colours, so any method can be combined with any
      // colour. This red file is the most widely shared of the email ones: iconEmail,
      // send_to_email, orgIconEmailRed and emailIconRed all show it too.
      get red() {
        return picture(require('../assets/images/contact_method_email_red.webp'), 3);
      },
      get white() {
        return picture(require('../assets/images/contact_method_email_white.webp'), 3);
      },
      get gold() {
        return picture(require('../assets/images/contact_method_email_gold.webp'), 3);
      },
      get grey() {
        return picture(require('../assets/images/contact_method_email_grey.webp'), 3);
      },
    },
    mobile: {
      // Also shown by send_to_mobile, mobile_icon and orgIconMobileRed. The white, gold and grey
      // variants below belong to this group alone.
      get red() {
        return picture(require('../assets/images/contact_method_mobile_red.webp'), 3);
      },
      get white() {
        return picture(require('../assets/images/contact_method_mobile_white.webp'), 3);
      },
      get gold() {
        return picture(require('../assets/images/contact_method_mobile_gold.webp'), 3);
      },
      get grey() {
        return picture(require('../assets/images/contact_method_mobile_grey.webp'), 3);
      },
    },
  },
  notifications: {
    // A group with a single entry is still a group: pictureNamed('notifications') gives undefined,
    // and callers read Images.notifications.noNotification.
    get noNotification() {
      return picture(require('../assets/images/notifications_no_notification.webp'), 3);
    },
  },
  hotelLogo: {
    // The keys here put logo before the short code, as in logoBNH, whereas keyCard below uses the
    // bare code. One code therefore needs two different lookups: hotelLogo['logo' + code] and
    // keyCard[code].
    get logoBNH() {
      return picture(require('../assets/images/hotel_logo_logo_bnh.webp'), 3);
    },
    get logoAB() {
      return picture(require('../assets/images/hotel_logo_logo_ab.webp'), 3);
    },
    get logoVG() {
      return picture(require('../assets/images/hotel_logo_logo_vg.webp'), 3);
    },
    get logoTR() {
      return picture(require('../assets/images/hotel_logo_logo_tr.webp'), 3);
    },
    get logoMD() {
      return picture(require('../assets/images/hotel_logo_logo_md.webp'), 3);
    },
    get logoVCH() {
      return picture(require('../assets/images/hotel_logo_logo_vch.webp'), 3);
    },
  },
  keyCard: {
    // Maps short codes to the plain cardType files of digitalKey: BNH to solvane, AB to ambrel, VG
    // to valmoraGrand, TR to tarrow and VCH to cirrane. The set is smaller than that of hotelLogo,
    // which also has logoMD; keyCard.MD is undefined, so a caller that loops over the logo codes
    // must allow for a missing card.
    get BNH() {
      return picture(require('../assets/images/digital_key_card_type_solvane.webp'), 3);
    },
    get AB() {
      return picture(require('../assets/images/digital_key_card_type_ambrel.webp'), 3);
    },
    get VG() {
      return picture(require('../assets/images/digital_key_card_type_valmora_grand.webp'), 3);
    },
    get TR() {
      return picture(require('../assets/images/digital_key_card_type_tarrow.webp'), 3);
    },
    get VCH() {
      return picture(require('../assets/images/digital_key_card_type_cirrane.webp'), 3);
    },
  },
  floatTopupStep1: {
    // Step and language are chosen separately: the step number is part of the group's name, from 1
    // to 3, and the language is the key inside. Step 2 in Mandarin is
    // Images.floatTopupStep2.mandarin.
    get en() {
      return picture(require('../assets/images/float_topup_step1_en.webp'), 2);
    },
    get mandarin() {
      return picture(require('../assets/images/float_topup_step1_mandarin.webp'), 2);
    },
  },
  floatTopupStep2: {
    get en() {
      return picture(require('../assets/images/float_topup_step2_en.webp'), 2);
    },
    get mandarin() {
      return picture(require('../assets/images/float_topup_step2_mandarin.webp'), 2);
    },
  },
  floatTopupStep3: {
    get en() {
      return picture(require('../assets/images/float_topup_step3_en.webp'), 2);
    },
    get mandarin() {
      return picture(require('../assets/images/float_topup_step3_mandarin.webp'), 2);
    },
  },
  ecashQrTutorial: {
    // Has the same en and mandarin keys as the step groups above, so the language key chosen for
    // those works here unchanged.
    get en() {
      return picture(require('../assets/images/ecash_qr_tutorial_en.webp'), 2);
    },
    // Nested getters such as this one outlive the spread of groups into Images, because spreading
    // copies the outer objects by reference and does not read inside them. A getter placed
    // directly at the top level of groups would run during the spread, load its picture at start
    // and leave a plain value behind.
    get mandarin() {
      return picture(require('../assets/images/ecash_qr_tutorial_mandarin.webp'), 2);
    },
  },
};

/** The pictures shipped inside the app. */
export const Images = {
  // A single picture, unlike digitalKey.cardType, which is a nested group with the same key.
  // pictureNamed('cardType') finds this one, because its check for groups looks at their top level
  // only. The file is that of rewardCards.cirraCards.cirraClassic.en.
  get cardType() {
    return picture(require('../assets/images/reward_cards_cirra_cards_cirra_classic_en.webp'), 3);
  },
  // Five keys lead to this gold card: cardGold, cardImage, goldenCardImage, goldCard and
  // rewardCards.casinoCards.gold.en. Pointing one of them at another file leaves the other four as
  // they are.
  get cardGold() {
    return picture(require('../assets/images/reward_cards_casino_cards_gold_en.webp'), 3);
  },
  // Anything that reads all values at once, such as Object.values(Images) or { ...Images }, runs
  // all top-level getters and undoes the late loading. Object.keys(Images) does not, since it
  // lists the names without reading them.
  get cardSilver() {
    return picture(require('../assets/images/reward_cards_casino_cards_silver_en.webp'), 3);
  },
  get cardPlatinum() {
    return picture(require('../assets/images/reward_cards_casino_cards_platinum_en.webp'), 3);
  },
  // The guest card has two files of its own, one per language. The Chinese key ends in CN here,
  // but in ZH for the tier cards further down.
  get cardTypeGuest() {
    return picture(require('../assets/images/card_type_guest.webp'), 3);
  },
  get cardTypeGuestCN() {
    return picture(require('../assets/images/card_type_guest_cn.webp'), 3);
  },
  // Another name for zinCards.zinTreats. It is not the picture of zin_treats, which reads
  // zin_treat_circle.png.
  get cardValmoratreats() {
    return picture(require('../assets/images/zin_cards_zin_treats.webp'), 3);
  },
  get cardZin() {
    return picture(require('../assets/images/zin_cards_zin_cash.webp'), 3);
  },
  get cardImage() {
    return picture(require('../assets/images/reward_cards_casino_cards_gold_en.webp'), 3);
  },
  get goldenCardImage() {
    return picture(require('../assets/images/reward_cards_casino_cards_gold_en.webp'), 3);
  },
  get goldCard() {
    return picture(require('../assets/images/reward_cards_casino_cards_gold_en.webp'), 3);
  },
  // Entries have a getter and no setter, so they are read-only for TypeScript, and an assignment
  // that gets past the compiler throws a TypeError in module code.
  get silverCard() {
    return picture(require('../assets/images/reward_cards_casino_cards_silver_en.webp'), 3);
  },
  get classicCard() {
    return picture(require('../assets/images/reward_cards_casino_cards_classic_en.webp'), 3);
  },
  // The ZH keys of this series cover gold, silver and classic. There is no platinumCardZH; the
  // Mandarin platinum card is read through rewardCards.casinoCards.platinum.mandarin.
  get goldCardZH() {
    return picture(require('../assets/images/gold_card_zh.webp'), 3);
  },
  get silverCardZH() {
    return picture(require('../assets/images/silver_card_zh.webp'), 3);
  },
  get classicCardZH() {
    return picture(require('../assets/images/classic_card_zh.webp'), 3);
  },
  // The keys that start with reward have files of their own and are not aliases of classicCard,
  // silverCard and so on: reward_classic_card.webp here, reward_cards_casino_cards_classic_en.webp
  // there. A new card design has to be put in both series.
  get rewardClassicCard() {
    return picture(require('../assets/images/reward_classic_card.webp'), 3);
  },
  get rewardSilverCard() {
    return picture(require('../assets/images/reward_silver_card.webp'), 3);
  },
  get rewardGoldCard() {
    return picture(require('../assets/images/reward_gold_card.webp'), 3);
  },
  // The one tier in this series without a ZH partner. A name built by adding ZH works for classic,
  // silver, gold and platinum, but rewardGoldPlusCardZH gives undefined from pictureNamed, so
  // callers need to fall back to this key.
  get rewardGoldPlusCard() {
    return picture(require('../assets/images/reward_gold_plus_card.webp'), 3);
  },
  get rewardPlatinumCard() {
    return picture(require('../assets/images/reward_platinum_card.webp'), 3);
  },
  get rewardClassicCardZH() {
    return picture(require('../assets/images/reward_classic_card_zh.webp'), 3);
  },
  get rewardSilverCardZH() {
    return picture(require('../assets/images/reward_silver_card_zh.webp'), 3);
  },
  get rewardGoldCardZH() {
    return picture(require('../assets/images/reward_gold_card_zh.webp'), 3);
  },
  get rewardPlatinumCardZH() {
    return picture(require('../assets/images/reward_platinum_card_zh.webp'), 3);
  },
  // Passes 2, as the banners after it do, while the single cards above pass 3.
  get membershipCardImage() {
    return picture(require('../assets/images/membership_card_image.webp'), 2);
  },
  // The tier is in lower case here: cirraclassicBanner, although the group in rewardCards is
  // called cirraClassic. Appending Banner to that group's key gives cirraClassicBanner, which does
  // not exist, since keys are compared with their case.
  get cirraclassicBanner() {
    return picture(require('../assets/images/cirraclassic_banner.webp'), 2);
  },
  get cirrasilverBanner() {
    return picture(require('../assets/images/cirrasilver_banner.webp'), 2);
  },
  get cirragoldBanner() {
    return picture(require('../assets/images/cirragold_banner.webp'), 2);
  },
  // For the four tiers of casinoCards the name is the tier plus Banner, so platinum gives
  // platinumBanner. goldPlus has no banner under that pattern.
  get classicBanner() {
    return picture(require('../assets/images/classic_banner.webp'), 2);
  },
  get silverBanner() {
    return picture(require('../assets/images/silver_banner.webp'), 2);
  },
  get goldBanner() {
    return picture(require('../assets/images/gold_banner.webp'), 2);
  },
  get platinumBanner() {
    return picture(require('../assets/images/platinum_banner.webp'), 2);
  },
  get orgBanner() {
    return picture(require('../assets/images/org_banner.webp'), 2);
  },
  get newZinBanner() {
    return picture(require('../assets/images/new_zin_banner.webp'), 2);
  },
  // The partner without a suffix is newZinBanner; for this banner the language is marked on one
  // side only. zinCtaBannerEn and zinCtaBannerZh further down mark both.
  get newZinBannerCn() {
    return picture(require('../assets/images/new_zin_banner_cn.webp'), 2);
  },
  // The underscored and the camel-case names are separate keys. zin_cash, zin_cash_mobile,
  // zinCashRound and zinCashSquare all read zin_cash_round.png, so the choice among them makes no
  // difference to what is shown.
  get zin_cash() {
    return picture(require('../assets/images/zin_cash_round.png'), 3);
  },
  get zin_cash_mobile() {
    return picture(require('../assets/images/zin_cash_round.png'), 3);
  },
  // Shares zin_treat_circle.png with zin_treats_mobile, zin_treats_mobile_square, zinTreatCircle
  // and zinTreatSquare. Five keys have to be changed together if the picture is to move to another
  // file.
  get zin_treats() {
    return picture(require('../assets/images/zin_treat_circle.png'), 3);
  },
  get zin_treats_mobile() {
    return picture(require('../assets/images/zin_treat_circle.png'), 3);
  },
  get zin_treats_mobile_square() {
    return picture(require('../assets/images/zin_treat_circle.png'), 3);
  },
  // The plain and the mobile voucher keys read one PNG, so mobile code needs no case of its own
  // for the drawing.
  get zin_voucher() {
    return picture(require('../assets/images/zin_voucher.png'), 3);
  },
  get zin_voucher_mobile() {
    return picture(require('../assets/images/zin_voucher.png'), 3);
  },
  // Three keys, with mobile, with round and with neither, give this one file. They can replace
  // each other without a visible change.
  get valmora_point_mobile() {
    return picture(require('../assets/images/valmora_point_round.png'), 3);
  },
  get valmora_point() {
    return picture(require('../assets/images/valmora_point_round.png'), 3);
  },
  get valmora_point_round() {
    return picture(require('../assets/images/valmora_point_round.png'), 3);
  },
  get zinCashBanner() {
    return picture(require('../assets/images/zin_cash_banner.webp'), 2);
  },
  // There is no plain zinCtaBanner: a caller has to add En or Zh, and any other ending gives
  // undefined from pictureNamed.
  get zinCtaBannerEn() {
    return picture(require('../assets/images/zin_cta_banner_en.webp'), 2);
  },
  get zinCtaBannerZh() {
    return picture(require('../assets/images/zin_cta_banner_zh.webp'), 2);
  },
  // Reads the same PNG as zin_shortcut near the shortcuts further down, so a new logo drawing
  // changes the shortcut as well.
  get zinLogo() {
    return picture(require('../assets/images/zin_shortcut.png'), 3);
  },
  get zinCashRound() {
    return picture(require('../assets/images/zin_cash_round.png'), 3);
  },
  get zinCashSquare() {
    return picture(require('../assets/images/zin_cash_round.png'), 3);
  },
  get zinTreatCircle() {
    return picture(require('../assets/images/zin_treat_circle.png'), 3);
  },
  get zinTreatSquare() {
    return picture(require('../assets/images/zin_treat_circle.png'), 3);
  },
  // An alias of ewalletBar.history.enabled, as are transactionIcon and Transaction. Code that
  // needs the greyed state has to go through the group, because no top-level key leads to the
  // disabled file.
  get newTransactionIcon() {
    return picture(require('../assets/images/ewallet_bar_history_enabled.webp'), 3);
  },
  // This key and payIcon both show the enabled picture of ewalletBar.zinQr.
  get qrpay() {
    return picture(require('../assets/images/ewallet_bar_zin_qr_enabled.webp'), 3);
  },
  // Not the same as newtransferIcon below, which differs by one capital letter and has a file of
  // its own. This one shares ewallet_bar_transfer_enabled.webp with transferIcon and Transfer. The
  // test beside this module fails if the two spellings come to show the same picture.
  get newTransferIcon() {
    return picture(require('../assets/images/ewallet_bar_transfer_enabled.webp'), 3);
  },
  get topupIcon() {
    return picture(require('../assets/images/ewallet_bar_topup_enabled.webp'), 3);
  },
  // myQrCode further down gives this file too, whereas qrCode is a separate picture that passes 2.
  get myQRicon() {
    return picture(require('../assets/images/my_qricon.webp'), 3);
  },
  // Also shown by receiptIconRed, so recolouring one recolours both.
  get newReceiptIcon() {
    return picture(require('../assets/images/new_receipt_icon.webp'), 3);
  },
  get scan2payIcon() {
    return picture(require('../assets/images/scan2pay_icon.webp'), 3);
  },
  // Comes from newtransfer_icon.webp. Merging it with newTransferIcon as an apparent duplicate
  // would change what its callers show.
  get newtransferIcon() {
    return picture(require('../assets/images/newtransfer_icon.webp'), 3);
  },
  get changePinIcon() {
    return picture(require('../assets/images/change_pin_icon.webp'), 3);
  },
  get myQrCode() {
    return picture(require('../assets/images/my_qricon.webp'), 3);
  },
  get sortIcon() {
    return picture(require('../assets/images/sort_icon.webp'), 3);
  },
  get transactionIcon() {
    return picture(require('../assets/images/ewallet_bar_history_enabled.webp'), 3);
  },
  get payIcon() {
    return picture(require('../assets/images/ewallet_bar_zin_qr_enabled.webp'), 3);
  },
  get reloadIcon() {
    return picture(require('../assets/images/ewallet_bar_topup_enabled.webp'), 3);
  },
  get transferIcon() {
    return picture(require('../assets/images/ewallet_bar_transfer_enabled.webp'), 3);
  },
  get keyIcon() {
    return picture(require('../assets/images/key_icon.webp'), 3);
  },
  // Has the file of scan2payIcon. This key and a few after it start with a capital letter, which
  // counts in a lookup: qRPayScan would find nothing.
  get QRPayScan() {
    return picture(require('../assets/images/scan2pay_icon.webp'), 3);
  },
  get download() {
    return picture(require('../assets/images/download.webp'), 3);
  },
  // A different file from sortIcon: sort_filter.webp against sort_icon.webp.
  get SortFilter() {
    return picture(require('../assets/images/sort_filter.webp'), 3);
  },
  // One of four ways to the same picture, with topupIcon, reloadIcon and ewalletBar.topup.enabled.
  // The exact name matters: pictureNamed finds TopUp, but not topUp or topup.
  get TopUp() {
    return picture(require('../assets/images/ewallet_bar_topup_enabled.webp'), 3);
  },
  get Transaction() {
    return picture(require('../assets/images/ewallet_bar_history_enabled.webp'), 3);
  },
  get Transfer() {
    return picture(require('../assets/images/ewallet_bar_transfer_enabled.webp'), 3);
  },
  get LiveChat() {
    return picture(require('../assets/images/live_chat.webp'), 3);
  },
  get newhotelIcon() {
    return picture(require('../assets/images/newhotel_icon.webp'), 3);
  },
  // The extension is part of the literal path, and it varies between neighbours: this icon is a
  // PNG, the one before it a WebP. Converting a file to another format therefore means changing
  // its lines here as well, or the bundler cannot resolve the path.
  get newThemeParkIcon() {
    return picture(require('../assets/images/new_theme_park_icon.png'), 3);
  },
  get newShowsandEventIcon() {
    return picture(require('../assets/images/new_showsand_event_icon.png'), 3);
  },
  get diningLifestyleIcon() {
    return picture(require('../assets/images/dining_lifestyle_icon.webp'), 3);
  },
  get noctaIcon() {
    return picture(require('../assets/images/nocta_icon.webp'), 3);
  },
  get newSerinVantrelIcon() {
    return picture(require('../assets/images/new_serin_vantrel_icon.png'), 3);
  },
  get notificationIcon() {
    return picture(require('../assets/images/notification_icon.webp'), 3);
  },
  get mytripsIcon() {
    return picture(require('../assets/images/mytrips_icon.webp'), 3);
  },
  get myrewardIcon() {
    return picture(require('../assets/images/myreward_icon.webp'), 3);
  },
  // Lower-case key in digitalkeyIcon, with a file of its own that digitalKeyOn and digitalKeyOff
  // borrow. digitalKeyIconNew and digital_key_shortcut read other files.
  get digitalkeyIcon() {
    return picture(require('../assets/images/digitalkey_icon.webp'), 3);
  },
  get eoSignupIcon() {
    return picture(require('../assets/images/eo_signup_icon.webp'), 3);
  },
  // The logos under full names repeat those of hotelLogo: brennock is logoBNH, ambrel logoAB,
  // valmoraGrand logoVG, tarrow logoTR, meridel logoMD and cirrane logoVCH. Each pair shares one
  // file, so the logo can be replaced once for both.
  get brennockHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_bnh.webp'), 3);
  },
  get ambrelHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_ab.webp'), 3);
  },
  get valmoraGrandHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_vg.webp'), 3);
  },
  get tarrowHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_tr.webp'), 3);
  },
  get meridelHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_md.webp'), 3);
  },
  // This logo and those of slOstrel, slPelmar and lakeward have no entry in hotelLogo, so they can
  // be reached by their full key alone and not by a short code.
  get slSerinHotelLogo() {
    return picture(require('../assets/images/sl_serin_hotel_logo.webp'), 3);
  },
  get slOstrelHotelLogo() {
    return picture(require('../assets/images/sl_ostrel_hotel_logo.webp'), 3);
  },
  get slPelmarHotelLogo() {
    return picture(require('../assets/images/sl_pelmar_hotel_logo.webp'), 3);
  },
  get lakewardHotelLogo() {
    return picture(require('../assets/images/lakeward_hotel_logo.webp'), 3);
  },
  get cirraneHotelLogo() {
    return picture(require('../assets/images/hotel_logo_logo_vch.webp'), 3);
  },
  get digitalKeyIconNew() {
    return picture(require('../assets/images/digital_key_icon_new.webp'), 3);
  },
  // The on and the off key both give digitalkey_icon.webp, so the picture alone does not tell the
  // two states apart; whatever shows the difference has to come from the caller.
  get digitalKeyOn() {
    return picture(require('../assets/images/digitalkey_icon.webp'), 3);
  },
  get digitalKeyOff() {
    return picture(require('../assets/images/digitalkey_icon.webp'), 3);
  },
  get valmoraUnlock() {
    return picture(require('../assets/images/valmora_unlock.webp'), 3);
  },
  // Passes 2, while valmoraUnlock before it and the door and lock pictures after it pass 3.
  get doorUnlock() {
    return picture(require('../assets/images/door_unlock.webp'), 2);
  },
  get valmoraLockAqua() {
    return picture(require('../assets/images/valmora_lock_aqua.webp'), 3);
  },
  get doorAqua() {
    return picture(require('../assets/images/door_aqua.webp'), 3);
  },
  get thankYouAqua() {
    return picture(require('../assets/images/thank_you_aqua.webp'), 3);
  },
  get bluetoothBlue() {
    return picture(require('../assets/images/bluetooth_blue.webp'), 3);
  },
  get assistance() {
    return picture(require('../assets/images/assistance.webp'), 3);
  },
  // An alias of digitalKey.random. The file keeps the name of the group's key, so searching the
  // assets for belongings finds nothing.
  get belongings() {
    return picture(require('../assets/images/digital_key_random.webp'), 3);
  },
  get checkInAccepted() {
    return picture(require('../assets/images/check_in_accepted.webp'), 3);
  },
  // A variant with a file of its own, not an alias of assistance. Its ending tw is not used by the
  // other keys in this table, so general code for language endings will miss it.
  get assistance_tw() {
    return picture(require('../assets/images/assistance_tw.webp'), 3);
  },
  get kvlGreyLogo() {
    return picture(require('../assets/images/kvl_grey_logo.webp'), 3);
  },
  get valmoraSplash() {
    return picture(require('../assets/images/valmora_splash.webp'), 3);
  },
  get valmoraSplashLogo() {
    return picture(require('../assets/images/valmora_splash_logo.webp'), 3);
  },
  get splashRedBottom() {
    return picture(require('../assets/images/splash_red_bottom.webp'), 2);
  },
  get joinNowIcon() {
    return picture(require('../assets/images/join_now_icon.webp'), 3);
  },
  get valmoraLogoWhiteVertical() {
    return picture(require('../assets/images/valmora_logo_white_vertical.webp'), 3);
  },
  get valmoraRoundRed() {
    return picture(require('../assets/images/valmora_round_red.png'), 3);
  },
  get valmoraRoundedWhite() {
    return picture(require('../assets/images/valmora_rounded_white.webp'), 3);
  },
  // The two logos without Vertical in their name pass 2, and their Vertical partners pass 3. The
  // number has to be looked up per file, even within one family.
  get valmoraLogoWhite() {
    return picture(require('../assets/images/valmora_logo_white.webp'), 2);
  },
  get valmoraLogoRed() {
    return picture(require('../assets/images/valmora_logo_red.webp'), 2);
  },
  get valmoraLogoRedVertical() {
    return picture(require('../assets/images/valmora_logo_red_vertical.webp'), 3);
  },
  get bookingValmoraLogoRed() {
    return picture(require('../assets/images/booking_valmora_logo_red.png'), 3);
  },
  get bookingValmoraLogoGrey() {
    return picture(require('../assets/images/booking_valmora_logo_grey.webp'), 3);
  },
  get bookingLogoWhite() {
    return picture(require('../assets/images/booking_logo_white.webp'), 3);
  },
  get splashBg() {
    return picture(require('../assets/images/splash_bg.webp'), 2);
  },
  // Separate from valmoraSplashLogo, which has its own file. Replacing the logo on one leaves the
  // other as it was.
  get splashLogo() {
    return picture(require('../assets/images/splash_logo.webp'), 3);
  },
  get splashScreen() {
    return picture(require('../assets/images/splash_screen.webp'), 3);
  },
  get profileTab() {
    return picture(require('../assets/images/profile_tab.webp'), 2);
  },
  get expandProfileTab() {
    return picture(require('../assets/images/expand_profile_tab.webp'), 2);
  },
  get profileBg() {
    return picture(require('../assets/images/profile_bg.webp'), 2);
  },
  // This background and refreshSolidBg below pass 3; the ones listed between them pass 2.
  get bgTop() {
    return picture(require('../assets/images/bg_top.webp'), 3);
  },
  get loginBg() {
    return picture(require('../assets/images/login_bg.webp'), 2);
  },
  // Some backgrounds end in BG and others in Bg, as in secondBG and loginBg. A name put together
  // from parts has to match that case, or the lookup gives undefined.
  get secondBG() {
    return picture(require('../assets/images/second_bg.webp'), 2);
  },
  // Sign-in has no background of its own: this reads login_bg.webp, so a change meant for the
  // login screen shows here too.
  get signinBg() {
    return picture(require('../assets/images/login_bg.webp'), 2);
  },
  get videoBG() {
    return picture(require('../assets/images/video_bg.webp'), 2);
  },
  get disabledBackground() {
    return picture(require('../assets/images/disabled_background.webp'), 2);
  },
  get onboardingBackground() {
    return picture(require('../assets/images/onboarding_background.webp'), 2);
  },
  get skyBG() {
    return picture(require('../assets/images/sky_bg.webp'), 2);
  },
  get blurSkyBG() {
    return picture(require('../assets/images/blur_sky_bg.webp'), 2);
  },
  get waitingRoomBG() {
    return picture(require('../assets/images/waiting_room_bg.webp'), 2);
  },
  get refreshSolidBg() {
    return picture(require('../assets/images/refresh_solid_bg.webp'), 3);
  },
  // Four keys share this file: fingerprintIconNew, redFingerprint, fingerprintIconRed and
  // fingerprintIOSIcon. whiteFingerprint is a drawing of its own.
  get fingerprintIconNew() {
    return picture(require('../assets/images/fingerprint_icon_new.webp'), 3);
  },
  get languageIcon() {
    return picture(require('../assets/images/language_icon.webp'), 3);
  },
  // Differs from linkCardIcon below in one capital letter, yet shows another picture. The files
  // are linkcard_icon.webp and link_card_icon.webp: the extra underscore keeps them apart even on
  // a disk that ignores case.
  get linkcardIcon() {
    return picture(require('../assets/images/linkcard_icon.webp'), 3);
  },
  get iconEmail() {
    return picture(require('../assets/images/contact_method_email_red.webp'), 3);
  },
  // Not the picture of passwordSuccess further down, which has password_success.webp. Both have to
  // be redrawn if the two are meant to match.
  get pwUpdateSuccess() {
    return picture(require('../assets/images/pw_update_success.webp'), 3);
  },
  // linkCard and linkCardSuccess read this file as well, so the success picture looks just like
  // the plain icon. Only linkCardActiveIcon has a different drawing among these names.
  get linkCardIcon() {
    return picture(require('../assets/images/link_card_icon.webp'), 3);
  },
  get linkCardActiveIcon() {
    return picture(require('../assets/images/link_card_active_icon.webp'), 3);
  },
  // faceIOSIcon is the same picture, so no platform check is needed to choose between the two
  // keys.
  get faceId() {
    return picture(require('../assets/images/face_id.webp'), 3);
  },
  get whiteFingerprint() {
    return picture(require('../assets/images/white_fingerprint.webp'), 3);
  },
  get redFingerprint() {
    return picture(require('../assets/images/fingerprint_icon_new.webp'), 3);
  },
  get send_to_mobile() {
    return picture(require('../assets/images/contact_method_mobile_red.webp'), 3);
  },
  get send_to_email() {
    return picture(require('../assets/images/contact_method_email_red.webp'), 3);
  },
  // Shown under accountCreated and signupSuccess as well; the file is named after the last of the
  // three.
  get successfully_create() {
    return picture(require('../assets/images/signup_success.webp'), 3);
  },
  get complete_profile() {
    return picture(require('../assets/images/complete_profile.webp'), 3);
  },
  get fingerprintIconRed() {
    return picture(require('../assets/images/fingerprint_icon_new.webp'), 3);
  },
  get faceIOSIcon() {
    return picture(require('../assets/images/face_id.webp'), 3);
  },
  get fingerprintIOSIcon() {
    return picture(require('../assets/images/fingerprint_icon_new.webp'), 3);
  },
  get mobile_icon() {
    return picture(require('../assets/images/contact_method_mobile_red.webp'), 3);
  },
  // The endings x1, x2 and x3 do not select a size: all three keys read globe_iconx1.webp and pass
  // 3. A caller may use any of them with the same result.
  get globe_iconx1() {
    return picture(require('../assets/images/globe_iconx1.webp'), 3);
  },
  get globe_iconx2() {
    return picture(require('../assets/images/globe_iconx1.webp'), 3);
  },
  get globe_iconx3() {
    return picture(require('../assets/images/globe_iconx1.webp'), 3);
  },
  get passwordSuccess() {
    return picture(require('../assets/images/password_success.webp'), 3);
  },
  get accountCreated() {
    return picture(require('../assets/images/signup_success.webp'), 3);
  },
  get linkCard() {
    return picture(require('../assets/images/link_card_icon.webp'), 3);
  },
  get linkCardSuccess() {
    return picture(require('../assets/images/link_card_icon.webp'), 3);
  },
  // The plain, Masked and Visible password icons are three separate files. Code that toggles the
  // field switches between the latter two keys; the plain one does not follow a change to either.
  get orgIconPassword() {
    return picture(require('../assets/images/org_icon_password.webp'), 3);
  },
  get orgIconPasswordMasked() {
    return picture(require('../assets/images/org_icon_password_masked.webp'), 3);
  },
  get orgIconPasswordVisible() {
    return picture(require('../assets/images/org_icon_password_visible.webp'), 3);
  },
  get orgIconMobile() {
    return picture(require('../assets/images/org_icon_mobile.webp'), 3);
  },
  get orgIconEmail() {
    return picture(require('../assets/images/org_icon_email.webp'), 3);
  },
  // The Red versions of the mobile and email icons are borrowed from contactMethod, whereas
  // orgIconMobile and orgIconEmail have their own files. Restyling the org icons as a set thus
  // also touches the contact icons.
  get orgIconMobileRed() {
    return picture(require('../assets/images/contact_method_mobile_red.webp'), 3);
  },
  get orgIconEmailRed() {
    return picture(require('../assets/images/contact_method_email_red.webp'), 3);
  },
  get orgMember() {
    return picture(require('../assets/images/org_member.webp'), 3);
  },
  get orgDob() {
    return picture(require('../assets/images/org_dob.webp'), 3);
  },
  get orgIdDoc() {
    return picture(require('../assets/images/org_id_doc.webp'), 3);
  },
  get orgFlag() {
    return picture(require('../assets/images/org_flag.webp'), 3);
  },
  get signupSuccess() {
    return picture(require('../assets/images/signup_success.webp'), 3);
  },
  get myTripsImage() {
    return picture(require('../assets/images/my_trips_image.webp'), 2);
  },
  // A PNG that passes 3, apart from animated.myTripsLoader, which is a GIF that passes 1. Swapping
  // one for the other means changing both arguments.
  get myTrips_complete_loader() {
    return picture(require('../assets/images/my_trips_complete_loader.png'), 3);
  },
  get iconSearchNew() {
    return picture(require('../assets/images/icon_search_new.webp'), 3);
  },
  get specialRqIcon() {
    return picture(require('../assets/images/special_rq_icon.webp'), 3);
  },
  get iconTooltip() {
    return picture(require('../assets/images/icon_tooltip.webp'), 3);
  },
  // crossIconRed reads this file too. closeIconRed and redCrossIconSmall do not, so there are
  // three distinct drawings behind these four names.
  get navigationIconX() {
    return picture(require('../assets/images/navigation_icon_x.webp'), 3);
  },
  // Step and language are both part of the key, as in stepper2Cn, so pictureNamed can find these
  // by name. The floatTopupStep pictures hold the language one level deeper and cannot be found
  // that way.
  get stepper1En() {
    return picture(require('../assets/images/stepper1_en.webp'), 2);
  },
  get stepper2En() {
    return picture(require('../assets/images/stepper2_en.webp'), 2);
  },
  get stepper3En() {
    return picture(require('../assets/images/stepper3_en.webp'), 2);
  },
  get stepper1Cn() {
    return picture(require('../assets/images/stepper1_cn.webp'), 2);
  },
  get stepper2Cn() {
    return picture(require('../assets/images/stepper2_cn.webp'), 2);
  },
  get stepper3Cn() {
    return picture(require('../assets/images/stepper3_cn.webp'), 2);
  },
  get myTipGrey() {
    return picture(require('../assets/images/my_tip_grey.webp'), 3);
  },
  get myTipRed() {
    return picture(require('../assets/images/my_tip_red.webp'), 3);
  },
  // Has its own file and passes 3; the general placeholder is another file and passes 2.
  get myTripPlaceholder() {
    return picture(require('../assets/images/my_trip_placeholder.webp'), 3);
  },
  // tavi_thumbnail_icon gives the same PNG with the same number, so it is no smaller version.
  get tavi_thumbnail() {
    return picture(require('../assets/images/tavi_thumbnail.png'), 3);
  },
  get tavi_thumbnail_icon() {
    return picture(require('../assets/images/tavi_thumbnail.png'), 3);
  },
  get digital_key_shortcut() {
    return picture(require('../assets/images/digital_key_shortcut.webp'), 3);
  },
  get qr_shortcut() {
    return picture(require('../assets/images/qr_shortcut.png'), 3);
  },
  get profile_shortcut() {
    return picture(require('../assets/images/profile_shortcut.png'), 3);
  },
  get zin_shortcut() {
    return picture(require('../assets/images/zin_shortcut.png'), 3);
  },
  get slotMachine() {
    return picture(require('../assets/images/slot_machine.webp'), 3);
  },
  get tableGame() {
    return picture(require('../assets/images/table_game.webp'), 3);
  },
  get tutorial_1() {
    return picture(require('../assets/images/tutorial_1.webp'), 2);
  },
  // Language endings are not uniform across the table: EN and ZH here, En and Cn for the steppers,
  // En and Zh for zinCtaBanner. Each family needs its own mapping from the app's language to a
  // key; a single shared ending would miss some of them.
  get cmtsNoticePromptEN() {
    return picture(require('../assets/images/cmts_notice_prompt_en.webp'), 2);
  },
  get cmtsNoticePromptZH() {
    return picture(require('../assets/images/cmts_notice_prompt_zh.webp'), 2);
  },
  // Gives placeholder.webp, the file of Images.placeholder. dummyImageOne further down is a
  // separate picture, so it is not covered by a change to this one.
  get dummyImage() {
    return picture(require('../assets/images/placeholder.webp'), 2);
  },
  get dummyProfile() {
    return picture(require('../assets/images/dummy_profile.webp'), 3);
  },
  get dummyHeadshot() {
    return picture(require('../assets/images/dummy_headshot.webp'), 3);
  },
  get dummyImageOne() {
    return picture(require('../assets/images/dummy_image_one.webp'), 2);
  },
  get serinVantrelImage() {
    return picture(require('../assets/images/serin_vantrel_image.webp'), 2);
  },
  get stageSeating() {
    return picture(require('../assets/images/stage_seating.webp'), 2);
  },
  // The key without a language is the English map: mapImage, mapImageEnglish and mapImageEng share
  // one file, and the test checks the last two against each other. Mandarin has to be asked for by
  // name, as there is no automatic choice of language here.
  get mapImage() {
    return picture(require('../assets/images/map_image_english.webp'), 2);
  },
  get mapImageEnglish() {
    return picture(require('../assets/images/map_image_english.webp'), 2);
  },
  get mapImageMandarin() {
    return picture(require('../assets/images/map_image_mandarin.webp'), 2);
  },
  get mapImageEng() {
    return picture(require('../assets/images/map_image_english.webp'), 2);
  },
  get stageSeatingSmall() {
    return picture(require('../assets/images/stage_seating.webp'), 2);
  },
  get onboardingItenaryImage() {
    return picture(require('../assets/images/onboarding_itenary_image.webp'), 2);
  },
  get qrCode() {
    return picture(require('../assets/images/qr_code.webp'), 2);
  },
  // Keys are matched letter by letter, including the capital B and the ending Calender.
  // pictureNamed('onboardingCalendar') gives undefined, so text that names this picture must copy
  // the key exactly.
  get onBoardingCalender() {
    return picture(require('../assets/images/on_boarding_calender.webp'), 2);
  },
  get onboardingMapImage() {
    return picture(require('../assets/images/onboarding_map_image.webp'), 2);
  },
  // The number does not mark a second drawing: onBoardingCard2, onboardingCardImage and
  // onboardingCardImage1 are one file.
  get onBoardingCard2() {
    return picture(require('../assets/images/onboarding_card_image.webp'), 2);
  },
  get onboardingCardImage() {
    return picture(require('../assets/images/onboarding_card_image.webp'), 2);
  },
  get onboardingCardImage1() {
    return picture(require('../assets/images/onboarding_card_image.webp'), 2);
  },
  get annualPassImage() {
    return picture(require('../assets/images/annual_pass_image.webp'), 2);
  },
  get anytimePassImage() {
    return picture(require('../assets/images/anytime_pass_image.webp'), 2);
  },
  get placeholder() {
    return picture(require('../assets/images/placeholder.webp'), 2);
  },
  get editIcon() {
    return picture(require('../assets/images/edit_icon.webp'), 3);
  },
  get arrowScrollDown() {
    return picture(require('../assets/images/arrow_scroll_down.webp'), 3);
  },
  get helpIconGrey() {
    return picture(require('../assets/images/help_icon_grey.webp'), 3);
  },
  // The right keys and the rightArrow keys below are different drawings: right_red.webp is not
  // right_arrow_red.webp. Black exists in this series alone.
  get rightRed() {
    return picture(require('../assets/images/right_red.webp'), 3);
  },
  get rightWhite() {
    return picture(require('../assets/images/right_white.webp'), 3);
  },
  get rightBlack() {
    return picture(require('../assets/images/right_black.webp'), 3);
  },
  get upIconRed() {
    return picture(require('../assets/images/up_icon_red.webp'), 3);
  },
  get downIconRed() {
    return picture(require('../assets/images/down_icon_red.webp'), 3);
  },
  get favouriteInactive() {
    return picture(require('../assets/images/favourite_inactive.webp'), 3);
  },
  get favouriteActive() {
    return picture(require('../assets/images/favourite_active.webp'), 3);
  },
  get backArrowIconRed() {
    return picture(require('../assets/images/back_arrow_icon_red.webp'), 3);
  },
  get backArrowIconWhite() {
    return picture(require('../assets/images/back_arrow_icon_white.webp'), 3);
  },
  get shareIconRed() {
    return picture(require('../assets/images/share_icon_red.webp'), 3);
  },
  get crossIconRed() {
    return picture(require('../assets/images/navigation_icon_x.webp'), 3);
  },
  get profileIconRed() {
    return picture(require('../assets/images/profile_icon_red.webp'), 3);
  },
  get cameraIconWhite() {
    return picture(require('../assets/images/camera_icon_white.webp'), 3);
  },
  get checkIconWhite() {
    return picture(require('../assets/images/check_icon_white.webp'), 3);
  },
  get checkIconRed() {
    return picture(require('../assets/images/check_icon_red.webp'), 3);
  },
  // greyTick reads this file too, though its name suggests the tick family. tickIconRed and
  // tickIconGreen have their own files, and none of the check icons share with them.
  get checkIconGrey() {
    return picture(require('../assets/images/check_icon_grey.webp'), 3);
  },
  get facebookRoundIcon() {
    return picture(require('../assets/images/facebook_round_icon.webp'), 3);
  },
  get googleIcon() {
    return picture(require('../assets/images/google_icon.webp'), 3);
  },
  get gearIconWhite() {
    return picture(require('../assets/images/gear_icon_white.webp'), 3);
  },
  get gymIconGrey() {
    return picture(require('../assets/images/gym_icon_grey.webp'), 3);
  },
  get teaIconGrey() {
    return picture(require('../assets/images/tea_icon_grey.webp'), 3);
  },
  get mahjongIconGrey() {
    return picture(require('../assets/images/mahjong_icon_grey.webp'), 3);
  },
  get locationIconGrey() {
    return picture(require('../assets/images/location_icon_grey.webp'), 3);
  },
  get facebookIconWhite() {
    return picture(require('../assets/images/facebook_icon_white.webp'), 3);
  },
  get facebookIconBlue() {
    return picture(require('../assets/images/facebook_icon_blue.webp'), 3);
  },
  get closeIconRed() {
    return picture(require('../assets/images/close_icon_red.webp'), 3);
  },
  get airplane() {
    return picture(require('../assets/images/airplane.webp'), 3);
  },
  get eyeIconRed() {
    return picture(require('../assets/images/eye_icon_red.webp'), 3);
  },
  get eyeIconGrey() {
    return picture(require('../assets/images/eye_icon_grey.webp'), 3);
  },
  // The slashed eye exists in red only. eyeIconGrey has no slashed partner, so a grey toggle has
  // no second picture to switch to.
  get eyeIconSlashRed() {
    return picture(require('../assets/images/eye_icon_slash_red.webp'), 3);
  },
  // membership, contact and home each come as Grey and Red, so a tab can add the colour to its
  // name. The gold home picture lies in tabBarIcons.homeGold and does not follow that pattern.
  get membershipGrey() {
    return picture(require('../assets/images/membership_grey.webp'), 3);
  },
  get membershipRed() {
    return picture(require('../assets/images/membership_red.webp'), 3);
  },
  get contactGrey() {
    return picture(require('../assets/images/contact_grey.webp'), 3);
  },
  get contactRed() {
    return picture(require('../assets/images/contact_red.webp'), 3);
  },
  get homeGrey() {
    return picture(require('../assets/images/home_grey.webp'), 3);
  },
  get homeRed() {
    return picture(require('../assets/images/home_red.webp'), 3);
  },
  // Passes 2, while the tab and messenger icons around it pass 3.
  get bookingBottomNav() {
    return picture(require('../assets/images/booking_bottom_nav.webp'), 2);
  },
  get messengerIcon() {
    return picture(require('../assets/images/messenger_icon.png'), 3);
  },
  get wechatIcon() {
    return picture(require('../assets/images/wechat_icon.webp'), 3);
  },
  get carIconRed() {
    return picture(require('../assets/images/car_icon_red.webp'), 3);
  },
  get limoIconRed() {
    return picture(require('../assets/images/limo_icon_red.webp'), 3);
  },
  // Separate from airplane further up: two keys and two files, so neither can be dropped as a copy
  // of the other.
  get planeIconRed() {
    return picture(require('../assets/images/plane_icon_red.webp'), 3);
  },
  get vantrelIconRed() {
    return picture(require('../assets/images/vantrel_icon_red.webp'), 3);
  },
  // Red and grey come in this size, and locationIconGreySmall adds a third file. There is no small
  // red one.
  get locationIconRed() {
    return picture(require('../assets/images/location_icon_red.webp'), 3);
  },
  get trainIconRed() {
    return picture(require('../assets/images/train_icon_red.webp'), 3);
  },
  get emailIconRed() {
    return picture(require('../assets/images/contact_method_email_red.webp'), 3);
  },
  get fireIconGrey() {
    return picture(require('../assets/images/fire_icon_grey.webp'), 3);
  },
  get fireIconRed() {
    return picture(require('../assets/images/fire_icon_red.webp'), 3);
  },
  // Of the section icons, shopping, dinning, entertainment, gettingHere and themeParks come in
  // grey, red and white. The hotel icon has grey and red but no white, so hotelIconWhite gives
  // undefined from pictureNamed.
  get hotelIconGrey() {
    return picture(require('../assets/images/hotel_icon_grey.webp'), 3);
  },
  get shoppingIconGrey() {
    return picture(require('../assets/images/shopping_icon_grey.webp'), 3);
  },
  get shoppingIconWhite() {
    return picture(require('../assets/images/shopping_icon_white.webp'), 3);
  },
  get dinningIconGrey() {
    return picture(require('../assets/images/dinning_icon_grey.webp'), 3);
  },
  get entertainmentIconGrey() {
    return picture(require('../assets/images/entertainment_icon_grey.webp'), 3);
  },
  get entertainmentIconWhite() {
    return picture(require('../assets/images/entertainment_icon_white.webp'), 3);
  },
  get gettingHereIconGrey() {
    return picture(require('../assets/images/getting_here_icon_grey.webp'), 3);
  },
  get themeParksIconGrey() {
    return picture(require('../assets/images/theme_parks_icon_grey.webp'), 3);
  },
  get serinBusIconRed() {
    return picture(require('../assets/images/serin_bus_icon_red.webp'), 3);
  },
  get weatherIconWhite() {
    return picture(require('../assets/images/weather_icon_white.webp'), 3);
  },
  // From here to roomReservationRedIcon the colour stands before Icon, as in fallingStarRedIcon,
  // while fireIconRed and its like put it last. The falling star also has a white version; the
  // other pairs of this run are grey and red.
  get fallingStarRedIcon() {
    return picture(require('../assets/images/falling_star_red_icon.webp'), 3);
  },
  get fallingStarGreyIcon() {
    return picture(require('../assets/images/falling_star_grey_icon.webp'), 3);
  },
  get fallingStarWhiteIcon() {
    return picture(require('../assets/images/falling_star_white_icon.webp'), 3);
  },
  get checkInGreyIcon() {
    return picture(require('../assets/images/check_in_grey_icon.webp'), 3);
  },
  get checkInRedIcon() {
    return picture(require('../assets/images/check_in_red_icon.webp'), 3);
  },
  get doorAccessGreyIcon() {
    return picture(require('../assets/images/door_access_grey_icon.webp'), 3);
  },
  get doorAccessRedIcon() {
    return picture(require('../assets/images/door_access_red_icon.webp'), 3);
  },
  get nightlifeGreyIcon() {
    return picture(require('../assets/images/nightlife_grey_icon.webp'), 3);
  },
  get nightlifeRedIcon() {
    return picture(require('../assets/images/nightlife_red_icon.webp'), 3);
  },
  get roomReservationGreyIcon() {
    return picture(require('../assets/images/room_reservation_grey_icon.webp'), 3);
  },
  get roomReservationRedIcon() {
    return picture(require('../assets/images/room_reservation_red_icon.webp'), 3);
  },
  get busIconRed() {
    return picture(require('../assets/images/bus_icon_red.webp'), 3);
  },
  get warningIconGrey() {
    return picture(require('../assets/images/warning_icon_grey.webp'), 3);
  },
  get room360IconWhite() {
    return picture(require('../assets/images/room360_icon_white.webp'), 3);
  },
  get circleFillIconWhite() {
    return picture(require('../assets/images/circle_fill_icon_white.webp'), 3);
  },
  get circleIconWhite() {
    return picture(require('../assets/images/circle_icon_white.webp'), 3);
  },
  // The one icon of this stretch that passes 2; its neighbours pass 3.
  get errorMountainIconGrey() {
    return picture(require('../assets/images/error_mountain_icon_grey.webp'), 2);
  },
  get themeParksIconRed() {
    return picture(require('../assets/images/theme_parks_icon_red.webp'), 3);
  },
  get themeParksIconWhite() {
    return picture(require('../assets/images/theme_parks_icon_white.webp'), 3);
  },
  get entertainmentIconRed() {
    return picture(require('../assets/images/entertainment_icon_red.webp'), 3);
  },
  // hotelIconRed further down is the same picture. Its file has the plural name, so the grey
  // partner hotelIconGrey sits in a file with a different stem, hotel_icon_grey.webp.
  get hotelsIconRed() {
    return picture(require('../assets/images/hotels_icon_red.webp'), 3);
  },
  // Plus and minus have an Active and a Deactive picture each. The word is Deactive here but
  // Inactive in favouriteInactive, so one state name does not fit both.
  get addActiveIconRed() {
    return picture(require('../assets/images/add_active_icon_red.webp'), 3);
  },
  get addDeactiveIconRed() {
    return picture(require('../assets/images/add_deactive_icon_red.webp'), 3);
  },
  get minusDeactiveIconRed() {
    return picture(require('../assets/images/minus_deactive_icon_red.webp'), 3);
  },
  get minusActiveIconRed() {
    return picture(require('../assets/images/minus_active_icon_red.webp'), 3);
  },
  get rightArrowRed() {
    return picture(require('../assets/images/right_arrow_red.webp'), 3);
  },
  get leftArrowRed() {
    return picture(require('../assets/images/left_arrow_red.webp'), 3);
  },
  get roundMinusIconGrey() {
    return picture(require('../assets/images/round_minus_icon_grey.webp'), 3);
  },
  get roundPlusIconGrey() {
    return picture(require('../assets/images/round_plus_icon_grey.webp'), 3);
  },
  get emailSentIconGrey() {
    return picture(require('../assets/images/email_sent_icon_grey.webp'), 3);
  },
  get pencilIcon() {
    return picture(require('../assets/images/pencil_icon.webp'), 3);
  },
  get zoomImage() {
    return picture(require('../assets/images/zoom_image.webp'), 3);
  },
  get discountIcon() {
    return picture(require('../assets/images/discount_icon.webp'), 3);
  },
  get clockIconGrey() {
    return picture(require('../assets/images/clock_icon_grey.webp'), 3);
  },
  get ticketIconRed() {
    return picture(require('../assets/images/ticket_icon_red.webp'), 3);
  },
  get lightningIconRed() {
    return picture(require('../assets/images/lightning_icon_red.webp'), 3);
  },
  // redCalender gives this file as well. calendarIconGrey and smallCal are drawings of their own.
  get calendarIconRed() {
    return picture(require('../assets/images/calendar_icon_red.webp'), 3);
  },
  get calendarIconGrey() {
    return picture(require('../assets/images/calendar_icon_grey.webp'), 3);
  },
  // Also reached as comboIconRed, whose name lacks the word Ticket; ticketIconRed is a different
  // file.
  get comboTicketIconRed() {
    return picture(require('../assets/images/combo_ticket_icon_red.webp'), 3);
  },
  // The test asks for this picture by its name as text. Such names are plain strings to the
  // compiler, so renaming a key raises no error where content still uses the old one: pictureNamed
  // just starts to return undefined.
  get pepperIconRed() {
    return picture(require('../assets/images/pepper_icon_red.webp'), 3);
  },
  get pepperIconGrey() {
    return picture(require('../assets/images/pepper_icon_grey.webp'), 3);
  },
  get redCalender() {
    return picture(require('../assets/images/calendar_icon_red.webp'), 3);
  },
  get smallCal() {
    return picture(require('../assets/images/small_cal.webp'), 3);
  },
  // Warnings exist in grey, maroon and white. There is no warningIconRed, although many other
  // icons here have a red version.
  get warningIconMaroon() {
    return picture(require('../assets/images/warning_icon_maroon.webp'), 3);
  },
  get locationIconGreySmall() {
    return picture(require('../assets/images/location_icon_grey_small.webp'), 3);
  },
  get comboIconRed() {
    return picture(require('../assets/images/combo_ticket_icon_red.webp'), 3);
  },
  get warningIconWhite() {
    return picture(require('../assets/images/warning_icon_white.webp'), 3);
  },
  get languageToggleIconRed() {
    return picture(require('../assets/images/language_toggle_icon_red.webp'), 3);
  },
  get rightArrowWhite() {
    return picture(require('../assets/images/right_arrow_white.webp'), 3);
  },
  get redCrossIconSmall() {
    return picture(require('../assets/images/red_cross_icon_small.webp'), 3);
  },
  get addMoreRoundPlusRed() {
    return picture(require('../assets/images/add_more_round_plus_red.webp'), 3);
  },
  get dinningIconWhite() {
    return picture(require('../assets/images/dinning_icon_white.webp'), 3);
  },
  get searchIconRed() {
    return picture(require('../assets/images/search_icon_red.webp'), 3);
  },
  get greyTick() {
    return picture(require('../assets/images/check_icon_grey.webp'), 3);
  },
  get greyCross() {
    return picture(require('../assets/images/grey_cross.webp'), 3);
  },
  get clogIconRed() {
    return picture(require('../assets/images/clog_icon_red.webp'), 3);
  },
  get receiptIconRed() {
    return picture(require('../assets/images/new_receipt_icon.webp'), 3);
  },
  get rotateIconRed() {
    return picture(require('../assets/images/rotate_icon_red.webp'), 3);
  },
  // The two sound states do not follow one pattern: soundIconWhite has Icon in its key and
  // noSoundWhite does not, so the second cannot be built from the first.
  get soundIconWhite() {
    return picture(require('../assets/images/sound_icon_white.webp'), 3);
  },
  get noSoundWhite() {
    return picture(require('../assets/images/no_sound_white.webp'), 3);
  },
  // star, starWhite and highlights_star are three files, not one picture in several sizes or
  // names.
  get starWhite() {
    return picture(require('../assets/images/star_white.webp'), 3);
  },
  get hotelIconRed() {
    return picture(require('../assets/images/hotels_icon_red.webp'), 3);
  },
  get shoppingIconRed() {
    return picture(require('../assets/images/shopping_icon_red.webp'), 3);
  },
  get dinningIconRed() {
    return picture(require('../assets/images/dinning_icon_red.webp'), 3);
  },
  get gettingHereIconRed() {
    return picture(require('../assets/images/getting_here_icon_red.webp'), 3);
  },
  get gettingHereIconWhite() {
    return picture(require('../assets/images/getting_here_icon_white.webp'), 3);
  },
  // Has its own file, more_info_icon_red.webp; infoIconRed next to it is a different one.
  get moreInfoIconRed() {
    return picture(require('../assets/images/more_info_icon_red.webp'), 3);
  },
  get infoIconRed() {
    return picture(require('../assets/images/info_icon_red.webp'), 3);
  },
  get qrscannerIconRed() {
    return picture(require('../assets/images/qrscanner_icon_red.webp'), 3);
  },
  get star() {
    return picture(require('../assets/images/star.webp'), 3);
  },
  get cartIconGrey() {
    return picture(require('../assets/images/cart_icon_grey.webp'), 3);
  },
  get highlights_star() {
    return picture(require('../assets/images/highlights_star.webp'), 3);
  },
  get tickIconRed() {
    return picture(require('../assets/images/tick_icon_red.webp'), 3);
  },
  // Single pictures stand before the spread of groups, and in an object literal the later entry
  // wins. A group with the name of a key above would replace that picture, and pictureNamed would
  // then refuse the name, so names have to be unique across both.
  get tickIconGreen() {
    return picture(require('../assets/images/tick_icon_green.webp'), 3);
  },
  ...groups,
};

/** The picture under a name that arrives as text, with content for example. */
export function pictureNamed(name: string): Picture | undefined {
  // Object.hasOwn checks for a key without running its getter, so a refused name loads no picture.
  // The first check drops unknown names and inherited ones such as toString or constructor. The
  // second drops whole groups: bookingCategories is a key of Images through the spread, but its
  // value is an object of getters and not a picture.
  const isPicture = Object.hasOwn(Images, name) && !Object.hasOwn(groups, name);
  // This read runs the getter and so loads the picture. For pepperIconRed both checks hold and its
  // picture comes back; for nothingLikeIt, or an empty name, the first fails and the result is
  // undefined. The casts are needed because the compiler does not narrow name from the checks
  // above and still counts the groups among the possible values.
  return isPicture ? (Images[name as keyof typeof Images] as Picture) : undefined;
}
