/**
 * Holds the texts of the site's pages, each in English and Chinese, and maps addresses to them.
 * Every page is a record over both languages, so the compiler rejects one that lacks a
 * translation; the header's language link relies on that. All texts are plain: site.ts picks a
 * page by address and language, escapes the strings and turns them into headings and paragraphs,
 * so markup written here would show up literally. Nothing compares the sections of the two
 * languages, so a change to one has to be carried over to the other by hand.
 */
export type Language = 'en' | 'zh_cn';
/**
 * Sections appear in the order of the array, each as a heading with one paragraph. Without an
 * `intro` the article still begins with a paragraph, an empty one. The title serves as browser
 * title and main heading, and also as the card's words where the home page links to the page.
 */
export type Page = { title: string; intro?: string; sections: [heading: string, text: string][] };

/**
 * The "&" in the title stays plain here, since layout turns it into "&#38;"; an entity written
 * here would be escaped twice. By the rule on points, those earned in January last almost two
 * years and those earned in December little more than one, as both expire at the end of the
 * following year.
 */
const terms: Record<Language, Page> = {
  en: {
    title: 'Terms & Conditions',
    intro:
      'These terms apply when you use the Valmora app, your online account and the Valmora Rewards programme.',
    sections: [
      [
        'Your account',
        'You must be 18 or older. Keep your password and one-time passwords to yourself, and keep your contact details up to date.',
      ],
      [
        'Bookings',
        'A booking is confirmed once it is paid and you have its reference. Tickets are valid for the day and session printed on them.',
      ],
      [
        'Changes and cancellations',
        'Hotel stays may be changed up to 3 days before arrival. Show and theme park tickets can’t be returned unless the event is cancelled.',
      ],
      [
        'Valmora Points',
        'You earn points with your rewards card at participating outlets. Points have no cash value, can’t be sold and expire at the end of the year after the one in which you earned them.',
      ],
      [
        'E-wallet',
        'Payments made with your PIN or your payment code count as made by you. Tell us at once when your phone is lost.',
      ],
    ],
  },
  zh_cn: {
    title: '条款与条件',
    intro: '当您使用 Valmora 应用程序、您的网上帐号以及 Valmora 会员计划时，须遵守以下条款。',
    sections: [
      ['您的帐号', '您必须年满18岁。请勿将密码及一次性验证码告知他人，并请保持联系方式为最新。'],
      ['预订', '付款完成并取得预订编号后，预订方为确认。门票仅在票面所示的日期及场次有效。'],
      ['更改与取消', '酒店住宿可在入住前3天更改。除非活动取消，否则演出及主题乐园门票恕不退款。'],
      [
        'Valmora 积分',
        '您可在参与商户使用会员卡赚取积分。积分不可兑换现金或出售，并于赚取年份的次年年底到期。',
      ],
      ['电子钱包', '以您的密码或付款码完成的付款均视为由您本人进行。如遗失手机，请立即通知我们。'],
    ],
  },
};

/**
 * Stands in `pages` under two addresses, "privacy-policy" and "privacy-policy-for-app", so an edit
 * shows at both. The home page links to the first. The language link keeps the address by which
 * the reader came.
 */
const privacy: Record<Language, Page> = {
  en: {
    title: 'Personal Data Processing Statement',
    intro:
      'We use your personal data to run your account and your stay, and for nothing that you wouldn’t expect.',
    sections: [
      [
        'What we collect',
        'Your name, contact details, identity document and date of birth; your bookings, payments and points.',
      ],
      [
        'What we use it for',
        'To confirm who you are, to prepare your stay, to credit your points and, if you agree, to tell you about offers.',
      ],
      [
        'Who else sees it',
        'Companies that work for us, such as payment providers, and authorities where the law asks for it.',
      ],
      [
        'Your choices',
        'You can see and correct your details in the app, withdraw your consent and delete your account at any time.',
      ],
    ],
  },
  zh_cn: {
    title: '个人资料处理声明',
    intro: '我们使用您的个人资料来管理您的帐号及住宿，绝不作意料之外的用途。',
    sections: [
      ['我们收集的资料', '您的姓名、联系方式、身份证件及出生日期；您的预订、付款及积分记录。'],
      ['资料的用途', '用于确认您的身份、安排您的住宿、存入您的积分，以及在您同意的情况下向您介绍优惠。'],
      ['资料的披露', '仅限为我们提供服务的公司（例如付款服务商），以及法律要求的有关当局。'],
      ['您的选择', '您可随时在应用程序中查阅及更正资料、撤回同意或删除帐号。'],
    ],
  },
};

/**
 * Its address, "hotels/digital-key-faq", has a folder in it, which the router receives as two
 * parts and joins again before the lookup. The answers quote names from the app, "My Trips" and
 * "Unlock" in English, “我的行程” and “开锁” in Chinese, so they need a change when those labels change.
 */
const digitalKey: Record<Language, Page> = {
  en: {
    title: 'Digital Key: questions and answers',
    sections: [
      [
        'What is the Digital Key?',
        'Your phone opens the door of your room. You need neither a card nor a stop at the front desk.',
      ],
      [
        'How do I get it?',
        'Check in online in My Trips. Once your room is ready, the key appears in the app.',
      ],
      [
        'How do I open the door?',
        'Switch on Bluetooth, tap Unlock in the app and hold your phone near the lock.',
      ],
      ['Can I share my key?', 'Yes. Guests who share your room can have a key on their own phone.'],
      [
        'It doesn’t work. What now?',
        'Check that Bluetooth is on and that you stand at the right door. Our service desk helps around the clock.',
      ],
    ],
  },
  zh_cn: {
    title: '电子房卡常见问题',
    sections: [
      ['什么是电子房卡？', '您的手机即可开启房门，无需实体房卡，也无需前往前台。'],
      ['如何取得？', '在“我的行程”中办理网上入住。客房准备就绪后，房卡将显示在应用程序中。'],
      ['如何开门？', '开启蓝牙，在应用程序中点按“开锁”，并将手机靠近门锁。'],
      ['可以分享房卡吗？', '可以。同住的客人可在自己的手机上使用房卡。'],
      ['无法开门怎么办？', '请确认已开启蓝牙，并站在正确的房门前。我们的服务台24小时为您服务。'],
    ],
  },
};

/**
 * The hour and the charges are prose: an edit changes what guests read and no rule elsewhere. The
 * hour stands in both languages, as "3 pm" and as "下午3时". The home page has no card for this page.
 */
const checkIn: Record<Language, Page> = {
  en: {
    title: 'Mobile check-in: terms & conditions',
    sections: [
      [
        'When',
        'Online check-in opens on the day of your arrival. Rooms are ready from 3 pm; an earlier check-in may be charged.',
      ],
      [
        'Who',
        'The main guest checks in and names everyone who shares the room. Bring the identity documents of all guests.',
      ],
      [
        'Taxes and deposit',
        'Tourism tax is charged to guests from abroad. Taxes and chosen extras are paid at check-in.',
      ],
    ],
  },
  zh_cn: {
    title: '手机入住条款与条件',
    sections: [
      ['时间', '网上入住于抵达当天开放。客房下午3时起可供入住；提早入住可能需要付费。'],
      ['住客', '由主要住客办理入住，并登记所有同住客人。请携带所有客人的身份证件。'],
      ['税费与押金', '外国旅客须缴付旅游税。税费及所选附加服务于办理入住时付款。'],
    ],
  },
};

/**
 * The top-up limits are written out in both languages and are not taken from a shared constant, so
 * a new limit means two edits here besides the code that applies it. Chinese uses 密码 for the PIN,
 * as do the wallet's error messages in wallet.ts.
 */
const eMoney: Record<Language, Page> = {
  en: {
    title: 'E-wallet: terms of service',
    sections: [
      [
        'Your purses',
        'ZinCash holds money that you have topped up. ZinTreats holds gifts and can’t be topped up or transferred.',
      ],
      ['Limits', 'You can top up from RM 20 to RM 1,500 at a time.'],
      [
        'Your PIN',
        'Every payment above the limit that you have set asks for your PIN. Never tell it to anyone, our staff included.',
      ],
    ],
  },
  zh_cn: {
    title: '电子钱包服务条款',
    sections: [
      ['您的钱包', 'ZinCash 存放您充值的款项。ZinTreats 存放赠金，不可充值或转账。'],
      ['限额', '每次可充值 RM 20 至 RM 1,500。'],
      ['您的密码', '超出您所设限额的付款须输入密码。请勿将密码告知任何人，包括我们的员工。'],
    ],
  },
};

/**
 * Reached in two ways: by its own address in either language, and by the fixed banking address in
 * site.ts, which shows the English text. That route names the key "online-banking-terms" as a
 * string. If the key changed in `pages` alone, the route would show the home page instead of an
 * error, because `send` falls back to it.
 */
const onlineBankingTerms: Record<Language, Page> = {
  en: {
    title: 'Online banking: terms and conditions',
    sections: [
      ['Your payment', 'You instruct your bank to pay the amount that it shows you. It can’t be taken back.'],
      ['Your details', 'You enter them on your bank’s own page. The resort doesn’t see them.'],
    ],
  },
  zh_cn: {
    title: '网上银行条款与细则',
    sections: [
      ['您的付款', '您授权银行支付其显示的金额。付款后无法撤销。'],
      ['您的资料', '您在银行的网页上输入资料，度假村无法看到。'],
    ],
  },
};

/**
 * Kept apart from the e-wallet terms because the rules differ: here every transfer asks for the
 * PIN, there only payments above the limit that the member has set. The advice never to tell the
 * PIN stands in both pages and has to be kept alike by hand.
 */
const eCashTerms: Record<Language, Page> = {
  en: {
    title: 'E-Cash: terms of online transfers',
    sections: [
      [
        'Your balance',
        'E-Cash is for play in the casino. It belongs to your rewards card and can’t be given to anybody else.',
      ],
      [
        'Top-ups',
        'You pay from an account in your own name. The amount shows in your balance once your bank has confirmed it.',
      ],
      [
        'Transfers',
        'What you send to a slot machine or a gaming table is there at once. Cash out there to bring it back.',
      ],
      ['Your PIN', 'Every transfer asks for it. Never tell it to anyone, our staff included.'],
    ],
  },
  zh_cn: {
    title: '电子现金网上转账条款',
    sections: [
      ['您的余额', '电子现金仅供在赌场内使用，归属于您的会员卡，不可转予他人。'],
      ['充值', '请使用您本人名下的银行帐户付款。银行确认后，金额将显示于您的余额。'],
      ['转账', '转至角子机或赌桌的金额即时到账。如需取回，请在该处兑出。'],
      ['您的密码', '每次转账均须输入密码。请勿将密码告知任何人，包括我们的员工。'],
    ],
  },
};

/**
 * `pages` lists this one in shorthand, so the constant's name is also its address. Renaming the
 * constant would move the page, and the home page, which looks up "notice" by string, would then
 * throw while reading the title. The compiler wouldn't notice, as `pages` accepts any string as a
 * key.
 */
const notice: Record<Language, Page> = {
  en: {
    title: 'Beware of online survey scams',
    sections: [
      [
        'What is happening',
        'Messages in our name promise a free stay in return for a survey. They are not from us.',
      ],
      [
        'What you can do',
        'Open no links in such messages and never share a one-time password. Our offers are in this app and on this site.',
      ],
    ],
  },
  zh_cn: {
    title: '谨防网络问卷调查诈骗',
    sections: [
      ['事件', '有不法之徒以我们的名义发送讯息，声称填写问卷即可免费住宿。此类讯息并非由我们发出。'],
      [
        '您可以这样做',
        '请勿打开此类讯息中的链接，也切勿透露一次性验证码。我们的优惠均刊登于本应用程序及本网站。',
      ],
    ],
  },
};

/**
 * Served as "kvlapp", not under the constant's name. The page is only text and doesn't lead on to
 * a store by itself; it is what a reader sees when the link opens in a browser.
 */
const download: Record<Language, Page> = {
  en: {
    title: 'Get the app',
    sections: [
      [
        'A new version is here',
        'On your phone this link opens the app’s page in its store, where you can update it.',
      ],
    ],
  },
  zh_cn: {
    title: '下载应用程序',
    sections: [['新版本现已推出', '在手机上，此链接会打开应用商店，您可在该处更新应用程序。']],
  },
};

/**
 * The questions are headings with a line of text below. There is no form, so nothing is sent or
 * stored.
 */
const staySurvey: Record<Language, Page> = {
  en: {
    title: 'How was your stay?',
    sections: [
      ['How did you sleep?', 'Like a stone, like a baby, or next to one?'],
      ['What did you eat twice?', 'The kitchen would like to know.'],
      ['Will you come again?', 'Tell us at the front desk, or simply turn up.'],
    ],
  },
  zh_cn: {
    title: '您的住宿还满意吗？',
    sections: [
      ['睡得好吗？', '一夜好眠，还是意犹未尽？'],
      ['哪道菜您吃了两次？', '厨房很想知道。'],
      ['还会再来吗？', '请告诉前台，或者直接再来。'],
    ],
  },
};

/**
 * Gives no dates but sends the reader to the app's booking, so the text needn't follow the
 * programme. The path through the menus is spelled out in each language and must fit the labels
 * there. The address has a folder, "shows/", like that of the Digital Key page.
 */
const lights: Record<Language, Page> = {
  en: {
    title: 'Lights of the North',
    intro: 'Ten thousand lamps, eleven drummers and one very long night.',
    sections: [
      ['Where', 'Arena of Stars'],
      ['Dates and seats', 'Choose both in the app: Booking, then Shows & Events.'],
    ],
  },
  zh_cn: {
    title: '北国之光',
    intro: '万盏明灯，十一位鼓手，一个漫漫长夜。',
    sections: [
      ['地点', '群星剧场'],
      ['日期与座位', '请在应用程序中选择：预订，然后演出与活动。'],
    ],
  },
};

/** The site's pages by their address below the language folder. */
export const pages: Record<string, Record<Language, Page>> = {
  'terms-and-conditions-for-app': terms,
  'privacy-policy': privacy,
  'privacy-policy-for-app': privacy,
  'hotels/digital-key-faq': digitalKey,
  'mobile-check-in-terms-conditions': checkIn,
  'e-money-terms': eMoney,
  'tnc-for-online-fund-transfer-to-e-cash': eCashTerms,
  'online-banking-terms': onlineBankingTerms,
  notice,
  'shows/lights-of-the-north': lights,
  'stay-survey': staySurvey,
  kvlapp: download,
};
