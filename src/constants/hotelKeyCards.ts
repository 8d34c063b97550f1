import type { TextKey } from '../i18n/textKeys';
import { Images, type Picture } from '../theme/images';

/** Logo and key card by the hotel's name as the check-in data spells it. */
export const HOTEL_LOGO_KEYCARD: readonly { hotelName: string; logo: Picture; keyCard: Picture }[] = [
  { hotelName: 'Brennock Hotel', logo: Images.hotelLogo.logoBNH, keyCard: Images.keyCard.BNH },
  { hotelName: 'Ambrel', logo: Images.hotelLogo.logoAB, keyCard: Images.keyCard.AB },
  { hotelName: 'Valmora Grand', logo: Images.hotelLogo.logoVG, keyCard: Images.keyCard.VG },
  { hotelName: 'Tarrow Hotel', logo: Images.hotelLogo.logoTR, keyCard: Images.keyCard.TR },
  // Meridel has no card of its own.
  { hotelName: 'Meridel Hotel', logo: Images.hotelLogo.logoMD, keyCard: Images.keyCard.BNH },
  { hotelName: 'Valmora Cirrane Hotel', logo: Images.hotelLogo.logoVCH, keyCard: Images.keyCard.VCH },
];

export interface HotelCheckInContent {
  /** As the checked-in room record spells it. */
  hotelName: string;
  hotelImage: Picture;
  /** Shown on the key card while Bluetooth is on. */
  bluetoothActive: Picture;
  bluetoothInactive: Picture;
  /** Where the main guest activates the key. */
  kioskImage: Picture;
  topDescription: TextKey;
  popoverText: TextKey;
  buttonText: TextKey;
  bottomImage: Picture;
  /** What an accompanying guest sees instead. */
  sharerImageBg: Picture;
  sharerContent: TextKey;
}

const { bluetoothActive, bluetoothInactive, bluetoothGray, cardType } = Images.digitalKey;

const atReception = {
  topDescription: 'digitalKey.activate_reception',
  popoverText: 'digitalKey.reception_info',
  buttonText: 'digitalKey.qr_scan',
} as const;

const atKiosk = {
  topDescription: 'digitalKey.activate_self_check_in_kiosk',
  popoverText: 'digitalKey.scan_qr',
  buttonText: 'digitalKey.activate_digital_key',
} as const;

export const CHECK_IN_HOTEL_CONTENT = {
  ambrel: {
    hotelName: 'Ambrel',
    hotelImage: cardType.ambrel,
    bluetoothActive,
    bluetoothInactive: bluetoothGray,
    kioskImage: cardType.abReception,
    ...atReception,
    bottomImage: Images.hotelLogo.logoAB,
    sharerImageBg: cardType.ambrelBg,
    sharerContent: 'digitalKey.sharer_desc',
  },
  cirrane: {
    hotelName: 'Valmora Cirrane Hotel',
    hotelImage: cardType.cirrane,
    bluetoothActive,
    bluetoothInactive: bluetoothGray,
    kioskImage: cardType.kioskVch,
    ...atKiosk,
    bottomImage: Images.hotelLogo.logoVCH,
    sharerImageBg: cardType.cirraneBg,
    sharerContent: 'digitalKey.sharer_desc_2',
  },
  valmoraGrand: {
    hotelName: 'Valmora Grand',
    hotelImage: cardType.valmoraGrand,
    bluetoothActive,
    bluetoothInactive,
    kioskImage: cardType.vgReception,
    ...atReception,
    bottomImage: Images.hotelLogo.logoVG,
    sharerImageBg: cardType.valmoraGrandBg,
    sharerContent: 'digitalKey.sharer_desc',
  },
  brennock: {
    hotelName: 'Brennock Hotel',
    hotelImage: cardType.solvane,
    bluetoothActive,
    bluetoothInactive: bluetoothGray,
    kioskImage: cardType.kiosk,
    ...atKiosk,
    bottomImage: Images.hotelLogo.logoBNH,
    sharerImageBg: cardType.solvaneBg,
    sharerContent: 'digitalKey.sharer_desc_2',
  },
  tarrow: {
    hotelName: 'Tarrow Hotel',
    hotelImage: cardType.tarrow,
    bluetoothActive,
    bluetoothInactive: bluetoothGray,
    kioskImage: cardType.kioskMd,
    ...atKiosk,
    bottomImage: Images.hotelLogo.logoTR,
    sharerImageBg: cardType.tarrowBg,
    sharerContent: 'digitalKey.sharer_desc',
  },
  meridelHotel: {
    hotelName: 'Meridel Hotel',
    hotelImage: cardType.solvane,
    bluetoothActive,
    bluetoothInactive,
    kioskImage: cardType.kioskMd,
    ...atKiosk,
    bottomImage: Images.hotelLogo.logoMD,
    sharerImageBg: cardType.solvaneBg,
    sharerContent: 'digitalKey.sharer_desc',
  },
} as const satisfies Record<string, HotelCheckInContent>;

export const findCheckInContent = (hotelName: string): HotelCheckInContent | undefined =>
  Object.values(CHECK_IN_HOTEL_CONTENT).find((content) => content.hotelName === hotelName);
