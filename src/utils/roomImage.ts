import { AppConfig } from '../config/appConfig';

type Picture = string | readonly string[];

/** The picture of a booking-engine room, which names it by a full address or by its file. */
export function getRoomImageUrl(room: { 'a:RoomImage'?: Picture; 'b:RoomImage'?: Picture }) {
  const picture = room['a:RoomImage']?.length ? room['a:RoomImage'] : room['b:RoomImage'];
  const name = typeof picture === 'string' ? picture : picture?.[0];
  if (!name) return '';
  return name.includes('http') ? name : AppConfig.link.IMAGEURL + name;
}
