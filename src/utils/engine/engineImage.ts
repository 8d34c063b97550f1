import { AppConfig } from '../../config/appConfig';

type Picture = string | readonly string[];

/** The booking engine names its pictures by a full address or by their file. */
export const engineImageUrl = (name: string) =>
  name === '' || name.includes('http') ? name : AppConfig.link.IMAGEURL + name;

/** The picture of a booking-engine room. */
export function getRoomImageUrl(room: { 'a:RoomImage'?: Picture; 'b:RoomImage'?: Picture }) {
  const picture = room['a:RoomImage']?.length ? room['a:RoomImage'] : room['b:RoomImage'];
  const name = typeof picture === 'string' ? picture : picture?.[0];
  return engineImageUrl(name ?? '');
}
