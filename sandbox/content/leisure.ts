/*
 * Holds the English and Chinese articles on shows, parks, food, nightlife and travel, and groups
 * most of them into showcases. An article spreads the result of about(code) or names its own
 * picture; title and body stand after the spread, so they win over equal keys in it. body gets two
 * lists per language, running paragraphs and then short facts. Showcases refer to the article
 * objects and may contain further showcases, so one edit shows wherever an article is listed.
 * Articles have to stand above the showcases that use them, because a const can't be read before
 * its line has run.
 */
import { type Article, about, body, type Showcase } from './article';

/**
 * The inbox message 'lights-opening' names this same path as its page, so a new path has to be
 * entered there too.
 */
const lights: Article = {
  path: 'shows/lights-of-the-north',
  ...about('101'),
  title: { en: 'Lights of the North', zh: '北国之光' },
  body: {
    en: body(
      [
        'Ten thousand lamps, eleven drummers, and a woman who falls from the ceiling and lands on one finger. You will tell people about it, and they won’t believe you.',
        'The show runs for ninety minutes without a break. Nobody has asked for one yet.',
      ],
      [
        '<b>Arena of Stars</b>, Fridays to Sundays at 8:30 pm',
        '<b>Ages</b> 4 and up',
        '<b>Best seats</b> rows 6 to 12, in the middle',
      ],
    ),
    zh: body(
      [
        '万盏明灯，十一位鼓手，还有一位从穹顶坠落、以一指着地的女演员。您会讲给朋友听，他们一定不信。',
        '全场九十分钟，没有中场休息。至今也没有人想要休息。',
      ],
      [
        '<b>群星剧场</b>：周五至周日，晚上8时30分',
        '<b>适合</b>：4岁及以上观众',
        '<b>最佳座位</b>：中区第6至12排',
      ],
    ),
  },
};

/**
 * The flag takes nothing out of this object: the Chinese title and body are filled in beside it
 * like those of the other shows.
 */
const jazz: Article = {
  path: 'shows/one-night-of-jazz',
  isInEnglishOnly: true,
  ...about('102'),
  title: { en: 'One Night of Jazz', zh: '爵士一夜' },
  body: {
    en: body(
      [
        'Eighteen players, a grand piano and a singer with a voice like warm rum. They come once a year and stay for one evening.',
        'Dress up if you like. The trombones do.',
      ],
      ['<b>Pavilion Hall</b>, one night only, 8 pm', '<b>Bar</b> open from 7 pm'],
    ),
    zh: body(
      [
        '十八位乐手，一架三角钢琴，还有一把如陈年朗姆般醇厚的嗓音。他们每年只来一次，只演一晚。',
        '不妨盛装出席，长号手们也是如此。',
      ],
      ['<b>亭台音乐厅</b>：仅此一晚，晚上8时', '<b>酒吧</b>：晚上7时开放'],
    ),
  },
};

/**
 * The three daily times and the 45 minutes stand in the text alone. No field of this literal
 * carries them, so a new timetable means editing the facts in both languages.
 */
const magic: Article = {
  path: 'shows/the-magic-cabinet',
  ...about('103'),
  title: { en: 'The Magic Cabinet', zh: '魔幻奇箱' },
  body: {
    en: body(
      [
        'A red cabinet, an empty stage, and a volunteer from the third row. What happens next has kept our engineers awake.',
        'One ticket is good for every performance of its day, so come back and watch the hands.',
      ],
      ['<b>Little Theatre</b>, daily at 11 am, 2 pm and 5 pm', '<b>Length</b> 45 minutes'],
    ),
    zh: body(
      [
        '一只红箱子，一座空舞台，一位第三排的志愿观众。接下来发生的事，让我们的工程师夜不能寐。',
        '门票当日各场通用。再看一遍，这次盯紧他的手。',
      ],
      ['<b>小剧场</b>：每日上午11时、下午2时及5时', '<b>时长</b>：45分钟'],
    ),
  },
};

/**
 * The three articles aren't exported, so other modules reach them through this list. The picture
 * is the showcase's own and isn't taken from its first item.
 */
export const shows: Showcase = {
  path: 'shows',
  picture: 'show-6.webp',
  title: { en: 'On stage this season', zh: '本季演出' },
  items: [lights, jazz, magic],
};

/**
 * Exported by itself, since no showcase in this module lists it.
 */
export const skyhall: Article = {
  path: 'parks/skyhall',
  ...about('201'),
  title: { en: 'Skyhall Indoor Park', zh: '天幕室内乐园' },
  body: {
    en: body(
      [
        'It may rain on the hill. It never rains in Skyhall. Twenty rides stand under one roof, with a ferris wheel that almost touches it.',
        'Come at three, when the morning crowd goes for its nap.',
      ],
      ['<b>Open</b> daily from 10 am', '<b>Snow World</b> inside; gloves are provided'],
    ),
    zh: body(
      [
        '山上也许下雨，天幕乐园从不。二十项游乐设施同在一片屋顶之下，摩天轮几乎碰到穹顶。',
        '下午三点来最好，上午的小客人都回去午睡了。',
      ],
      ['<b>开放时间</b>：每日上午10时起', '<b>冰雪世界</b>：就在园内，手套免费提供'],
    ),
  },
};

/**
 * The two discounts agree although the figures differ: 八折 names what is paid, eight tenths, so 100
 * becomes 80, which is 20% less. A cut of 30% would be 七折.
 */
export const cloudridge: Article = {
  path: 'parks/cloudridge',
  ...about('202'),
  title: { en: 'Cloudridge Outdoor Park', zh: '云岭户外乐园' },
  body: {
    en: body(
      [
        'The coaster leaves the station, climbs into a cloud, and is not seen again for eleven seconds. You are on it.',
        'Softer souls take the carousel, the balloons, or a bench with an ice cream.',
      ],
      [
        '<b>Open</b> daily from 10 am, weather permitting',
        '<b>Coaster</b> from 132 cm',
        '<b>MyKad holders</b> pay 20% less',
      ],
    ),
    zh: body(
      [
        '过山车驶出车站，冲入云端，整整十一秒不见踪影。而您，就坐在上面。',
        '喜欢温和一些？还有旋转木马、热气球，或者一张长椅配一支冰淇淋。',
      ],
      [
        '<b>开放时间</b>：每日上午10时起，视天气而定',
        '<b>过山车</b>：身高须达132厘米',
        '<b>MyKad持有人</b>：享八折优惠',
      ],
    ),
  },
};

/**
 * Listed twice in tastes, at the top and again under workshops, as one object with one path. It
 * also shares the code 401 with membersTable, so whatever changes behind that code reaches both
 * articles.
 */
const tea: Article = {
  path: 'dining/afternoon-tea',
  ...about('401'),
  title: { en: 'Hilltop Afternoon Tea', zh: '山顶下午茶' },
  body: {
    en: body(
      [
        'Warm scones, strawberry cake and highland tea picked that morning on the slope you are looking at.',
        'There are only twelve tables, and they all have the view.',
      ],
      ['<b>Tea House</b>, daily at 2 pm and 4 pm', '<b>Vegetarian</b> stand on request'],
    ),
    zh: body(
      ['温热的司康、草莓蛋糕，还有清晨采自眼前这片山坡的高原茶。', '茶馆只有十二张桌子，张张可赏美景。'],
      ['<b>茶馆</b>：每日下午2时及4时', '<b>素食</b>：可预先告知'],
    ),
  },
};

/**
 * Reached only through the nested workshops group. Without that group the article would still be
 * defined but listed nowhere.
 */
const noodles: Article = {
  path: 'dining/noodle-workshop',
  ...about('402'),
  title: { en: 'Noodle Workshop', zh: '拉面工坊' },
  body: {
    en: body(
      [
        'Flour, water, and forty years of Master Chen. He makes it look easy; you will make it look funny. Then everyone eats.',
        'Aprons and broth are on the house.',
      ],
      ['<b>Kitchen Studio</b>, Fridays to Sundays at 11 am', '<b>Length</b> two hours, lunch included'],
    ),
    zh: body(
      [
        '面粉、清水，加上陈师傅四十年的功夫。他拉得行云流水，您拉得笑声不断，最后大家一起开吃。',
        '围裙和高汤，我们准备。',
      ],
      ['<b>厨艺教室</b>：周五至周日上午11时', '<b>时长</b>：两小时，含午餐'],
    ),
  },
};

/**
 * There is no about call here, so the picture has to be written out.
 */
const dimSum: Article = {
  path: 'dining/dim-sum',
  picture: 'dining-2.webp',
  title: { en: 'Dim Sum at Daybreak', zh: '晨光点心' },
  body: {
    en: body(
      [
        'The steamers are stacked by six and the first basket leaves at half past. Prawn dumplings go quickly. So do the window seats.',
        'No booking needed. Follow the steam.',
      ],
      ['<b>Jade Court</b>, level 2, Meridel Hotel', '<b>Open</b> 6:30 am to 11 am'],
    ),
    zh: body(
      ['六点蒸笼叠起，六点半第一笼出炉。虾饺最抢手，靠窗的座位也是。', '无需订位，跟着蒸气走就对了。'],
      ['<b>翠玉轩</b>：美瑞酒店2楼', '<b>营业时间</b>：早上6时30分至11时'],
    ),
  },
};

/**
 * Chinese facts put the part of the day before the hour, so 5 pm becomes 下午5时 and, in other
 * articles, 11 am becomes 上午11时. Keep to that when a time changes.
 */
const satay: Article = {
  path: 'dining/satay-street',
  picture: 'dining-4.webp',
  title: { en: 'Satay Street', zh: '沙爹街' },
  body: {
    en: body(
      [
        'Charcoal, lemongrass and a fan made of palm leaf. Order ten sticks. You will order ten more.',
        'Pay with ZinCash and skip the queue at the till.',
      ],
      ['<b>Food Lane</b>, beside the cable car', '<b>Open</b> 5 pm until the last stick'],
    ),
    zh: body(
      ['炭火、香茅，还有一把棕榈叶扇。先点十串，您一定会再点十串。', '使用ZinCash付款，免排队结账。'],
      ['<b>美食巷</b>：缆车站旁', '<b>营业时间</b>：下午5时起，售完即止'],
    ),
  },
};

/**
 * Listed only in the nested nightlife group. The age limit is part of the text and has no field of
 * its own in this literal.
 */
const sessions: Article = {
  path: 'nightlife/friday-sessions',
  ...about('301'),
  title: { en: 'Nocta Friday Sessions', zh: 'Nocta周五之夜' },
  body: {
    en: body(
      [
        'The highest dance floor in the country. The bass carries down to the Tarrow; we have apologised.',
        'A guest DJ every weekend, and your first drink is included.',
      ],
      ['<b>Nocta</b>, Fridays to Sundays from 10 pm', '<b>Ages</b> 21 and up, bring an ID'],
    ),
    zh: body(
      [
        '全国海拔最高的舞池。低音一路传到半山的塔若酒店，我们已经致歉。',
        '每个周末都有客座DJ坐镇，门票含首杯饮品。',
      ],
      ['<b>Nocta</b>：周五至周日，晚上10时起', '<b>入场</b>：须年满21岁，请携带身份证件'],
    ),
  },
};

/**
 * A single paragraph still goes in as a list of one, because the first argument of body is a list
 * in every article here.
 */
const rooftop: Article = {
  path: 'nightlife/rooftop-lounge',
  ...about('302'),
  title: { en: 'Rooftop Lounge', zh: '屋顶酒廊' },
  body: {
    en: body(
      [
        'Red sofas, a small band, and the lights of the valley far below. Bring a jacket; the stars are close and so is the wind.',
      ],
      ['<b>Valmora Grand</b>, daily at 7 pm and 9:30 pm', '<b>Live music</b> every evening'],
    ),
    zh: body(
      ['红色沙发，小型乐队，山谷灯火尽在脚下。记得带件外套：星星很近，风也很近。'],
      ['<b>澜宏酒店</b>：每日晚上7时及9时30分', '<b>现场音乐</b>：每晚呈献'],
    ),
  },
};

/**
 * Items mix articles with further showcases, so code that walks them has to tell the two apart.
 * Walking the whole tree gives eight entries for six articles, since tea and rooftop each come up
 * twice; anything keyed by path has to allow for that. Paths don't follow the nesting either:
 * 'nightlife' lies inside 'dining' without having it as a prefix.
 */
export const tastes: Showcase = {
  path: 'dining',
  picture: 'dining-3.webp',
  title: { en: 'Eat, drink, stay up late', zh: '美食与夜色' },
  items: [
    tea,
    satay,
    rooftop,
    dimSum,
    {
      path: 'dining/workshops',
      picture: 'dining-1.webp',
      title: { en: 'Roll up your sleeves', zh: '亲手体验' },
      items: [noodles, tea],
    },
    {
      path: 'nightlife',
      picture: 'night-4.webp',
      title: { en: 'After dark', zh: '入夜之后' },
      items: [sessions, rooftop],
    },
  ],
};

/**
 * The path begins like that of the gettingHere showcase, but both are written out and neither is
 * derived from the other. Renaming the section means changing each of its items.
 */
const cableCar: Article = {
  path: 'getting-here/cable-car',
  ...about('501'),
  title: { en: 'Vantrel Cable Car', zh: 'Vantrel缆车' },
  body: {
    en: body(
      [
        'Ten minutes over the oldest treetops in the region, through the cloud and out on the other side. Arriving has rarely been the best part of a holiday. Here it is a contender.',
        'The glass-floor gondola is for those who like to look down.',
      ],
      ['<b>Valley Station</b>, 9 am to 6 pm', '<b>Suitcases</b> travel free'],
    ),
    zh: body(
      [
        '十分钟，掠过古老的森林，穿过云层，眼前豁然开朗。假期最美的时刻很少是抵达，这里却是个例外。',
        '敢于俯瞰的您，请选玻璃底车厢。',
      ],
      ['<b>山谷站</b>：上午9时至下午6时', '<b>行李</b>：免费运送'],
    ),
  },
};

/**
 * The second Chinese fact is bold from end to end, where the English one has a bold label and a
 * plain value. So a fact can't be relied on to have text after its label.
 */
const coach: Article = {
  path: 'getting-here/coach',
  ...about('502'),
  title: { en: 'Express Coach', zh: '快线巴士' },
  body: {
    en: body(
      [
        'Non-stop between the city and the hill in 75 minutes, with a seat that is yours and a window that opens onto forest.',
      ],
      ['<b>Departures</b> 8:30 am and 7 pm', '<b>Wi-Fi</b> on board'],
    ),
    zh: body(
      ['往返市区与山顶，直达不停，全程75分钟。座位为您保留，窗外尽是森林。'],
      ['<b>发车时间</b>：上午8时30分及晚上7时', '<b>车上设有无线网络</b>'],
    ),
  },
};

/**
 * Names its own picture, having no about call. readMore stands outside the two languages, so one
 * value serves both.
 */
const driving: Article = {
  path: 'getting-here/driving',
  picture: 'hotel-8.webp',
  title: { en: 'Driving up', zh: '自驾上山' },
  body: {
    en: body(
      [
        'The road climbs for 21 kilometres and deserves to be driven slowly. There are three places to stop for the view; the second has coffee.',
      ],
      ['<b>Parking</b> 8,000 spaces, free for hotel guests', '<b>Charging</b> 120 points on level B2'],
    ),
    zh: body(
      ['山路蜿蜒21公里，值得慢慢开。沿途有三处观景台，第二处还有咖啡。'],
      ['<b>停车场</b>：8,000个车位，住客免费', '<b>充电站</b>：B2层设有120个充电桩'],
    ),
  },
  readMore: 'index',
};

/**
 * Lists ways to arrive in the order cable car, coach, car. None of the three articles is exported,
 * so this list is how other modules reach them.
 */
export const gettingHere: Showcase = {
  path: 'getting-here',
  picture: 'transport-2.webp',
  title: { en: 'The way up', zh: '上山之路' },
  items: [cableCar, coach, driving],
};

/**
 * The picture stands after the spread, so 'dining-3.webp' wins over one that about('401') may
 * bring; placed above it, the order of precedence would turn round. The code is the same as for
 * tea, but path, title and text are separate, and no showcase here lists this article.
 */
export const membersTable: Article = {
  path: 'members/table-in-the-clouds',
  ...about('401'),
  picture: 'dining-3.webp',
  title: { en: 'A table in the clouds', zh: '云端餐桌' },
  body: {
    en: body(
      [
        'Once a week the Tea House keeps its best table for Rewards members. The kitchen sends out whatever it is proudest of that day.',
        'Double points on the bill, naturally.',
      ],
      ['<b>For</b> Valmora Rewards members', '<b>Earn</b> double points'],
    ),
    zh: body(
      ['茶馆每周为澜享奖赏会员留出最好的一张桌子，厨房端上当天最得意的作品。', '消费享双倍积分，理所当然。'],
      ['<b>对象</b>：澜享奖赏会员', '<b>积分</b>：双倍累积'],
    ),
  },
};
