import { HOUSE_KEEPING_STATUS, PRE_ASSIGN_ROOM_STATUS } from '../../../constants/checkinCodes';
import type { HotelTaxItem } from '../../../store/checkinRecords';
import type { CheckinState } from '../../../store/checkinSlice';
import { toCents } from '../../../utils/money/amounts';

/*
 * What has to be paid before a guest gets the room: early check-in, a room that was assigned before, special
 * requests and taxes. Each has a price in ringgit and one in points.
 */

export type Charges = Pick<
  CheckinState,
  | 'checkinRoomData'
  | 'assignedRoomData'
  | 'tourismTaxInfo'
  | 'sustainabilityChargeInfo'
  | 'specialRequestData'
  | 'isRoomAvailable'
>;

export type CheckInChargeLine = {
  /** A request of the guest has a name of its own, the others one from the texts. */
  title: string | { key: 'early_check_in' | 'pre_assigned_room' };
  price: string;
  points?: string;
};

/** Any other group is free. */
const PRICED_REQUEST = '2';

const amountOf = (tax: HotelTaxItem | null) => Number(tax?.TotalAmount) || 0;

/** Whether the stay's room was chosen before, but isn't clean. */
export const isRoomUnready = ({ checkinRoomData }: Pick<Charges, 'checkinRoomData'>) =>
  checkinRoomData?.PreassignRoom === PRE_ASSIGN_ROOM_STATUS.IS_PRE_ASSIGN &&
  checkinRoomData.HKStatus !== HOUSE_KEEPING_STATUS.VACANT_CLEAN;

/** The guest has to wait for such a room anyway, so nothing is asked for being early. */
const isVDRoomWithNoExtraCharge = (charges: Charges) =>
  isRoomUnready(charges) &&
  charges.assignedRoomData?.PreassignCharge?.Amount === 0 &&
  charges.tourismTaxInfo !== null &&
  amountOf(charges.tourismTaxInfo) === 0;

/** The guest waits for the free check-in after 3 pm, unless there is a choice. */
export const isAutoCheckInAtFirst = (charges: Charges) =>
  !charges.isRoomAvailable || isVDRoomWithNoExtraCharge(charges);

/** There is a choice only when a room is free now and being early is all that costs something. */
export const disableAutoCheckIn = (charges: Charges) => {
  const { assignedRoomData, tourismTaxInfo, sustainabilityChargeInfo, specialRequestData } = charges;
  return (
    !charges.isRoomAvailable ||
    amountOf(tourismTaxInfo) > 0 ||
    amountOf(sustainabilityChargeInfo) > 0 ||
    specialRequestData.length > 0 ||
    !assignedRoomData?.EarlyCheckInCharge?.Amount ||
    (assignedRoomData.PreassignCharge?.Amount ?? 0) > 0 ||
    isRoomUnready(charges)
  );
};

/** Those who wait for the check-in after 3 pm don't pay for being early. */
export function chargeLines(charges: Charges, isAutoCheckIn: boolean): CheckInChargeLine[] {
  const lines: CheckInChargeLine[] = [];
  const { EarlyCheckInCharge, EarlyCheckInVpCharge, PreassignCharge } = charges.assignedRoomData ?? {};
  const early = EarlyCheckInCharge?.Amount ?? 0;
  if (early > 0 && !isAutoCheckIn && !isVDRoomWithNoExtraCharge(charges))
    lines.push({
      title: { key: 'early_check_in' },
      price: early.toFixed(2),
      points: EarlyCheckInVpCharge ? String(EarlyCheckInVpCharge) : undefined,
    });
  if (PreassignCharge)
    lines.push({
      title: { key: 'pre_assigned_room' },
      price: PreassignCharge.Amount.toFixed(2),
      points: String(PreassignCharge.Amount),
    });
  for (const { SelectGroup, FeatureDesc, Amount, VpAmount } of charges.specialRequestData)
    lines.push(
      SelectGroup === PRICED_REQUEST
        ? { title: FeatureDesc, price: Amount, points: VpAmount }
        : { title: FeatureDesc, price: '0' },
    );
  return lines;
}

const sum = (amounts: (string | undefined)[]) =>
  amounts.reduce((total, amount) => total + (toCents(amount ?? 0) || 0), 0) / 100;

/** Rounded to two decimals, as they are shown and sent. */
export function totalsOf(lines: CheckInChargeLine[], charges: Charges) {
  const taxes = [charges.sustainabilityChargeInfo, charges.tourismTaxInfo];
  return {
    totalPayment: sum([...lines.map(({ price }) => price), ...taxes.map((tax) => tax?.TotalAmount)]),
    totalVp: sum([...lines.map(({ points }) => points), ...taxes.map((tax) => tax?.TotalVpAmount)]),
  };
}

type RoomRequest = { requestCode: string; quantity: string; unitPrice: string; paidAmt: string };

const once = (requestCode: string, amount: string): RoomRequest => ({
  requestCode,
  quantity: '1',
  unitPrice: amount,
  paidAmt: amount,
});

/** The charges as the hotels' system takes them with a payment. */
export function roomRequests(charges: Charges): RoomRequest[] {
  const { EarlyCheckInCharge, PreassignCharge } = charges.assignedRoomData ?? {};
  const taxes = [charges.tourismTaxInfo, charges.sustainabilityChargeInfo]
    .filter((tax) => tax !== null)
    .filter((tax) => amountOf(tax) > 0)
    .map(({ RequestCode, NoOfNights, UnitPrice, TotalAmount }) => ({
      requestCode: RequestCode,
      quantity: NoOfNights,
      unitPrice: UnitPrice,
      paidAmt: TotalAmount,
    }));
  return [
    ...taxes,
    ...(PreassignCharge ? [once(PreassignCharge.RequestCode, String(PreassignCharge.Amount))] : []),
    ...(EarlyCheckInCharge && EarlyCheckInCharge.Amount > 0
      ? [once(EarlyCheckInCharge.RequestCode, String(EarlyCheckInCharge.Amount))]
      : []),
    ...charges.specialRequestData
      .filter(({ SelectGroup }) => SelectGroup === PRICED_REQUEST)
      .map(({ SpecialRequestCode, Amount }) => once(SpecialRequestCode, Amount)),
  ];
}

/** "33 VP" stays whole; a broken amount has two decimals. */
export const pointsText = (points: number) => points.toFixed(2).replace(/\.00$/, '');

export const priceText = (price: string, points: string | undefined) =>
  points === undefined ? `RM${price}` : `RM${price} / ${points}VP`;

export const totalText = ({ totalPayment, totalVp }: ReturnType<typeof totalsOf>) =>
  `RM${totalPayment.toFixed(2)}/${pointsText(totalVp)}VP`;
