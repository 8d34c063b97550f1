import type { Text } from '../engine/wire';

export type Message = {
  /** The same for everyone who gets the message. */
  id: string;
  title: Text;
  body: Text;
  /** A file of `sandbox/pictures`. */
  picture?: string;
  /** A page of the operator's web site. */
  page?: string;
  /** An outside form, which asks who answers. */
  form?: string;
  daysAgo: number;
};

/** What the resort has sent to its members, newest first. */
export const inboxMessages: Message[] = [
  {
    id: 'lights-opening',
    title: { en: 'Lights of the North has opened', zh: '《北国之光》隆重开演' },
    body: {
      en: 'Ten thousand lamps, eleven drummers. Weekend seats go first, so have a look at the dates.',
      zh: '万盏明灯，十一位鼓手。周末场次最为抢手，快来看看演出日期。',
    },
    picture: 'show-5.webp',
    page: 'shows/lights-of-the-north',
    daysAgo: 0,
  },
  {
    id: 'digital-key',
    title: { en: 'Your phone is your room key', zh: '手机就是您的房卡' },
    body: {
      en: 'Check in online, walk past the front desk and unlock your door. Here is how it works.',
      zh: '网上办理入住，无需停留前台，直接开启房门。点此了解使用方法。',
    },
    page: 'hotels/digital-key-faq',
    daysAgo: 2,
  },
  {
    id: 'stay-survey',
    title: { en: 'How was your stay?', zh: '您的住宿还满意吗？' },
    body: {
      en: 'Three questions, one minute. We read every answer, and the kitchen reads them twice.',
      zh: '三个问题，只需一分钟。每份回复我们都会细读，厨房还会读两遍。',
    },
    form: 'stay-survey',
    daysAgo: 5,
  },
  {
    id: 'coaster-care',
    title: { en: 'The coaster takes a day off', zh: '过山车休息一天' },
    body: {
      en: 'Cloudridge’s big coaster is being serviced on Monday. All other rides run as usual.',
      zh: '云岭乐园的大型过山车将于周一进行保养，其他设施照常开放。',
    },
    picture: 'park-2.webp',
    daysAgo: 9,
  },
];
