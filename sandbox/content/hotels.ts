/*
 * Holds the texts about the hotels and the offers that go with them, in English and Chinese. Hotel
 * articles take picture and product from the booking engine through `about`, so they show what the
 * booking lists show. Offers name their picture and product by hand, because they carry more than
 * a booking id: a promo code, a rate plan, a range of days, or no hotel at all. Everything is
 * built once, when the module loads.
 */
import { ratePlans } from '../engine/hotels/ratePlans';
import { type Article, about, body, productTypes, type Showcase } from './article';

/**
 * Renamed so that the offers below can write `type` in short form in their products.
 */
const { hotel: type } = productTypes;

/**
 * `about` runs while the module loads and throws if neither a hotel nor a ticket product has the
 * id, so a wrong one stops the start and not just this page. The picture in the text must begin
 * with a slash right after `src="`, as `articlePage` looks for exactly that to put the origin in
 * front.
 */
const grand: Article = {
  path: 'hotels/valmora-grand',
  ...about('12'),
  title: { en: 'Valmora Grand', zh: '澜宏酒店' },
  body: {
    en: body(
      [
        'Some hotels have a view. This one has weather: mornings when the valley fills with cloud, and you have breakfast above it.',
        'The rooms are large and quiet, the beds are made for sleeping in, and the lounge on the top floor pours tea until midnight.',
        '<img src="/pictures/room-1.webp" alt="A room with a view">',
      ],
      [
        '<b>Rooms</b> from 38 m², all with a view of the hills',
        '<b>Lounge</b> on the 28th floor, open until midnight',
        '<b>Check-in</b> from 3 pm, on your phone if you like',
      ],
    ),
    zh: body(
      [
        '别的酒店看风景，这里看云海。清晨，云雾漫过山谷，您在云上享用早餐。',
        '客房宽敞宁静，床铺令人好眠；顶楼酒廊的茶香，一直飘到午夜。',
        '<img src="/pictures/room-1.webp" alt="可赏景的客房">',
      ],
      [
        '<b>客房</b>：38平方米起，间间可赏山景',
        '<b>酒廊</b>：28楼，营业至午夜',
        '<b>入住</b>：下午3时起，可用手机办理',
      ],
    ),
  },
};

/**
 * The first list given to `body` becomes paragraphs, the second a bulleted list below them. Both
 * are inserted as HTML, which is why the facts can hold bold words, and why a bare `<` or `&` in a
 * text would have to be escaped. English and Chinese are put together separately, and nothing
 * checks that they say the same.
 */
const cirrane: Article = {
  path: 'hotels/valmora-cirrane',
  ...about('11'),
  title: { en: 'Valmora Cirrane Hotel', zh: 'Valmora Cirrane酒店' },
  body: {
    en: body(
      [
        'Take the lift down and you are in the theme park. Take it up again at nap time. Families have been grateful for this lift for years.',
        'Family rooms sleep four without a squabble, and the ferris wheel turns right outside the window.',
      ],
      [
        '<b>Theme park</b> entrance on level 1',
        '<b>Family rooms</b> with two queen beds',
        '<b>Breakfast</b> from 6:30 am, with pancakes',
      ],
    ),
    zh: body(
      [
        '乘电梯下楼就是主题乐园，孩子困了再乘电梯上楼。多年来，无数家长感谢这部电梯。',
        '家庭客房宽敞舒适，一家四口各得其所；窗外，摩天轮缓缓转动。',
      ],
      [
        '<b>主题乐园</b>：入口就在一楼',
        '<b>家庭客房</b>：两张大号双人床',
        '<b>早餐</b>：早上6时30分起，还有松饼',
      ],
    ),
  },
};

/**
 * The product from `about` has only a type and a booking id. Promo code, rate plan and days
 * therefore reach the app as empty strings, and the link to the web site is empty too, as there is
 * no `readMore`.
 */
const meridel: Article = {
  path: 'hotels/meridel',
  ...about('13'),
  title: { en: 'Meridel Hotel', zh: '美瑞酒店' },
  body: {
    en: body(
      [
        'The two towers next to the theatre have put up singers, acrobats and one very famous magician. Ask at the bar.',
        'After the last curtain you are in your room in four minutes, shoes off.',
      ],
      [
        '<b>Arena of Stars</b> four minutes on foot, under cover',
        '<b>Late supper</b> until 1 am on show nights',
        '<b>Rooms</b> with king or twin beds',
      ],
    ),
    zh: body(
      [
        '剧场旁的这对双子楼，接待过歌手、杂技演员，还有一位大名鼎鼎的魔术师。想听故事，请到吧台。',
        '散场后步行四分钟，您已在房中脱下鞋子，舒服地躺下。',
      ],
      [
        '<b>群星剧场</b>：步行四分钟，全程有盖走道',
        '<b>宵夜</b>：演出日供应至凌晨1时',
        '<b>客房</b>：大床或双床任选',
      ],
    ),
  },
};

/**
 * The path serves twice: as the address below each language folder and as the item's id in the
 * list of hotels. It has to be unique among all pages, and changing it changes both.
 */
const ambrel: Article = {
  path: 'hotels/ambrel',
  ...about('16'),
  title: { en: 'Ambrel', zh: '安博酒店' },
  body: {
    en: body(
      [
        'Step out of the cable car, roll your suitcase for thirty seconds, and you have arrived.',
        'Bright rooms, deep bathtubs, and a front desk that is happy to be skipped: your phone opens the door.',
      ],
      [
        '<b>Cable car</b> station next door',
        '<b>Digital key</b> for every room',
        '<b>Bathtubs</b> in all deluxe rooms',
      ],
    ),
    zh: body(
      ['走出缆车，拉着行李走三十秒，就到了。', '明亮的客房，深深的浴缸。前台不必停留，用手机即可开门。'],
      ['<b>缆车站</b>：就在隔壁', '<b>电子房卡</b>：全部客房适用', '<b>浴缸</b>：所有豪华客房均有配备'],
    ),
  },
};

/**
 * Books the same hotel as `wednesday`, id 15, but without a rate plan. A change of this id has to
 * be made in both places.
 */
const tarrow: Article = {
  path: 'hotels/tarrow',
  ...about('15'),
  title: { en: 'Tarrow Hotel', zh: '塔若酒店' },
  body: {
    en: body(
      [
        'Halfway up the hill the air is already cool and the garden still has butterflies. The Tarrow is for people who like to arrive slowly.',
        'The shuttle takes you to the top in twelve minutes. Most guests take the second one.',
      ],
      [
        '<b>Garden</b> with a walk through the bamboo',
        '<b>Shuttle</b> to the resort every 20 minutes, free',
        '<b>Parking</b> at the door',
      ],
    ),
    zh: body(
      [
        '半山之上，空气已有凉意，花园里仍有蝴蝶。塔若酒店，献给喜欢慢慢抵达的人。',
        '接驳车十二分钟便到山顶。不过，大多数客人都会选择搭下一班。',
      ],
      ['<b>花园</b>：穿过竹林的散步小径', '<b>接驳车</b>：每20分钟一班，免费', '<b>停车场</b>：就在门口'],
    ),
  },
};

/**
 * Sixth in the list of hotels, and so beyond the five cards of the front page; the section's own
 * list page still shows it.
 */
const brennock: Article = {
  path: 'hotels/brennock',
  ...about('14'),
  title: { en: 'Brennock Hotel', zh: '布雷诺酒店' },
  body: {
    en: body(
      [
        'More nights for your money. The Brennock is simple, friendly and never far from anything.',
        'Choose a make-your-own-bed room and you save a little more. Fresh linen is waiting; the hospital corners are up to you.',
      ],
      [
        '<b>From RM 120</b> a night',
        '<b>Connecting rooms</b> for groups',
        '<b>Food court</b> on the ground floor',
      ],
    ),
    zh: body(
      [
        '同样的预算，多住几晚。布雷诺酒店简单、亲切，去哪里都方便。',
        '选择自助铺床客房，还能再省一点。干净的床单已经备好，铺得漂不漂亮，就看您的了。',
      ],
      ['<b>每晚RM 120起</b>', '<b>相连客房</b>：适合团体入住', '<b>美食广场</b>：就在楼下'],
    ),
  },
};

/**
 * The type allows `isInEnglishOnly`, but no article here sets it, so each one gets a document in
 * both languages.
 */
const serin: Article = {
  path: 'hotels/solvane-serin',
  ...about('17'),
  title: { en: 'Solvane Serin', zh: '索凡澜岫瑟林' },
  body: {
    en: body(
      [
        'Apartments in the woods, with a kitchen, a balcony and more birds than neighbours.',
        'Come for a weekend of doing nothing in particular. The resort is fifteen minutes away, should you change your mind.',
      ],
      [
        '<b>Apartments</b> for two to six',
        '<b>Kitchen</b> and washing machine in each',
        '<b>Trails</b> from the doorstep',
      ],
    ),
    zh: body(
      [
        '林间公寓，有厨房，有阳台，鸟儿比邻居还多。',
        '来这里度过一个无所事事的周末吧。若是改变主意，十五分钟便可到达度假村。',
      ],
      ['<b>公寓</b>：可住二至六人', '<b>设施</b>：均设厨房与洗衣机', '<b>林间步道</b>：出门即达'],
    ),
  },
};

/**
 * The order counts: the front page shows the first five of these seven, the list page all of them.
 * `longWeekend` speaks of seven hotels in its text, so adding or removing one means changing that
 * too.
 */
export const hotels: Showcase = {
  path: 'hotels',
  picture: 'hotel-3.webp',
  title: { en: 'Sleep above the clouds', zh: '枕云而眠' },
  items: [grand, cirrane, meridel, ambrel, tarrow, brennock, serin],
};

/**
 * Text and product have to agree by hand: the code named in the body is the `promocode` that is
 * sent along, and `days` runs from tomorrow to 60 days ahead, as the facts say. The range moves
 * along with the calendar, as the days are counted anew for each request. The article stands in
 * two lists but is one page with one address.
 */
export const sunnyDays: Article = {
  path: 'offers/sunny-days',
  picture: 'room-5.webp',
  title: { en: '25% off, breakfast included', zh: '七五折，含双人早餐' },
  body: {
    en: body(
      [
        'The Valmora Grand has a soft spot for people who plan ahead. Stay in the next two months and a quarter of the price is gone. Breakfast for two stays.',
        'Your code, <b>SUNNY25</b>, is filled in when you book from here.',
      ],
      [
        '<b>Where</b> Valmora Grand',
        '<b>When</b> any night of the next 60 days',
        '<b>Includes</b> breakfast for two',
      ],
    ),
    zh: body(
      [
        '澜宏酒店特别偏爱早有打算的人。未来两个月内入住，房价立减四分之一，双人早餐照旧奉上。',
        '从本页预订，优惠码<b>SUNNY25</b>将自动填入。',
      ],
      ['<b>地点</b>：澜宏酒店', '<b>日期</b>：未来60天内任何一晚', '<b>包含</b>：双人早餐'],
    ),
  },
  readMore: 'terms-and-conditions-for-app',
  product: { type, bookingID: '12', promocode: 'SUNNY25', days: [1, 60] },
};

/**
 * The rate plan is found by its free night, `freeOn` 3, and not by a fixed id, so the offer
 * follows the engine's list. If several plans matched, the first would be taken; if none did,
 * `ppid` would be undefined and go out as an empty string, leaving an ordinary booking at this
 * hotel. No days are given, as the offer isn't limited to a period.
 */
export const wednesday: Article = {
  path: 'offers/wednesday-on-us',
  picture: 'room-7.webp',
  title: { en: 'Wednesday night is on us', zh: '周三这晚，我们请客' },
  body: {
    en: body(
      [
        'Nobody dreams of Wednesdays. So at the Tarrow we are giving them away: book a stay over the middle of the week, and that night costs nothing.',
        'Bring a book. The garden has benches.',
      ],
      ['<b>Where</b> Tarrow Hotel, deluxe rooms', '<b>When</b> every stay that includes a Wednesday night'],
    ),
    zh: body(
      [
        '没有人会期待星期三，所以塔若酒店决定把它送给您：预订跨越周三的住宿，当晚免费。',
        '带本书来吧，花园里有长椅。',
      ],
      ['<b>地点</b>：塔若酒店豪华客房', '<b>日期</b>：凡包含周三当晚的住宿'],
    ),
  },
  product: { type, bookingID: '15', ppid: ratePlans.find(({ freeOn }) => freeOn === 3)?.ppid },
};

/**
 * A product with a type alone still gets a Book button, since `articlePage` only asks whether
 * there is a product. The booking id goes out empty, so no hotel is chosen beforehand, in line
 * with the text. Without facts, `body` leaves the bulleted list out altogether.
 */
export const longWeekend: Article = {
  path: 'offers/long-weekend',
  picture: 'hotel-8.webp',
  title: { en: 'A long weekend, any hotel', zh: '悠长周末，酒店任选' },
  body: {
    en: body([
      'Seven hotels, one hill, 22 degrees. Pick your days first and the hotel afterwards: we show you what is free, with the price of your whole stay.',
      'Members pay with points wherever they see the switch.',
    ]),
    zh: body([
      '七家酒店，一座山，22度的清凉。先选日子，再挑酒店：空房与全程房价，一目了然。',
      '看到积分开关，会员即可用积分付款。',
    ]),
  },
  product: { type },
};
