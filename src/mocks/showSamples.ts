/*
 * Sample answers for booking a show, in the order a user meets them: the list of shows, the days
 * of a show, and the rates of its seats. `SHOW_ROW` holds what list and day rows share, and the
 * row builders lay their own fields over it. The ids tie the main samples together: the seat rates
 * have the show id, the date and the schedule code of the first row in `SHOW_DATE`. The exports
 * with a leading underscore are second sets with other prices, days and forms of numbers.
 */
import {
  CARD,
  NEVER,
  NO_DATE,
  NO_MODE,
  sampleAnswer,
  sampleDays,
  sampleList,
  sampleRow,
} from './engineAnswer';

const TITLE = 'Lights of the North';
/**
 * Appears plain in one field and inside markup in another, with a line break and hard spaces to be
 * cleaned up before it is shown.
 */
const PITCH = 'Acrobats, drums and ten thousand lamps.';

/**
 * Is `SID` in list and day rows but `ppdShowID` in the rates, so a change here keeps all three in
 * step.
 */
const SHOW_ID = '626';

/** What rows of the list and of the schedule have in common. */
const SHOW_ROW = sampleRow(
  'a:',
  {
    svlDisplayDesc: 'Arena of Stars',
    sFloorPlan: 'https://www.resort.example/floor-plan',
    SID: SHOW_ID,
  },
  {
    '': 'Version CinemaName svlOtherInfo plDisplayDesc svlReportDesc',
    '0': `ppdValidNightQty sMemberFlag SVHDLID sschBkCutOfDay PDPTID prhmDPMID2 prhmDPMID3 RowStatus isCrossSell
      sSVID prhmDCID2 prhmDCID3 sNonMemberFlag`,
    false: 'sAdult sIsDisplayCalendar',
    [NO_DATE]: 'sMemberRelease sNonMemberRelease',
    [NEVER]: 'sValidFrom sValidTo',
  },
  'RowType',
);

/**
 * The caller's values are spread last and replace the defaults before them, such as `PID`. For a
 * name that is also in the lists by value, like `prhmRate1`, it is up to `sampleRow` which of the
 * two counts.
 */
const listRow = (values = {}) => ({
  ...SHOW_ROW,
  ...sampleRow(
    'a:',
    {
      PID: '10104',
      sCode: '1918',
      slDisplayDesc: TITLE,
      slMarketingDesc: PITCH,
      slOtherInfo: `<p>${PITCH}<br />\n\t&nbsp;&nbsp;</p>`,
      slReportDesc: '01.12.2018',
      sImageURL: 'images/show/lights.jpg',
      sImageDetailURL: 'images/show/thumbnail.jpg',
      isGuestDetails: 'False',
      DCCode1: 'MYR',
      Paymode1: CARD,
      ...values,
    },
    {
      '': 'DCCode2 DCCode3',
      '0': 'SSCHID sschDuration prhmRate1',
      '0.00': 'prhmRate2 prhmRate3',
      '1': 'sDBTID prhmDPMID1 prhmDCID1',
      '-': 'sInfoURL sschCode',
      [NO_MODE]: 'Paymode2 Paymode3',
      [NEVER]: 'sschTime sschDate',
    },
  ),
});

/** Of "nodeGetShowList". */
export const SHOW_LIST = sampleAnswer(
  Array.from({ length: 31 }, () => listRow()),
  27779,
  27654,
);

/**
 * The decimals differ on purpose of no rule: '30.0' stands beside '20.00', so compare prices as
 * numbers and not as text.
 */
const PRICED_SHOWS = [
  { PID: '10104', prhmRate1: '100.00' },
  { PID: '10105', prhmRate1: '20.00' },
  { PID: '10106', prhmRate1: '30.0' },
];
/**
 * Fifteen rows go round the three priced shows, each coming five times: row 4 has 4 % 3 = 1 and so
 * is show 10105 at '20.00'. A `PID` is therefore not unique in this list.
 */
export const _SHOW_LIST = sampleAnswer(
  Array.from({ length: 15 }, (_, at) =>
    listRow({
      ...PRICED_SHOWS[at % PRICED_SHOWS.length],
      prhmRate2: '0',
      prhmRate3: '0',
      sImageURL: 'https://images.resort.example/show/lights.jpg',
    }),
  ),
  10620,
  10603,
);

const sameRates = (rate: string) => ({ prhmRate1: rate, prhmRate2: rate, prhmRate3: rate });

/**
 * The caller's values come last, so `_SHOW_DATE` can replace the '0.0' rates with '0' and the
 * shared `SID` with its own. Title, texts and images are empty in day rows; they have to come from
 * the list.
 */
const dayRow = (values: Record<string, string>) => ({
  ...SHOW_ROW,
  ...sampleRow(
    'a:',
    { ...sameRates('0.0'), sschDuration: '120', ...values },
    {
      '': 'sCode slMarketingDesc slDisplayDesc sInfoURL sImageDetailURL slOtherInfo sImageURL slReportDesc',
      '0': 'PID sDBTID prhmDPMID1 prhmDCID1',
    },
    'isGuestDetails Paymode1 Paymode2 Paymode3 DCCode1 DCCode2 DCCode3',
  ),
});

/** Of "nodeGetShowDate": a performance on each day of a month. */
export const SHOW_DATE = sampleAnswer(
  sampleDays('2018-12', 1, 31).map((sschDate, at) =>
    dayRow({
      sschDate,
      SSCHID: String(134162 + at),
      sschCode: String(239566 + at),
      // Only the time of day counts.
      sschTime: '2018-08-02T20:00:00',
    }),
  ),
  594,
  579,
);

/** Several performances on one day, and days in no order. */
const SCATTERED_DAYS: [sid: string, day: string, ...times: string[]][] = [
  ['621', '15', '15T20', '15T21'],
  ['622', '16', '16T20', '16T21', '16T22'],
  ['626', '28', '28T00'],
  ['626', '29', '18T20'],
  ['626', '01', '19T19'],
];
/**
 * Here `a:sschTime` is set after the row is built, because it holds several times in one list. The
 * first entry gives 15 July with 20:00 and 21:00. The date within a time can differ from the row's
 * own day, as for the 29th, whose time is dated the 18th.
 */
export const _SHOW_DATE = {
  success: true,
  result: SCATTERED_DAYS.map(([SID, day, ...times], at) => ({
    ...dayRow({
      ...sameRates('0'),
      SID,
      SSCHID: String(134053 + at),
      sschCode: String(239566 + at),
      sschDate: `2018-07-${day}T00:00:00`,
    }),
    'a:sschTime': times.map((time) => `2018-07-${time}:00:00`),
  })),
};

/**
 * The keys are also the seat names that `seatRate` accepts, so a new class must be added here
 * first.
 */
const SEATS = {
  PS3: { ProductID: 'SH102568', PPID: '50138', PTQMID: '1822979' },
  PS2: { ProductID: 'SH102567', PPID: '50137', PTQMID: '1822948' },
  PS1: { ProductID: 'SH102566', PPID: '50136', PTQMID: '1822917' },
  VIP: { ProductID: 'SH102569', PPID: '50139', PTQMID: '1823010' },
};

/**
 * All but the first parameter are plain strings, so the compiler won't notice a swapped rate and
 * original rate. The seat's name is used as a computed key, which makes it the value of `sttCode`
 * and `sttlDisplayDesc`. Quantities can be negative: PS1 has '-2' in `SHOW_RATE`.
 */
const seatRate = (
  seat: keyof typeof SEATS,
  PPRDID: string,
  prhmRate1: string,
  pprdOriRate1: string,
  AvailiableQty: string,
  SeatBalance: string,
) =>
  sampleRow(
    'b:',
    {
      ...SEATS[seat],
      PPRDID,
      prhmRate1,
      pprdOriRate1,
      AvailiableQty,
      SeatBalance,
      PID: '10104',
      ppdShowID: SHOW_ID,
      sschCode: '239566',
      dtShowDate: '2018-12-01T00:00:00',
      pplDisplayDesc: `${TITLE} ${seat}`,
      pplOtherInfo: '<p>Doors open early<br />\n\t-&nbsp;&nbsp;no late entry</p>',
      ppImgURL: `${seat}.jpg`,
      DCCode1: 'MYR',
      Paymode1: CARD,
      PTYID: '7',
      sInfoURL: '-',
    },
    {
      [seat]: 'sttCode sttlDisplayDesc',
      '': 'DCCode2 DCCode3',
      '0': 'prhmDCID2 prhmDCID3 prhmPPDID SADID prhmDPMID2 prhmDPMID3 OriginalOTCSID tempQty',
      '1': 'ppdValidNightQty prhmDCID1 prhmPMID1 prhmTierSeq',
      '0.00': 'prhmRate2 prhmRate3 pprdOriRate2 pprdOriRate3',
      false: 'sttIsFreeSeat IsWaitingList sttIsFreeStand IsSoldOut',
      [NO_MODE]: 'Paymode2 Paymode3',
    },
  );

/**
 * The package list is given no rows; the seats are under `a:lstShowRates`.
 */
const ratesOf = (rows: ReturnType<typeof seatRate>[]) => [
  { 'a:lstPackageRates': sampleList('DC_ShowPackage'), 'a:lstShowRates': sampleList('DC_ShowRate', rows) },
];

/** Of "nodeGetShowRate", for the first performance of `SHOW_DATE`. */
export const SHOW_RATE = sampleAnswer(
  ratesOf([
    seatRate('PS3', '1207815', '0', '200', '31', '770'),
    seatRate('PS2', '1207814', '0.2', '250', '76', '297'),
    seatRate('PS1', '1210673', '0.3', '110', '-2', '323'),
  ]),
  2829,
);

/**
 * The second original rate is replaced after the rows are built, so it needs the `b:` prefix and
 * the list around its value written out.
 */
export const _SHOW_RATE = {
  success: true,
  result: ratesOf(
    [
      seatRate('PS3', '1207830', '0.00', '200.00', '42', '6'),
      seatRate('PS2', '1207818', '0.20', '250.00', '86', '6'),
      seatRate('PS1', '1207802', '1.00', '300.00', '13', '6'),
      seatRate('VIP', '1207843', '400.00', '0.00', '46', '6'),
    ].map((row) => ({ ...row, 'b:pprdOriRate2': ['3000.00'] })),
  ),
};
