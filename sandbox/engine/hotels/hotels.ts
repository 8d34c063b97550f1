import type { Text } from '../wire';

export type Room = {
  /** The room type's product id: "HO" stands for hotels. */
  id: string;
  code: string;
  name: Text;
  category: Text;
  amenities: Text;
  /** MYR of a quiet weekday night. */
  price: number;
  /** Rooms of this type. */
  count: number;
  /** Nights without a free room, as days from today; they come again every two weeks. */
  fullOn: number[];
  /** Guests make up the bed themselves. */
  isMyob: boolean;
};

export type Hotel = {
  id: string;
  /** The hotels' own system knows the hotel by this code, and may know another by the same. */
  code: string;
  name: Text;
  description: Text;
  picture: string;
  /** Its rooms show these in turn. */
  roomPictures: string[];
  rooms: Room[];
  /** Fails the first request for its rooms, as a busy system does. */
  failsFirst?: boolean;
};

const kinds = {
  superior: { code: 'SUP', name: { en: 'Superior Room', zh: '高级客房' }, factor: 1 },
  deluxe: { code: 'DLX', name: { en: 'Deluxe Room', zh: '豪华客房' }, factor: 1.3 },
  family: { code: 'FAM', name: { en: 'Family Room', zh: '家庭客房' }, factor: 1.6 },
  suite: { code: 'STE', name: { en: 'Executive Suite', zh: '行政套房' }, factor: 2.6 },
};

const amenities: Text = {
  en: 'Free Wi-Fi, kettle, safe, hair dryer',
  zh: '免费无线网络、电热水壶、保险箱、吹风机',
};

const everyNight = Array.from({ length: 14 }, (_, index) => index);

let roomNumber = 0;
const room = (kind: keyof typeof kinds, price: number, more: Partial<Room> = {}): Room => {
  const { factor, ...rest } = kinds[kind];
  roomNumber += 1;
  return {
    ...rest,
    id: `HO${100_010 + roomNumber}`,
    category: rest.name,
    amenities,
    price: price * factor,
    count: 20,
    fullOn: [(roomNumber * 5) % 14],
    isMyob: false,
    ...more,
  };
};

/** The hotels in the order in which the engine lists them. */
export const hotels: Hotel[] = [
  {
    id: '11',
    code: '2',
    name: { en: 'Valmora Cirrane Hotel', zh: 'Valmora Cirrane酒店' },
    description: { en: 'In the middle of it all, above the theme park.', zh: '地处中心，俯瞰主题乐园。' },
    picture: 'hotel-6.webp',
    roomPictures: ['room-11.webp', 'room-12.webp'],
    rooms: [
      room('superior', 280),
      room('deluxe', 280, { count: 2 }),
      room('family', 280),
      room('suite', 280, { fullOn: everyNight }),
    ],
  },
  {
    id: '12',
    code: 'E',
    name: { en: 'Valmora Grand', zh: '澜宏酒店' },
    description: { en: 'Quiet rooms with a view of the hills.', zh: '静谧客房，坐拥群山美景。' },
    picture: 'hotel-3.webp',
    roomPictures: ['room-5.webp', 'room-6.webp'],
    rooms: [room('superior', 390), room('deluxe', 390), room('suite', 390, { count: 1 })],
  },
  {
    id: '13',
    code: '4',
    name: { en: 'Meridel Hotel', zh: '美瑞酒店' },
    description: { en: 'A classic next to the theatre.', zh: '毗邻剧院的经典酒店。' },
    picture: 'hotel-5.webp',
    roomPictures: ['room-9.webp', 'room-10.webp'],
    rooms: [room('superior', 320), room('deluxe', 320), room('family', 320)],
  },
  {
    id: '14',
    code: '8',
    name: { en: 'Brennock Hotel', zh: '布雷诺酒店' },
    description: { en: 'Simple and friendly, for families and groups.', zh: '简约亲切，适合家庭与团体。' },
    picture: 'hotel-1.webp',
    roomPictures: ['room-1.webp', 'room-2.webp'],
    rooms: [
      room('superior', 120),
      room('deluxe', 120, { isMyob: true, name: { en: 'Make-Your-Own-Bed Room', zh: '自助铺床客房' } }),
      room('family', 120),
    ],
  },
  {
    id: '15',
    code: '3',
    name: { en: 'Tarrow Hotel', zh: '塔若酒店' },
    description: { en: 'Halfway up the hill, with a garden.', zh: '坐落半山，带有花园。' },
    picture: 'hotel-4.webp',
    roomPictures: ['room-7.webp', 'room-8.webp'],
    rooms: [room('superior', 180), room('deluxe', 180)],
  },
  {
    id: '16',
    code: '1',
    name: { en: 'Ambrel', zh: '安博酒店' },
    description: { en: 'Bright rooms beside the cable car.', zh: '缆车站旁的明亮客房。' },
    picture: 'hotel-2.webp',
    roomPictures: ['room-3.webp', 'room-4.webp'],
    rooms: [room('superior', 210), room('deluxe', 210), room('family', 210)],
  },
  {
    id: '17',
    code: '5',
    name: { en: 'Solvane Serin', zh: '索凡澜岫瑟林' },
    description: { en: 'Apartments in the woods.', zh: '林间公寓。' },
    picture: 'hotel-7.webp',
    roomPictures: ['room-3.webp', 'room-8.webp'],
    rooms: [room('deluxe', 260), room('family', 260)],
    failsFirst: true,
  },
  {
    id: '18',
    // Ambrel's too.
    code: '1',
    name: { en: 'Serin Ostrel', zh: '瑟林奥斯特' },
    description: { en: 'Studios with a view of the lake.', zh: '湖景单间公寓。' },
    picture: 'hotel-7.webp',
    roomPictures: ['room-4.webp', 'room-7.webp'],
    rooms: [room('superior', 230)],
  },
];
