/*
 * Holds the offers that the sandbox can list, with their wording in both languages, as one table
 * built when the module loads. What depends on the member can't be fixed then, so it sits in
 * `more`, a function that takes the member and returns the extra fields when it is called. End
 * dates are likewise kept as a distance from today, which keeps the table from going out of date.
 * Nothing here records a redemption or changes a member.
 */
import type { Member } from '../members/members';

/** English and Chinese. */
export type Words = [english: string, chinese: string];

export type Benefit = { code: string; text: Words; condition: Words };

/**
 * The type decides which fields `more` has to supply: 'EarnVP' offers send a target and the points
 * earned so far, 'TierBenefit' offers a table of milestones. The compiler doesn't check this,
 * since `more` may return any record.
 */
export type Offer = {
  /** Two offers of one event are two ways to the same gift: redeeming one uses up both. */
  event: string;
  type: string;
  category: string;
  /**
   * English first: both halves are strings, so a swapped pair would compile.
   */
  title: Words;
  info: Words;
  /** Under `sandbox/pictures/offers`. */
  picture: string;
  /** Days from today until it ends; an offer that has ended is still listed, and refused. */
  days: number;
  /**
   * Missing on the 'TierBenefit' offers, which carry milestones in its place, so code that reads
   * the benefits has to allow for undefined.
   */
  benefits?: Benefit[];
  /** How many of the benefits the member may have. */
  choice?: number;
  /** What redeeming it costs in points. */
  price?: number;
  /** Every voucher has been given away. */
  isGone?: boolean;
  /** Fields of its type. */
  more?: (member: Member) => Record<string, unknown>;
};

/**
 * One array shared by all benefits without a condition of their own; changing it in place would
 * change them all. It must stand above `offers`, which reads it while the module loads.
 */
const terms: Words = [
  'One voucher per member. Not exchangeable for cash.',
  '每位会员限领一张。不可兑换现金。',
];

/**
 * The condition is given only where the usual terms don't fit, as for the balloon breakfast, which
 * is served in any weather.
 */
const benefit = (code: string, english: string, chinese: string, condition = terms): Benefit => ({
  code,
  text: [english, chinese],
  condition,
});

/**
 * In ascending order of points needed, and in English only. The whole table is sent beside the
 * member's points: with 45 earned today, the steps at 20 and 40 are reached and the one at 80 is
 * not, but no step is marked as such here.
 */
const milestones = [
  { vpValue: 20, description: 'Ice cream for two', subDescription: 'Daily from noon' },
  { vpValue: 40, description: 'Cable car ride to the summit and back', subDescription: 'Daily until 10 pm' },
  { vpValue: 80, description: 'Dinner for two at the Lantern Room', subDescription: 'Tuesday to Sunday' },
];

/**
 * `event` is no unique key, since DRIN1 stands here twice; event and type together tell the
 * entries apart.
 */
export const offers: Offer[] = [
  {
    event: 'TEAS1',
    type: 'FREEG-single',
    category: 'FGCAT002',
    title: ['Afternoon tea on us', '免费下午茶'],
    info: [
      'Tea, scones and small cakes for one, with a view of the valley.',
      '单人下午茶，附英式松饼及小蛋糕，尽览山谷美景。',
    ],
    picture: 'tea.jpg',
    days: 40,
    benefits: [benefit('TEAS1A', 'Afternoon tea for one at the Glass House', '玻璃屋单人下午茶一份')],
  },
  {
    event: 'DRIN1',
    type: 'FREEG-single',
    category: 'FGCAT002',
    title: ['Welcome drink at the Sky Lounge', '云端酒廊迎宾饮料'],
    info: ['With or without alcohol.', '可选含酒精或无酒精饮料。'],
    picture: 'lounge.jpg',
    days: 12,
    benefits: [benefit('DRIN1A', 'A drink of your choice', '任选饮料一杯')],
    // Fixed for every member, whatever they have done; the other DRIN1 offer has no such field.
    more: () => ({ isRedeemed: true }),
  },
  {
    event: 'DRIN1',
    type: 'ER01',
    category: 'FGCAT003',
    title: ['Welcome drink at the Jazz Cellar', '爵士酒窖迎宾饮料'],
    info: ['From 8 pm, when the band begins.', '晚上8时乐队开始演奏起供应。'],
    picture: 'drinks.jpg',
    days: 12,
    benefits: [benefit('DRIN1A', 'A drink of your choice', '任选饮料一杯')],
  },
  {
    event: 'RIDE1',
    type: 'FREEG-multiple1',
    category: 'FGCAT003',
    title: ['Pick a ride', '任选游乐设施'],
    info: ['One of three rides, without queueing.', '三项设施任选其一，免排队。'],
    picture: 'coaster.jpg',
    days: 25,
    choice: 1,
    benefits: [
      benefit('RIDE1A', 'Roller coaster, two turns', '过山车两次'),
      benefit('RIDE1B', 'Carousel for the whole family', '全家旋转木马'),
      benefit('RIDE1C', 'Drop tower, if you dare', '跳楼机，敢者勇往'),
    ],
  },
  {
    event: 'FOOD1',
    type: 'FREEG-multiple2',
    category: 'FGCAT004',
    title: [
      'Two small plates from the night market, chosen by you from three kitchens',
      '夜市小吃，三家厨房任选两份',
    ],
    info: ['Served from 6 pm.', '晚上6时起供应。'],
    picture: 'satay.jpg',
    days: 60,
    choice: 2,
    benefits: [
      benefit('FOOD1A', 'Satay with peanut sauce', '沙爹配花生酱'),
      benefit('FOOD1B', 'Noodle soup with egg', '鸡蛋汤面'),
      benefit('FOOD1C', 'A basket of dim sum', '点心一笼'),
    ],
  },
  {
    event: 'EARN1',
    type: 'EarnVP',
    category: 'FGCAT005',
    title: ['Earn 60 points today, dine for free', '今日赚取60积分，免费用餐'],
    info: [
      'Counts the points that you earn from midnight to midnight.',
      '以当日零时至午夜所赚取的积分计算。',
    ],
    picture: 'noodles.jpg',
    days: 7,
    benefits: [benefit('EARN1A', 'Noodle soup at the Market Hall', '市集大厅汤面一份')],
    // Read at the time of the call, so points added through `changePoints` show at the next one.
    // Both figures go out as strings: with 45 points earned today the member gets '45' against
    // '60' and is 15 short.
    more: ({ pointsEarnedToday }) => ({
      isActive: true,
      EarnPointValue: '60',
      EarnedPoints: String(pointsEarnedToday),
    }),
  },
  {
    event: 'EARN2',
    type: 'EarnVP',
    category: 'ERCAT01',
    title: ['Dim sum for early birds', '早鸟点心'],
    info: ['Begins with the next holidays.', '将于下个假期开始。'],
    picture: 'dimsum.jpg',
    days: 90,
    benefits: [benefit('EARN2A', 'A breakfast of dim sum', '点心早餐一份')],
    // Not begun yet, so the earned points are a fixed '0' even for a member who has earned some
    // today.
    more: () => ({ isActive: false, EarnPointValue: '120', EarnedPoints: '0' }),
  },
  {
    event: 'SPEN1',
    type: 'EarnVPAndSpend',
    category: 'FGCAT005',
    title: ['Balloon ride at sunrise', '日出热气球之旅'],
    info: ['Two benefits in one: the ride, and breakfast after it.', '一次享两项礼遇：热气球及早餐。'],
    picture: 'balloons.jpg',
    days: 30,
    benefits: [
      benefit('SPEN1A', 'Balloon ride', '热气球之旅'),
      benefit('SPEN1B', 'Breakfast', '早餐', [
        'The ride depends on the weather. Breakfast is served in any.',
        '热气球视天气而定；早餐风雨无阻。',
      ]),
    ],
    more: () => ({ isActive: true }),
  },
  {
    event: 'TIER1',
    type: 'TierBenefit',
    category: 'FGCAT005',
    title: ['The more you earn, the more you get', '赚得越多，礼遇越多'],
    info: ['Each milestone that you reach today is yours.', '今日达成的每个里程碑均可享用。'],
    picture: 'gala.jpg',
    days: 3,
    // `EarnedVP` is a number here, while the 'EarnVP' offers send their points as strings.
    more: ({ pointsEarnedToday }) => ({
      isActive: true,
      EarnedVP: pointsEarnedToday,
      Entitlements: milestones,
    }),
  },
  {
    event: 'TIER2',
    type: 'TierBenefit',
    category: 'FGCAT005',
    title: ['Holiday milestones', '假期里程碑'],
    info: ['Begins with the next holidays.', '将于下个假期开始。'],
    picture: 'carousel.jpg',
    days: 90,
    // Shows the same milestones as the running offer, with nothing counted towards them yet.
    more: () => ({ isActive: false, EarnedVP: 0, Entitlements: milestones }),
  },
  {
    event: 'TIER3',
    type: 'TierBenefit2',
    category: 'FGCAT005',
    title: ['A treat for your tier', '会员级别专属礼遇'],
    info: ['Choose what suits you.', '请选择适合您的礼遇。'],
    picture: 'bath.jpg',
    days: 45,
    choice: 1,
    benefits: [
      benefit('TIER3A', 'Late check-out until 3 pm', '延迟退房至下午3时'),
      benefit('TIER3B', 'A bath with mountain herbs', '高山草本浴'),
      benefit('TIER3C', 'Breakfast in your room', '客房早餐'),
    ],
  },
  {
    event: 'TIER4',
    type: 'TierBenefitConditional',
    category: 'FGCAT005',
    title: ['A suite for the price of a room', '以客房价格入住套房'],
    info: ['For stays from Sunday to Thursday.', '适用于周日至周四的住宿。'],
    picture: 'suite.jpg',
    days: 120,
    benefits: [benefit('TIER4A', 'Upgrade to a suite', '升级至套房')],
    // Sends the milestones and today's points like 'TierBenefit', but no `isActive`, and it has a
    // benefit of its own besides.
    more: ({ pointsEarnedToday }) => ({
      EarnedVP: pointsEarnedToday,
      nextDescription: 'next',
      Entitlements: milestones,
    }),
  },
  {
    event: 'SHOW1',
    type: 'VPOffer',
    category: 'FGCAT004',
    title: ['Concert seat for 250 points', '250积分兑换音乐会座位'],
    info: ['The points leave your account when you redeem.', '兑换时将从您的帐户扣除积分。'],
    picture: 'concert.jpg',
    days: 21,
    price: 250,
    benefits: [benefit('SHOW1A', 'A seat for Piano and Violin', '钢琴与小提琴音乐会座位一个')],
  },
  {
    event: 'GONE1',
    type: 'FREEG-single',
    category: 'FGCAT003',
    title: ['Free cable car ride', '免费缆车'],
    info: ['For the first hundred members.', '仅限首一百名会员。'],
    picture: 'cablecar.jpg',
    days: 5,
    isGone: true,
    benefits: [benefit('GONE1A', 'A return trip', '往返一次')],
  },
  {
    event: 'LATE1',
    type: 'FREEG-single',
    category: 'FGCAT002',
    title: ['Last week’s dinner for two', '上周双人晚餐'],
    info: ['Three courses by candlelight.', '烛光三道式晚餐。'],
    picture: 'dinner.jpg',
    days: -2,
    benefits: [benefit('LATE1A', 'Dinner for two', '双人晚餐')],
  },
];
