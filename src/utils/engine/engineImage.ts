import { AppConfig } from '../../config/appConfig';
import { toText } from '../requests/plainValues';

/**
 * The booking engine names its pictures by a full address or by their file. Some addresses stand behind a folder that
 * doesn't belong to them, and a folder alone is no picture.
 */
export function engineImageUrl(name: string) {
  const address = name.indexOf('http');
  if (address >= 0) return name.slice(address);
  return name === '' || name.endsWith('/') ? '' : AppConfig.link.IMAGEURL + name;
}

/** The picture of a booking-engine room. */
export const getRoomImageUrl = (room: { 'a:RoomImage'?: unknown; 'b:RoomImage'?: unknown }) =>
  engineImageUrl(toText(room['a:RoomImage']) || toText(room['b:RoomImage']));
