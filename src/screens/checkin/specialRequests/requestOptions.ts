import { findHotel } from '../../../constants/hotels';
import type { RoomFeatureOption } from '../../../store/checkinRecords';
import { priceText } from '../summary/charges';

const BEDDING = '1';
export const isBedding = ({ SelectGroup }: RoomFeatureOption) => SelectGroup === BEDDING;

export const isSoldOut = ({ Quantity }: RoomFeatureOption) => Quantity === '0';

const amounts = ({ Amount, VpAmount }: RoomFeatureOption) => priceText(Amount, VpAmount);

/** Such as "(RM35.50 / 35VP)". */
export const optionPrice = (option: RoomFeatureOption) => `(${amounts(option)})`;

export const totalPrice = (request?: RoomFeatureOption) => (request ? amounts(request) : 'RM0.00 / 0VP');

/** The beds and the requests that a hotel offers; not every hotel lets beds be chosen. */
export const sortOptions = (options: readonly RoomFeatureOption[], propertyCode: string) => ({
  beds: findHotel(propertyCode)?.hasBedChoice ? options.filter(isBedding) : [],
  requests: options.filter((option) => !isBedding(option)),
});

/** Those that were chosen before and are sold out now. */
export const goneOptions = (options: readonly RoomFeatureOption[], chosen: readonly RoomFeatureOption[]) =>
  options.filter(
    (option) =>
      isSoldOut(option) && chosen.some(({ RoomFeatureCode }) => RoomFeatureCode === option.RoomFeatureCode),
  );

export const findChosen = (offered: readonly RoomFeatureOption[], chosen: readonly RoomFeatureOption[]) =>
  offered.find(({ RoomFeatureCode }) => chosen.some((option) => option.RoomFeatureCode === RoomFeatureCode));
