import type { LanguageCode } from '../i18n/i18n';
import type { TextKey } from '../i18n/textKeys';
import type { Images } from '../theme/images';

type NameIn<Group> = keyof Group & string;
type CardPicture = NameIn<typeof Images.digitalKey.cardType>;
type WithBackground<Name> = Name extends `${infer Art}Bg` ? Art : never;

/** The pictures and texts around a hotel's room key, by their names in `Images`. */
export type RoomKeyLook = {
  /** Of its row in `CHECK_IN_HOTEL_CONTENT`. */
  id: string;
  logo: NameIn<typeof Images.hotelLogo>;
  /** The card that the hotel hands out. */
  keyCard: NameIn<typeof Images.keyCard>;
  /** The card that the app shows, on which the Bluetooth sign stands. Accompanying guests see its "Bg" picture. */
  art: WithBackground<CardPicture>;
  isSquareArt?: true;
  darkSign: 'bluetoothGray' | 'bluetoothInactive';
  /** Where the main guest activates the key. */
  place: CardPicture;
  /** Tells an accompanying guest where the main guest has to go. */
  sharerText: TextKey;
};

export type Hotel = {
  /** The hotels' own system and the booking engine know the hotel by it, and may know others by the same. */
  code: string;
  /** The hotels' own system writes the English one. */
  names: Record<LanguageCode, string>;
  /** 12 where it isn't given. */
  checkOutHour?: number;
  /** Guests may choose their beds when they check in. */
  hasBedChoice?: true;
  /** Keys are handed out at the reception; elsewhere at the kiosks. */
  hasReceptionKeys?: true;
  /** Without it the room key has the look that all hotels share. */
  roomKey?: RoomKeyLook;
};

/** All that the app knows of each hotel by itself. A new hotel takes a row here. */
export const HOTELS = {
  BRENNOCK_HOTEL: {
    code: '8',
    names: { en: 'Brennock Hotel', mandarin: '布雷诺酒店' },
    checkOutHour: 11,
    hasBedChoice: true,
    roomKey: {
      id: 'brennock',
      logo: 'logoBNH',
      keyCard: 'BNH',
      art: 'solvane',
      darkSign: 'bluetoothGray',
      place: 'kiosk',
      sharerText: 'digitalKey.sharer_desc_2',
    },
  },
  AMBREL_HOTEL: {
    code: '1',
    names: { en: 'Ambrel', mandarin: '安博酒店' },
    hasReceptionKeys: true,
    roomKey: {
      id: 'ambrel',
      logo: 'logoAB',
      keyCard: 'AB',
      art: 'ambrel',
      isSquareArt: true,
      darkSign: 'bluetoothGray',
      place: 'abReception',
      sharerText: 'digitalKey.sharer_desc',
    },
  },
  VALMORA_GRAND_HOTEL: {
    code: 'E',
    names: { en: 'Valmora Grand', mandarin: '澜宏酒店' },
    hasReceptionKeys: true,
    roomKey: {
      id: 'valmoraGrand',
      logo: 'logoVG',
      keyCard: 'VG',
      art: 'valmoraGrand',
      darkSign: 'bluetoothInactive',
      place: 'vgReception',
      sharerText: 'digitalKey.sharer_desc',
    },
  },
  TARROW_HOTEL: {
    code: '3',
    names: { en: 'Tarrow Hotel', mandarin: '塔若酒店' },
    roomKey: {
      id: 'tarrow',
      logo: 'logoTR',
      keyCard: 'TR',
      art: 'tarrow',
      darkSign: 'bluetoothGray',
      place: 'kioskMd',
      sharerText: 'digitalKey.sharer_desc',
    },
  },
  MERIDEL_HOTEL: {
    code: '4',
    names: { en: 'Meridel Hotel', mandarin: '美瑞酒店' },
    roomKey: {
      id: 'meridelHotel',
      logo: 'logoMD',
      // Meridel has no card of its own.
      keyCard: 'BNH',
      art: 'solvane',
      darkSign: 'bluetoothInactive',
      place: 'kioskMd',
      sharerText: 'digitalKey.sharer_desc',
    },
  },
  LAKEWARD_HOTEL: {
    code: '2',
    names: { en: 'Valmora Cirrane Hotel', mandarin: 'Valmora Cirrane酒店' },
    roomKey: {
      id: 'cirrane',
      logo: 'logoVCH',
      keyCard: 'VCH',
      art: 'cirrane',
      darkSign: 'bluetoothGray',
      place: 'kioskVch',
      sharerText: 'digitalKey.sharer_desc_2',
    },
  },
  SL_SERIN_HOTEL: {
    code: '5',
    names: { en: 'Solvane Serin', mandarin: '索凡澜岫瑟林' },
  },
} as const satisfies Record<string, Hotel>;

const ALL: readonly Hotel[] = Object.values(HOTELS);

export const findHotel = (code: string) => ALL.find((hotel) => hotel.code === code);

/** By its name in any language. */
export const findHotelByName = (name = '') => ALL.find(({ names }) => Object.values(names).includes(name));
