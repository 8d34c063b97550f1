/*
 * Arranges the home screen: which lists appear as sections, which tiles stand above them, and
 * which advisories are shown. The lists gather articles from `hotels` and `leisure`, and one
 * article may stand in several of them. `allPages` walks the same sections, so a page gets an
 * address only if some section leads to it.
 */
import type { Text } from '../engine/wire';
import type { Article, Showcase } from './article';
import { hotels, longWeekend, sunnyDays, wednesday } from './hotels';
import { cloudridge, gettingHere, membersTable, shows, skyhall, tastes } from './leisure';

const offers: Showcase = {
  path: 'offers',
  picture: 'room-5.webp',
  title: { en: 'Reasons to come up', zh: '上山的理由' },
  items: [sunnyDays, cloudridge, wednesday, skyhall, longWeekend],
};

const forMembers: Showcase = {
  path: 'members',
  picture: 'dining-3.webp',
  title: { en: 'For Rewards members', zh: '澜享会员专享' },
  items: [membersTable, sunnyDays, wednesday],
};

/**
 * In the order of the home screen. Leaving out `isForMembers` counts as false.
 */
export const sections: { showcase: Showcase; isForMembers?: boolean }[] = [
  { showcase: offers },
  { showcase: hotels },
  { showcase: shows },
  { showcase: tastes },
  { showcase: forMembers, isForMembers: true },
  { showcase: gettingHere },
];

/** The tiles: type, packaged icon and title. */
export const tiles: { type: string; icon: string; title: Text }[] = [
  { type: '1', icon: 'new_hotel_icon', title: { en: 'Hotels', zh: '酒店' } },
  { type: '2', icon: 'shows_and_events_icon', title: { en: 'Shows', zh: '演出' } },
  { type: '3', icon: 'new_theme_park_icon', title: { en: 'Theme Parks', zh: '主题乐园' } },
  { type: '5', icon: 'new_serin_vantrel_icon', title: { en: 'Vantrel', zh: 'Vantrel缆车' } },
  { type: '9', icon: 'dining_lifestyle_icon', title: { en: 'Dining & Lifestyle', zh: '餐饮与时尚' } },
  { type: '4', icon: 'nocta_icon', title: { en: 'Nocta Nightlife', zh: 'Nocta夜生活' } },
  { type: '0', icon: 'my_reward_icon', title: { en: 'My Rewards', zh: '我的奖赏' } },
  { type: '7', icon: 'my_trips_icon', title: { en: 'My Trips', zh: '我的行程' } },
  { type: '8', icon: 'digital_key_icon', title: { en: 'Digital Key', zh: '电子房卡' } },
  { type: '6', icon: 'notification_icon', title: { en: 'Inbox', zh: '收件箱' } },
];

/**
 * `page` is the part of a web site address between the language folder and `.html`.
 */
export const advisories: { text: Text; page: string }[] = [
  {
    text: {
      en: 'Beware of online survey scams in our name.',
      zh: '谨防冒用本度假村名义的网络问卷诈骗。',
    },
    page: 'notice',
  },
  {
    text: { en: 'Your phone is your room key: see how it works.', zh: '手机就是房卡：了解如何使用。' },
    page: 'hotels/digital-key-faq',
  },
];

/** Every page that the front page leads to. */
export function allPages() {
  // Keyed by path, so `sunnyDays`, which stands under both offers and members, is returned once.
  // Two different pages with one path would leave only the later one.
  const found = new Map<string, Article | Showcase>();
  const visit = (page: Article | Showcase) => {
    found.set(page.path, page);
    // Goes down into lists within lists. A list that contained itself would never end.
    if ('items' in page) page.items.forEach(visit);
  };
  for (const { showcase } of sections) visit(showcase);
  return [...found.values()];
}
