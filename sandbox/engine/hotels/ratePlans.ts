import type { Text } from '../wire';
import { type Hotel, hotels, type Room } from './hotels';

/** A ticket that a package holds; the guest picks its day, and a time for each part of a combined one. */
type PackageTicket = 'plain' | 'combined';

type Offer = {
  key: string;
  name: Text;
  includes: Text;
  /** Share of the room's price. */
  factor: number;
  /** Percent off, told to the guest. */
  discount?: number;
  /** The weekday whose night is free; 0 is Sunday. */
  freeOn?: number;
  /** Can't be paid with points. */
  isCashOnly?: boolean;
  ticket?: PackageTicket;
  /** Sold only to guests who name this code. */
  promotion?: string;
  isOfferedFor: (room: Room, hotel: Hotel) => boolean;
};

const inHotels =
  (...codes: string[]) =>
  (_room: Room, hotel: Hotel) =>
    codes.includes(hotel.code);

const offers: Offer[] = [
  {
    key: '01',
    name: { en: 'Room Only', zh: '仅住宿' },
    includes: { en: 'Room only', zh: '仅含住宿' },
    factor: 1,
    isOfferedFor: () => true,
  },
  {
    key: '02',
    name: { en: 'Bed & Breakfast', zh: '住宿连早餐' },
    includes: { en: 'Breakfast & parking for two', zh: '双人早餐 & 停车' },
    factor: 1.2,
    isCashOnly: true,
    isOfferedFor: (room) => ['DLX', 'STE'].includes(room.code),
  },
  {
    key: '03',
    name: { en: 'Early Bird', zh: '早鸟优惠' },
    includes: { en: 'Room only, no changes', zh: '仅含住宿，不可更改' },
    factor: 0.8,
    discount: 20,
    isOfferedFor: (room, hotel) => room.code === 'SUP' && ['2', '4'].includes(hotel.code),
  },
  {
    key: '04',
    name: { en: 'Wednesday on Us', zh: '周三免费住' },
    includes: { en: 'The night of Wednesday is free', zh: '周三当晚免费' },
    factor: 1.1,
    freeOn: 3,
    isCashOnly: true,
    isOfferedFor: (room, hotel) => room.code === 'DLX' && hotel.code === '3',
  },
  {
    key: '05',
    name: { en: 'Park & Stay', zh: '乐园住宿配套' },
    includes: { en: 'Theme park tickets for two', zh: '双人主题乐园门票' },
    factor: 1.5,
    ticket: 'plain',
    isOfferedFor: (room, hotel) => room.code === 'FAM' && ['2', '1'].includes(hotel.code),
  },
  {
    key: '06',
    name: { en: 'All-in Adventure', zh: '全包探险配套' },
    includes: { en: 'Theme park, cinema and cable car for two', zh: '双人乐园、影院与缆车' },
    factor: 1.9,
    ticket: 'combined',
    isOfferedFor: (room, hotel) => room.code === 'DLX' && ['2', '1'].includes(hotel.code),
  },
  {
    key: '07',
    name: { en: 'Sunny Days', zh: '晴天优惠' },
    includes: { en: 'Breakfast for two, 25% off', zh: '双人早餐，七五折' },
    factor: 0.75,
    discount: 25,
    promotion: 'SUNNY25',
    isOfferedFor: inHotels('E'),
  },
];

export type RatePlan = Omit<Offer, 'key' | 'isOfferedFor'> & {
  id: string;
  /** What the engine calls the plan: the same for all rooms of a hotel. */
  ppid: string;
  hotel: Hotel;
  room: Room;
};

export const ratePlans: RatePlan[] = hotels.flatMap((hotel) =>
  hotel.rooms.flatMap((room) =>
    offers
      .filter((offer) => offer.isOfferedFor(room, hotel))
      .map(({ key, isOfferedFor, ...offer }) => ({
        ...offer,
        id: room.id.slice(2) + key,
        ppid: hotel.id + key,
        hotel,
        room,
      })),
  ),
);

export const findPlans = (ppid: string | undefined) => ratePlans.filter((plan) => plan.ppid === ppid);

/** What the engine says to a promotion code that it knows but doesn't take. */
export const refusedPromotions = new Map<string | undefined, Text>([
  ['CLUB50', { en: 'This promotion is for Orlith Club members only.', zh: '此优惠仅限 Orlith Club 会员。' }],
  ['SPRING10', { en: 'This promotion has expired.', zh: '此优惠已过期。' }],
]);
