/**
 * A sample of the answer the app gets at its start: which features are on, what to tell the user
 * about each, and addresses and limits that go with them. The sentences and the three entry
 * builders come first, and the big object at the end is put together from them. Most entries have
 * the same core of `active`, `isPrompt` and `msg`, to which some add a Chinese text, nested
 * features or settings. Nested entries have flags of their own, and nothing here passes a parent's
 * flag down to its children.
 */
const SITE = 'https://www.resort.example';
/**
 * Ends with a slash, unlike `SITE`: paths are added to this one without a leading slash, and to
 * `SITE` with one.
 */
const CONTENT = 'https://content.resort.example/';

/**
 * Shared by entries for login, sign-up, forgotten details, booking and rewards, so a change of
 * wording here shows in all of them. `allogin` doesn't use it and has a sentence of its own.
 */
const GENERAL_MAINTENANCE =
  'Our system is currently on scheduled maintenance. We will be back soon. Please try again later';
/**
 * The main text of five booking kinds and of the cards 1 to 8 in `featureCard_aem`. The sentence
 * that names the feature is kept beside it there, under `msg_`, `msg_old` or `msg2`. `eCash`
 * speaks of the payment gateway alone and so has a separate text.
 */
const BOOKING_DOWNTIME =
  'Our booking system and the payment gateway are not available between 2.30am and 4:30am (MYT) due to scheduled downtime.';
/**
 * Used by `bilingual`, and also by `myQrCode`, which is built with `silent` and therefore has no
 * Chinese text.
 */
const FEATURE_MAINTENANCE = 'This feature is currently on scheduled maintenance. Please try again later.';
/**
 * Says the same as the English sentence above; change the two together, or the languages will tell
 * users different things.
 */
const FEATURE_MAINTENANCE_ZH = '此功能在例行维修中，请稍后再试';

/**
 * The name is put in as it is and the verb stays singular: 'Hotels' gives "Hotels is currently on
 * scheduled maintenance. Please try again later". There is no full stop at the end, which matters
 * to a test that compares whole texts.
 */
const maintenanceOf = (name: string) =>
  `${name} is currently on scheduled maintenance. Please try again later`;
/**
 * Adds the word "booking" after the name, so 'Theme Park' gives "Theme Park booking is currently
 * on scheduled maintenance" and so on. It fills only the secondary texts within `booking`, never
 * `msg`. The text for `Passes` is written out because it doesn't have that word.
 */
const bookingMaintenanceOf = (name: string) =>
  `${name} booking is currently on scheduled maintenance. We will be back soon. Please try again later`;

/**
 * Makes a new object on each call, so an entry can be spread and extended without touching
 * another. The message is there although `active` is true: having a text doesn't mean that the
 * feature is off.
 */
const prompting = (msg: string) => ({ active: true, isPrompt: true, msg });
/**
 * Differs from `prompting` in `isPrompt` alone; `forgotid` and `forgotid2` show the pair with one
 * and the same text. To switch such an entry off, `active: false` has to come after the spread, as
 * in `earnRedeem`; before it, the `true` from here would win.
 */
const silent = (msg: string) => ({ active: true, isPrompt: false, msg });
/**
 * Both languages for the features of `eCash` and `ewallet`. Without an argument the feature is on;
 * `bilingual(false)` turns it off but keeps both texts. The flag for prompting is false either
 * way.
 */
const bilingual = (active = true) => ({
  active,
  isPrompt: false,
  msg: FEATURE_MAINTENANCE,
  msgZH: FEATURE_MAINTENANCE_ZH,
});

/**
 * Some shapes here are easy to misread. The versions are ordered by number and not as text:
 * '1.9.13' comes before '1.10.0', so a plain string sort would shuffle them. Two services share
 * the name 'sms', and it takes the version or the port to tell them apart. `alllogin` and
 * `allogin` are two separate keys with different texts, so neither can stand in for the other.
 * `featureCard_aem` is an object with number keys and not an array, so it has no `length` or
 * `map`. Of the three wallets, only `slcc` has its top-up on, with amounts from 20 to 1500.
 */
export const SampleInitApiResponse = {
  success: true,
  apistatus: {
    init: {
      active: true,
      isPrompt: false,
      version: [
        '1.9.7',
        '1.9.8',
        '1.9.9',
        '1.9.10',
        '1.9.11',
        '1.9.12',
        '1.9.13',
        '1.10.0',
        '1.10.1',
        '1.11.0',
        '2.0.0',
        '2.0.1',
        '2.0.2',
        '2.0.3',
        '2.1.0',
      ],
      cmsUrl: 'https://cms.resort.example/SLValmoraAPI/getcontent.ashx',
      aemUrl: CONTENT,
      aemHomePath: {
        en: '/content/sl-valmora/app/en/home-screen.mobile.json',
        mandarin: '/content/sl-valmora/app/zh_cn/home-screen.mobile.json',
      },
      aemHomePathV2: {
        en: '/content/sl-valmora/app/en/v2/home-screen.mobile.json',
        mandarin: '/content/sl-valmora/app/zh_cn/v2/home-screen.mobile.json',
      },
      msg: 'Starting 1 August 2021, login using PIN will be discontinued. Please log in to your Valmora Rewards account using your e-mail address OR membership ID and password.\n2021年8月1日开始，PIN码登录方式將被停止使用。请使用电邮地址或会员ID，以及密码登录您的澜享奖赏帐号。',
    },
    services: [
      { ip: '127.0.0.1', port: 35589, name: 'sms', version: '1.0.0' },
      { ip: '127.0.0.1', port: 35581, name: 'sms', version: '1.1.0' },
    ],
    alllogin: {
      ...prompting(GENERAL_MAINTENANCE),
      login: prompting('Login is currently on scheduled maintenance.'),
      touchid: prompting(
        'Please login with your password first before proceeding with fingerprint login. If you have done so, kindly ignore this message. Thanks',
      ),
      faceid: prompting('FaceID is currently on scheduled maintenance.'),
      facebook: prompting('Facebook Login is currently unavailable.'),
      qrlogin: prompting('QR Login is currently on scheduled maintenance.'),
    },
    allogin: {
      ...prompting('Scheduled maintenance is in progress.'),
      login: prompting('Login is currently on scheduled maintenance.'),
      touchid: prompting('TouchID is currently on scheduled maintenance.'),
      faceid: prompting('FaceID is currently on scheduled maintenance.'),
      facebook: prompting('Facebook Login is currently unavailable.'),
      qrlogin: prompting('QR Login is currently on scheduled maintenance.'),
    },
    signup: prompting(GENERAL_MAINTENANCE),
    forgotpin: prompting(GENERAL_MAINTENANCE),
    forgotid: prompting('This feature is currently on scheduled maintenance. We will be back soon.'),
    forgotid2: silent('This feature is currently on scheduled maintenance. We will be back soon.'),
    forgotpassword: silent(GENERAL_MAINTENANCE),
    forgotemail: prompting(GENERAL_MAINTENANCE),
    booking: {
      ...prompting(GENERAL_MAINTENANCE),
      payByVp: true,
      hotel: { ...prompting(BOOKING_DOWNTIME), msg_: bookingMaintenanceOf('Hotels') },
      shows: { ...prompting(BOOKING_DOWNTIME), msg_old: bookingMaintenanceOf('Shows') },
      themepark: { ...prompting(BOOKING_DOWNTIME), msg_old: bookingMaintenanceOf('Theme Park') },
      nightlife: { ...prompting(BOOKING_DOWNTIME), msg_old: bookingMaintenanceOf('Nightlife') },
      vantrel: { ...prompting(BOOKING_DOWNTIME), msg2: bookingMaintenanceOf('Vantrel') },
      Passes: {
        ...prompting('Coming Soon'),
        msg2: 'Valmora Experience Pass is currently on scheduled maintenance. We will be back soon. Please try again later',
      },
    },
    offerwallet: {
      ...silent(maintenanceOf('My Rewards')),
      msgZH: '我的奖励系统在维护中。请稍后再试。',
      vcvs: prompting(GENERAL_MAINTENANCE),
      evoucher: silent(GENERAL_MAINTENANCE),
      earnRedeem: { ...silent(GENERAL_MAINTENANCE), active: false },
    },
    mytrips: prompting(maintenanceOf('My Trips')),
    cms: prompting('We are currently on scheduled maintenance. Please try again later'),
    postLoginNotification: {
      active: false,
      isPrompt: true,
      url: `${CONTENT}maintenance-downtime.html`,
    },
    cmtsNoticePrompt: {
      en: `${CONTENT}images/cashless-notice-en.png`,
      ch: `${CONTENT}images/cashless-notice-zh.png`,
    },
    waitingRoom: { active: false },
    featureCard: {
      offer_wallet: silent(maintenanceOf('Offer Wallet')),
      hot_deals: silent(maintenanceOf('Hot Deals')),
      hotels: silent(maintenanceOf('Hotels')),
      shopping: silent(maintenanceOf('Shopping')),
      dining: silent(maintenanceOf('Dining')),
      entertainment: silent(maintenanceOf('Entertainment')),
      nightlife: silent(maintenanceOf('Nightlife')),
      themeparks: silent(maintenanceOf('Themeparks')),
      getting_here: silent(maintenanceOf('Getting Here')),
    },
    featureCard_aem: {
      0: { ...silent(maintenanceOf('Offer Wallet')), _desc: 'Offer wallet' },
      1: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Hotels'), _desc: 'Hotels' },
      2: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Entertainment'), _desc: 'Entertainment' },
      3: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Themeparks'), _desc: 'Themeparks' },
      4: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Nightlife'), _desc: 'Nightlife' },
      5: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Transport'), _desc: 'Transport' },
      6: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Notifications'), _desc: 'Transport' },
      7: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('My Trips'), _desc: 'Transport' },
      8: { ...silent(BOOKING_DOWNTIME), msg_: maintenanceOf('Digital Key'), _desc: 'Transport' },
    },
    heroImage: { active: true },
    boombox: { active: true, isPrompt: true },
    newFeatureIntroPrompt: {
      active: true,
      code: 'mcdk',
      url: `${CONTENT}digital-key-introduction.html`,
      additionalDisplayLogic: true,
    },
    bypassIpay: true,
    myQrCode: silent(FEATURE_MAINTENANCE),
    checkoutAnnouncementBanner: {
      active: true,
      compOnly: true,
      en: {
        imgUrl: `${CONTENT}images/complimentary-rooms-en.png`,
        linkUrl: `${SITE}/complimentary-room-terms`,
      },
      zh: {
        imgUrl: `${CONTENT}images/complimentary-rooms-zh.png`,
        linkUrl: `${SITE}/complimentary-room-terms?langtype=2052`,
      },
    },
    eCash: {
      ...silent(
        'The payment gateway is not available between 2.30am and 4:30am (MYT) due to scheduled downtime.',
      ),
      msgZH: '支付系统将于2022年11月3日凌晨2时半至4时半之间暂停运作，敬请垂注。',
      floatTopup: bilingual(),
      slotQrTransfer: bilingual(),
      tableGameTransfer: bilingual(),
    },
    ewallet: {
      active: true,
      slcc: {
        topup: {
          ...bilingual(),
          minAmount: 20,
          maxAmount: 1500,
          method: [
            { type: 'fpx', active: true },
            { type: 'kiosk', active: true },
            { type: 'pin', active: true },
          ],
        },
        transfer: bilingual(false),
        pay: bilingual(),
        history: bilingual(),
      },
      slrc: { topup: bilingual(false), transfer: bilingual(false), pay: bilingual(), history: bilingual() },
      vp: { topup: bilingual(false), transfer: bilingual(false), pay: bilingual(), history: bilingual() },
    },
    announcements: {
      active: true,
      messages: [
        {
          msg: 'Important Notice: Online Survey Scam',
          msgZH: '重要通告: 网络问卷调查诈骗',
          link: `${SITE}/advisory/survey-scam`,
          linkZH: `${SITE}/advisory/survey-scam?langtype=2052`,
        },
        {
          msg: 'Please wear a face mask and scan the QR code of the public health app at the resort.',
          msgZH: '在度假村内请佩戴口罩，并扫描公共卫生应用程序的二维码。',
          link: `${SITE}/advisory/health`,
          linkZH: `${SITE}/advisory/health?langtype=2052`,
        },
      ],
    },
    mobileCheckIn: {
      vaxDeclaration: {
        active: false,
        noticeUrl: `${CONTENT}vaccination-declaration-en.html`,
        noticeZhUrl: `${CONTENT}vaccination-declaration-zh.html`,
      },
    },
    popup: {
      contactScreen: { active: true, imageUrl: `${CONTENT}images/chat.png`, actionUrl: SITE },
    },
  },
};
