import { type ContentPage, firstComponent } from '../../services/content/contentPage';
import { convertCMSDateToAppData } from '../../utils/dates/bookingDates';
import { plain, toHtml, toText } from '../../utils/requests/plainValues';

export const ProductType = {
  hotel: '1',
  show: '2',
  themePark: '3',
  nightLife: '4',
  transport: '5',
  lifestyle: '6',
} as const;
type ProductType = (typeof ProductType)[keyof typeof ProductType];

/** What a page sells. */
type ProductModel = {
  type?: string;
  /** The engine's id of the hotel, show or product. */
  bookingID?: string;
  promocode?: string;
  /** A rate plan. */
  ppid?: string;
  /** "20260101-20260103,20260110" */
  availableDates?: string;
};

export type ContentDetail = {
  title: string;
  heroImage: string;
  html: string;
  /** Of a web page that tells more. */
  link: string;
  callToAction?: number | string;
  callToProductModel?: ProductModel;
};

export function readDetail(page: ContentPage): ContentDetail | undefined {
  const detail = firstComponent<ContentDetail>(page, 'sl-app-details');
  return (
    detail && {
      title: toText(detail.title),
      heroImage: toText(detail.heroImage),
      html: toHtml(detail.html),
      link: toText(detail.link),
      callToAction: detail.callToAction,
      callToProductModel: plain(detail.callToProductModel),
    }
  );
}

/** The flag that opens or closes the booking of each kind of product. */
export const BOOKING_FLAGS: Record<ProductType, string> = {
  [ProductType.hotel]: 'hotel',
  [ProductType.show]: 'shows',
  [ProductType.themePark]: 'themepark',
  [ProductType.nightLife]: 'nightlife',
  [ProductType.transport]: 'vantrel',
  [ProductType.lifestyle]: 'themepark',
};

export const isProductType = (type: string | undefined): type is ProductType =>
  type !== undefined && Object.hasOwn(BOOKING_FLAGS, type);

/** A page sells something unless it says that it doesn't, or sells what the app can't book. */
export const canBook = ({
  callToAction,
  callToProductModel,
}: Pick<ContentDetail, 'callToAction' | 'callToProductModel'>) =>
  !['0', ''].includes(String(callToAction ?? '1')) && isProductType(callToProductModel?.type);

/** A page with a code, or with a hotel and a plan, leads straight to the rooms. */
export function hotelSearchParams(
  { bookingID = '', promocode = '', ppid = '', availableDates }: ProductModel,
  hotelName: string,
) {
  const search = {
    hotel: hotelName,
    hotelID: bookingID,
    availableDates: convertCMSDateToAppData(availableDates),
  };
  const origin = 'from_hotel_content_detail_page';
  if (promocode || (bookingID && ppid))
    return { ...search, type: origin, skipHotelList: true, promoCode: promocode, ppid };
  if (bookingID) return { ...search, type: origin, skipHotelList: true, promoCode: '', ppid: '' };
  return { ...search, skipHotelList: false, promoCode: '', ppid: '' };
}
