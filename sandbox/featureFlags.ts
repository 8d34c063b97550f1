/*
 * Builds the tree of feature flags that the app gets on starting, and lists the same features for
 * switching. Each call makes the default tree afresh and lays the tester's switches over it,
 * matched by dotted path. One recursive walk serves both uses, so a feature can be switched
 * exactly when it is listed.
 */
import { switches } from './switches';

/**
 * A node's children sit beside its own fields. One without `active`, such as `booking`, merely
 * groups others and can't be switched itself.
 */
type Node = { active?: boolean; isPrompt?: boolean; msg?: string; msgZH?: string; [name: string]: unknown };

/**
 * `more` is spread last, so it can override the defaults, as `active: false` does for earnRedeem,
 * or add child features.
 */
const feature = (name: string, nameZH: string, more: Node = {}): Node => ({
  active: true,
  isPrompt: false,
  msg: `${name} is currently on scheduled maintenance. Please try again later.`,
  msgZH: `${nameZH}在例行维修中，请稍后再试。`,
  ...more,
});
/** A feature that tells the member its message when it is off. */
const prompting = (name: string, nameZH: string, more: Node = {}) =>
  feature(name, nameZH, { isPrompt: true, ...more });

/**
 * The purse has no `active` of its own: its four parts are switched one by one, as in
 * "ewallet.slcc.topup".
 */
const purse = (transfer: boolean, topup: Node): Node => ({
  topup: feature('This feature', '此功能', topup),
  transfer: feature('This feature', '此功能', { active: transfer }),
  pay: feature('This feature', '此功能'),
  history: feature('This feature', '此功能'),
});

/**
 * A tile's position becomes its key in featureCard_aem: Offer Wallet is 0 and Digital Key 8.
 * Inserting a tile in the middle would move the later ones to other paths, and stored switches
 * would then hit the wrong tile.
 */
const homeTiles: [string, string, Node?][] = [
  ['Offer Wallet', '优惠钱包'],
  ['Hotels', '酒店'],
  ['Entertainment', '娱乐'],
  ['Theme Parks', '主题乐园'],
  ['Nightlife', '夜生活'],
  ['Transport', '交通'],
  ['Notifications', '通知'],
  ['My Trips', '我的行程'],
  ['Digital Key', '电子房卡', { videoId: 'room-key' }],
  ['Dining & Lifestyle', '餐饮与时尚'],
];

/**
 * Has to stay a function: featureFlags changes the nodes in place, and a shared tree would keep
 * old switches.
 */
const defaults = (origin: string): Record<string, Node | boolean> => ({
  init: {
    version: switches.supportedVersions,
    aemUrl: `${origin}/`,
    aemHomePathV2: {
      en: '/content/sl-valmora/app/en/v2/home-screen.mobile.json',
      mandarin: '/content/sl-valmora/app/zh_cn/v2/home-screen.mobile.json',
    },
  },
  alllogin: {
    touchid: prompting('TouchID', '指纹登录'),
    faceid: prompting('FaceID', '面容登录'),
  },
  booking: {
    payByVp: true,
    hotel: prompting('Hotels booking', '酒店预订'),
    shows: prompting('Shows booking', '演出预订'),
    themepark: prompting('Theme Park booking', '主题乐园预订'),
    nightlife: prompting('Nightlife booking', '夜生活预订'),
    vantrel: prompting('Vantrel booking', 'Vantrel 预订'),
    lifestyle: prompting('Dining & Lifestyle booking', '餐饮与时尚预订'),
  },
  offerwallet: feature('My Rewards', '我的奖励', {
    vcvs: prompting('My Rewards', '我的奖励'),
    evoucher: feature('My Rewards', '我的奖励'),
    earnRedeem: feature('My Rewards', '我的奖励', { active: false }),
  }),
  mytrips: prompting('My Trips', '我的行程'),
  postLoginNotification: { active: false, isPrompt: true, url: `${origin}/site/en/notice.html` },
  featureCard_aem: Object.fromEntries(
    homeTiles.map(([name, nameZH, more], type) => [type, feature(name, nameZH, more)]),
  ),
  bypassIpay: switches.paymentBypass,
  myQrCode: feature('This feature', '此功能'),
  taviChatBot: feature('The virtual assistant', '虚拟助理'),
  checkoutAnnouncementBanner: {
    active: true,
    compOnly: true,
    en: {
      imgUrl: `${origin}/pictures/checkout-banner-en.png`,
      linkUrl: `${origin}/site/en/terms-and-conditions-for-app.html`,
    },
    zh: {
      imgUrl: `${origin}/pictures/checkout-banner-zh.png`,
      linkUrl: `${origin}/site/zh_cn/terms-and-conditions-for-app.html`,
    },
  },
  eCash: feature('The payment gateway', '支付系统', {
    floatTopup: feature('This feature', '此功能'),
    slotQrTransfer: feature('This feature', '此功能'),
    tableGameTransfer: feature('This feature', '此功能'),
  }),
  ewallet: {
    active: true,
    slcc: purse(true, {
      minAmount: 20,
      maxAmount: 1500,
      method: ['fpx', 'kiosk', 'pin'].map((type) => ({ type, active: true })),
    }),
    slrc: purse(false, { active: false }),
    vp: purse(false, { active: false }),
  },
});

/**
 * Arrays don't count as nodes, so the top-up methods are never visited although each has an
 * `active`.
 */
const isNode = (value: unknown): value is Node =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Calls back for every node that can be switched, with its path, such as "booking.hotel". */
function eachFeature(tree: Record<string, unknown>, visit: (path: string, node: Node) => void, above = '') {
  for (const [name, node] of Object.entries(tree)) {
    if (!isNode(node)) continue;
    // A parent that is off doesn't stop the walk: its children are still visited and keep their
    // own state.
    if (typeof node.active === 'boolean') visit(above + name, node);
    eachFeature(node, visit, `${above}${name}.`);
  }
}

/** The flags of the init answer, with what the tester has switched. */
export function featureFlags(origin: string) {
  const flags = defaults(origin);
  eachFeature(flags, (path, node) => {
    // A switch that agrees with the default changes nothing, so a feature that is on by default
    // keeps its prompt setting. Turning booking.hotel off leaves isPrompt true; turning earnRedeem
    // on sets it to false. A node without a message, such as postLoginNotification, keeps isPrompt
    // as it was.
    if (!(path in switches.flags) || switches.flags[path] === node.active) return;
    node.active = switches.flags[path];
    // A feature that is switched off says so; one that is switched on works without a word.
    if (node.msg) node.isPrompt = !node.active;
  });
  return flags;
}

/** Every switchable feature and whether it is on. */
export function listFeatures() {
  const features: Record<string, boolean> = {};
  // Goes through featureFlags so that the list shows the switched state and not the defaults. The
  // origin only ends up in addresses, which aren't listed.
  eachFeature(featureFlags(''), (path, node) => {
    features[path] = !!node.active;
  });
  return features;
}
