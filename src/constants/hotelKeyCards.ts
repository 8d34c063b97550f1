import type { TextKey } from '../i18n/textKeys';
import { Images, type Picture } from '../theme/images';
import { findHotel, HOTELS, type Hotel, type RoomKeyLook } from './hotels';

const keyedHotels = Object.values<Hotel>(HOTELS).flatMap(({ roomKey, ...hotel }) =>
  roomKey ? [{ ...hotel, roomKey }] : [],
);

/** Logo and key card by the hotel's name as the check-in data spells it. */
export const HOTEL_LOGO_KEYCARD: readonly { hotelName: string; logo: Picture; keyCard: Picture }[] =
  keyedHotels.map(({ names, roomKey }) => ({
    hotelName: names.en,
    logo: Images.hotelLogo[roomKey.logo],
    keyCard: Images.keyCard[roomKey.keyCard],
  }));

export interface HotelCheckInContent {
  /** As the checked-in room record spells it. */
  hotelName: string;
  hotelImage: Picture;
  isSquare?: boolean;
  /** Shown on the key card while Bluetooth is on. */
  bluetoothActive: Picture;
  bluetoothInactive: Picture;
  /** Where the main guest activates the key. */
  kioskImage: Picture;
  topDescription: TextKey;
  popoverText: TextKey;
  buttonText: TextKey;
  /** The hotel's logo. */
  bottomImage?: Picture;
  /** What an accompanying guest sees instead. */
  sharerImageBg: Picture;
  sharerContent: TextKey;
}

const AT_RECEPTION = {
  topDescription: 'digitalKey.activate_reception',
  popoverText: 'digitalKey.reception_info',
  buttonText: 'digitalKey.qr_scan',
} as const;

const AT_KIOSK = {
  topDescription: 'digitalKey.activate_self_check_in_kiosk',
  popoverText: 'digitalKey.scan_qr',
  buttonText: 'digitalKey.activate_digital_key',
} as const;

/** What stands for a hotel whose row says nothing of its key. */
const SHARED_LOOK: Omit<RoomKeyLook, 'id' | 'logo' | 'keyCard'> = {
  art: 'solvane',
  darkSign: 'bluetoothGray',
  place: 'kiosk',
  sharerText: 'digitalKey.sharer_desc_2',
};

function createContent(hotelName: string, look: typeof SHARED_LOOK, hasReceptionKeys?: boolean) {
  const { cardType, bluetoothActive, [look.darkSign]: bluetoothInactive } = Images.digitalKey;
  return {
    hotelName,
    hotelImage: cardType[look.art],
    isSquare: look.isSquareArt,
    bluetoothActive,
    bluetoothInactive,
    kioskImage: cardType[look.place],
    ...(hasReceptionKeys ? AT_RECEPTION : AT_KIOSK),
    sharerImageBg: cardType[`${look.art}Bg`],
    sharerContent: look.sharerText,
  };
}

export const CHECK_IN_HOTEL_CONTENT: Readonly<Record<string, HotelCheckInContent>> = Object.fromEntries(
  keyedHotels.map(({ names, roomKey, hasReceptionKeys }) => [
    roomKey.id,
    {
      ...createContent(names.en, roomKey, hasReceptionKeys),
      bottomImage: Images.hotelLogo[roomKey.logo],
    },
  ]),
);

/**
 * A guest of a hotel that the app doesn't know yet has a door to open too. Where its keys wait follows from the code,
 * which it may share with another hotel.
 */
export function findCheckInContent(hotelName: string, propertyCode: string): HotelCheckInContent {
  const known = Object.values(CHECK_IN_HOTEL_CONTENT).find((content) => content.hotelName === hotelName);
  if (known) return known;
  const hotel = findHotel(propertyCode);
  const { place, sharerText } = hotel?.roomKey ?? SHARED_LOOK;
  return createContent(hotelName, { ...SHARED_LOOK, place, sharerText }, hotel?.hasReceptionKeys);
}
