/*
 * Builds the recorded answers for a list of hotels, for the rooms of a hotel and for a promotion
 * code. Hotels and rooms are rows in which every value stands in a one-element list, and both
 * answers lack the `statusReason` of the usual envelope. The promotion answer is written out by
 * hand, with only `success` beside its result, and marks the lists that it doesn't fill as nil.
 */
import { ENTITLEMENTS, nilList, sampleAnswer, sampleList, sampleRow, XML_INSTANCE } from './engineAnswer';

/**
 * Both hotels get the same codes, rates and picture; only `PPID` and the name tell them apart, so
 * `HotelID` is no key here.
 */
const hotel = (PPID: string, HotelName: string) =>
  sampleRow(
    'a:',
    {
      PPID,
      HotelName,
      HotelDesc: 'Rooms for every budget, a step from the parks.',
      HotelCode: '8',
      HotelRoomAvailabilityQty: '1200',
      HotelOriRate: '170',
      HotelImage: 'https://images.resort.example/hotel/brennock.jpg',
      RateCode: 'DPN1',
      ProductId: 'HO100011',
      IsRatePlan: 'True',
    },
    {
      '': 'HotelTagLine',
      STA: 'RoomCode RoomCategory',
      '89': 'HotelMinRate HotelMinVP',
      '5': 'HotelID ID',
      '0': 'HAvailableNight',
    },
  );

/**
 * Fills the usual envelope with a time of 651, then collects all fields but `statusReason` into a
 * new object.
 */
function answerWithoutReason<Result>(result: Result) {
  const { statusReason: _, ...answer } = sampleAnswer(result, 651);
  return answer;
}

/** Of "GetValidHotelList". */
export const HOTEL_LIST = answerWithoutReason([
  hotel('17790', 'Brennock Hotel'),
  hotel('17791', 'Valmora Grand'),
]);

/**
 * `PPID` fills two fields and `code` three, so 'DLX' appears as `RoomCode`, `RoomTypeCode` and
 * `RoomCategory`. Since `values` comes last, it can replace a default, such as `package`, or add a
 * field that has none, such as `offer`.
 */
const room = (PPID: string, code: string, RoomName: string, values: Record<string, unknown>) =>
  sampleRow(
    'a:',
    {
      RoomName,
      RoomImageURL: 'https://www.resort.example/images/room.jpg',
      RoomImage: 'images/hotel/room.jpg',
      RoomRateEntitlement: ENTITLEMENTS,
      RoomAmentities: 'Colour TV / Kettle / Hair dryer',
      HMaxRoomNo: '5',
      CpIsGST: 'false',
      PPrdRateCode: 'DPN1',
      IsRatePlan: 'True',
      PID: '5504',
      PPdValidRoomQty: '49',
      PPdValidQtyType: '1',
      HotelCode: '8',
      HotelID: '5',
      RoomOriMinVP: '246',
      // The one field that holds no text.
      package: false,
      ...values,
    },
    {
      '': 'CalendarLink TotalAmount',
      '0': 'RequestNoOfNight HrciSeq HAvailableNight Allotment CappingAllowQty PPdValidNightQty',
      [PPID]: 'PPID ID',
      [code]: 'RoomCode RoomTypeCode RoomCategory',
    },
    'NoOfRoom RoomImageDesc',
  );

/**
 * The caller's `values` win over the room's own. The package in `ROOM_LIST` replaces the name this
 * way but keeps the code 'STA', the product and the rate of 134.
 */
export const standardRoom = (values = {}) =>
  room('17790', 'STA', 'Standard Room (2)', {
    RoomMinRate: '134',
    RoomOriMinRate: '170',
    RoomProductID: 'HO100011',
    ...values,
  });
/**
 * Carries a `RoomMinVP`, which a standard room lacks unless the caller passes one.
 */
export const deluxeRoom = (values = {}) =>
  room('17791', 'DLX', 'Deluxe Room', {
    RoomMinRate: '145',
    RoomMinVP: '145',
    RoomOriMinRate: '246',
    RoomProductID: 'HO100013',
    ...values,
  });

/** Of "GetRoomListByHid". The second row is a package. */
export const ROOM_LIST = answerWithoutReason([
  standardRoom({ offer: 'Grab this now ! 30% off' }),
  standardRoom({
    offer: '',
    RoomName: 'Deluxe Room and a show',
    RoomAmentities: 'A room for two and two seats at the show',
    package: true,
  }),
  deluxeRoom({ offer: '' }),
]);

/** Of "GetPromotionDetailByCode": a code that opens a voucher. */
export const PROMO_DETAILS = {
  success: true,
  result: {
    $: { 'xmlns:a': 'eComm.B2C.DataContract.PromotionCodeDetails', 'xmlns:i': XML_INSTANCE },
    'a:PromotionCodeDetails': [
      {
        'a:detailID': ['VO'],
        'a:lstHotelPromotion': nilList(),
        'a:lstPromotionCodeDetail': nilList('DC_PromotionCodeDetail'),
        'a:lstShowPromotion': nilList('DC_SearchShowRateParam'),
        'a:lstTPPromotion': nilList('DC_SearchRateParam'),
        'a:lstVoucherPromotion': sampleList('DC_VoucherDetails', [
          sampleRow(
            'b:',
            {
              Entitlements: 'One night in a Standard Room',
              ErrorCode: '0',
              ImageUrl: 'images/package/',
              MinRate: '1.00 ',
              ProductID: 'HO100011',
              PromotionDesc: 'A night for one ringgit',
              voucherNo: 'SAMPLE42',
            },
            { '10167': 'ID PID' },
          ),
        ]),
      },
    ],
  },
};

/** The available days of a hotel's content page. */
export const CMS_DATE_ARRAY_RANGE = ['20190101-20190415'];
