/*
 * Sample answers for theme park tickets, from two systems. The first two exports are the engine's
 * product list and its rates by age group. The rest is from the ticket counters' system, built in
 * layers: `priceList` goes into `dayRate`, `yearRate` is a `dayRate` with other values, and
 * `eventWith` puts the rates beside the time slots. Flags are the texts 'true' and 'false', and
 * both are truthy, so they must be compared and not just tested.
 */
import {
  CARD,
  NO_DATE,
  NO_MODE,
  sampleAnswer,
  sampleDays,
  sampleList,
  sampleRow,
  XML_INSTANCE,
} from './engineAnswer';

/** Of "GetAllThemeParkProduct". */
export const THEME_PARK_PRODUCT_RESPONSE = sampleAnswer(
  [
    sampleRow(
      'a:',
      {
        tplDisplayDesc: 'Skyhall Indoor Park',
        plDisplayDesc: 'Rides under one roof, whatever the weather.',
        PID: '10146',
        tpId: '638',
        tpValidFrom: '2018-06-07T00:00:00',
        tpValidTo: '2018-12-31T23:59:00',
        sschBkCutOfDay: '60',
        prhmRate1: '25.0',
        DCCode1: 'MYR',
        Paymode1: CARD,
        tpImageURL: 'images/themepark/',
        tplOtherInfo: '-',
      },
      {
        '': 'tplMarketingDesc DCCode2 DCCode3 tpInfoURL tpImageDetailURL',
        '0': 'prhmDCID2 prhmDCID3 prhmDPMID2 prhmDPMID3 TPSCHID tpschDuration',
        '1': 'prhmDPMID1 prhmDCID1 sDBTID',
        '0.00': 'prhmRate2 prhmRate3',
        ETS: 'tpCode sschCode',
        false: 'tpIsAllDay sAdult',
        [NO_MODE]: 'Paymode2 Paymode3',
        [NO_DATE]: 'sschDate MaxDate tpschTime',
        '2018-06-07T00:00:00': 'sMemberRelease sNonMemberRelease',
      },
    ),
  ],
  47,
);

/**
 * `prhmRate1` is empty here, and the price of '89.00' is in `pprdOriRate1`. The age groups share
 * price, product and schedule and differ only in rate id, type and label. `PID` and `ppdTPID`
 * match the first product of the special-event sample.
 */
const ageGroupRate = (PPRDID: string, PPRDType: string, pplDisplayDesc: string) =>
  sampleRow(
    'b:',
    {
      PPRDID,
      PPRDType,
      pplDisplayDesc,
      TPSCHID: '133767',
      sschCode: '113378',
      PID: '9362',
      ppdTPID: '588',
      DCCode1: 'MYR',
      Paymode1: CARD,
      pprdOriRate1: '89.00',
      pprdOriVP1: '3400',
      pplOtherInfo: '<p>Not for children under 12.</p>',
      SeatBalance: '9987',
      PPID: '50111',
      ProductID: 'TP100146',
      TPADID: '136915',
      PTYID: '7',
      PTQMID: '1820434',
      dtShowDate: '2018-03-22T00:00:00',
      ppImgURL: 'Ticket.jpg',
      tpInfoURL: '-',
    },
    {
      '': 'prhmRate1 DCCode2 DCCode3 dslReportDesc',
      '0': 'prhmDCID2 prhmDCID3 prhmPPDID dslSID prhmDPMID2 prhmDPMID3 OriginalOTCSID',
      '1': 'ppdValidNightQty prhmDCID1 prhmPMID1 prhmTierSeq',
      '0.00': 'prhmRate2 prhmRate3 pprdOriRate2 pprdOriRate3',
      Normal: 'tpttCode tpttlDisplayDesc',
      false: 'IsSoldOut IsFreeSeat',
      [NO_MODE]: 'Paymode2 Paymode3',
    },
  );

/** Of "GetTPRate". Live answers hold the rows without the lists around them. */
export const TP_RATES = sampleAnswer(
  {
    'a:lstTPRates': sampleList('DC_TPRate', [
      ageGroupRate('1207310', 'adultTickets', 'Adult (13+)'),
      ageGroupRate('1207311', 'childTickets', 'Child (3 -11)'),
      ageGroupRate('1207312', 'seniorTickets', 'Senior (60+)'),
    ]),
    'a:lstPackageRates': sampleList('DC_PackageComm'),
  },
  4894,
  4848,
);

/** In the order in which the ticket counters' own system lists them. */
const PAYMENT_TYPES = [
  ['11', 'Alipay'],
  ['1', 'Cash'],
  ['15', 'Cash Voucher'],
  ['3', 'Cost Center'],
  ['2', 'Credit Card'],
  ['4', 'E-Wallet'],
  ['6', 'KRX VP'],
];

/**
 * Repeats one price for each payment type. The ids aren't in order, with 11 first and 1 second, so
 * look a price up by `PaymentTypeId` and not by its position.
 */
const priceList = (Price: string) => ({
  'a:DetailPrice': PAYMENT_TYPES.map(([PaymentTypeId, PaymentMode]) =>
    sampleRow('a:', { Price, PaymentTypeId, PaymentMode }),
  ),
});

/**
 * `more` is spread last and can replace any value before it. The customer type follows from the
 * scale: 'KRX' gives 'KRX - 1 Day', and every other scale, such as 'Local', gives 'FIT - 1 Day'.
 * The discount's text serves as a computed key, so it mustn't be 'false' or '0': it would take the
 * place of the entry with that key, and the fields named there would be lost.
 */
const dayRate = (discountId: string, PriceScale: string, discount: string, more = {}) =>
  sampleRow(
    'a:',
    {
      PackageRateDiscountId: discountId,
      PriceScale,
      PkgDesc: 'Skyhall Indoor Park',
      Rate_Code: '804',
      Season: 'Normal',
      Customer_Type: `${PriceScale === 'KRX' ? 'KRX' : 'FIT'} - 1 Day`,
      Valid_From: '2017-11-01T00:00:00+08:00',
      Valid_To: '2020-11-03T00:00:00+08:00',
      IsAnnualPass: 'false',
      Prices: priceList('300.00'),
      ...more,
    },
    { false: 'Exclusive', '0': 'Max_Ticket Min_Ticket', [discount]: 'DiscountDesc DiscountName' },
  );

/**
 * Hands its own values to `dayRate` as `more`, with the caller's after them, so an extra field
 * such as `DiscountSubName` gets through.
 */
const yearRate = (discount: string, more = {}) =>
  dayRate('3037', 'Adult', discount, {
    Rate_Code: '852',
    Valid_From: '2018-02-02T00:00:00+08:00',
    Valid_To: '2019-06-30T00:00:00+08:00',
    IsAnnualPass: 'true',
    Prices: priceList('1200.00'),
    ...more,
  });

/**
 * One slot a day from 16 May to 1 June, 17 in all. The two months are joined before the numbering,
 * so the codes run on without a gap from 115730 to 115746. Midnight is rewritten to 8 o'clock with
 * an offset: the first slot is at '2018-05-16T08:00:00+08:00'. That text is the key for both date
 * fields, which makes the cut-off the same moment as the start.
 */
const slots = [...sampleDays('2018-05', 16, 16), ...sampleDays('2018-06', 1, 1)].map((day, at) =>
  sampleRow(
    'a:',
    { Code: String(115730 + at), Season: 'Normal', Duration: 'PT17H' },
    { [day.replace('T00:00:00', 'T08:00:00+08:00')]: 'Date Booking_Cut_Off_Day' },
  ),
);

/**
 * Both exports pass the same `slots` and event fields through here, so they differ in nothing but
 * their rates.
 */
const eventWith = (rates: ReturnType<typeof dayRate>[]) =>
  sampleAnswer(
    {
      $: { 'xmlns:a': 'eComm.TicketCounter.DataContract', 'xmlns:i': XML_INSTANCE },
      ...sampleRow('a:', {
        Code: '183',
        Description: '',
        Name: 'Skyhall Indoor Park',
        Rates: { 'a:PackageRate': rates },
        Timeslots: { 'a:Timeslot': slots },
        Valid_From: '2017-11-01T00:00:00+08:00',
        IsVipTour: 'false',
        Valid_To: '2097-11-02T00:00:00+08:00',
      }),
    },
    8246,
    7089,
  );

/** Of the ticket counters' system, which the app never asks itself. */
export const RETRIEVE_EVENT_DETAIL = eventWith([
  dayRate('1907', 'Local', 'Day pass'),
  dayRate('1911', 'Foreigner', 'Speed pass'),
  dayRate('1915', 'KRX', 'Anytime pass'),
  yearRate('Annual pass'),
]);
/**
 * Two rates have the same discount name, '2 Day 2 Park', and the sub-name marks the one that is a
 * park hopper. It is an empty text on the others here, while the rates of `RETRIEVE_EVENT_DETAIL`
 * aren't given the field at all. The ids 1907 and 1911 occur in both samples with different
 * discounts.
 */
export const RETRIEVE_COMBO_DETAILS = eventWith([
  yearRate('1 Day 2 Park', { DiscountSubName: '' }),
  dayRate('1907', 'Local', '2 Day 2 Park', { DiscountSubName: '' }),
  dayRate('1911', 'Foreigner', '2 Day 2 Park', { DiscountSubName: 'Unlimited park hopper' }),
]);
