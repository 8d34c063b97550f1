import { ENTITLEMENTS, sampleAnswer, sampleDays, sampleRow } from './engineAnswer';

/** What nights with and without a rate share: the package, and much that says nothing. */
const PACKAGE_ROW = sampleRow(
  'a:',
  {
    PPRDID: '1171670',
    PPID: '17790',
    ppdProductID: 'HO100011',
    HotelCode: '8',
    HID: '5',
    hrcRoomType: 'Standard Room',
    pplDisplayDesc: 'Best Available Rates Standard Room (2)',
    pelDesc: ENTITLEMENTS,
    pType: '3',
    IsRainmakerRate: 'true',
  },
  {
    '': `pplOtherInfo hlMarketingDesc pInfoURL CustSegment OtherProduct pplBriefInfo DCCode2 DCCode3 SID
      Paymode2 Paymode3`,
    '0': `RequestNoOfNight_x0020_ otcsmVAT2 AllowQty prhmRate2 prhmRate3 prhmOriRate2 prhmOriRate3 DCTPID
      dttPercent1 dttPercent2 DPCID OriginalOTCHID otcsmSC2 PPdValidRoomQty_x0020_ ADTValue PTQMID hrcIGroupID
      isPackage prhmDPMID2 prhmDPMID3 HrciSeq prhmPPDID otcsmVAT otcsmSC HADHID PPdValidNightQty_x0020_ hrclmhlPVID
      prhmDCID2 prhmDCID3 SellingPrice`,
    '1': 'DSID prhmPMID1 prhmDCID1',
    STA: 'RoomTypeCode hrcRoomCode',
    false: 'IsExpired IsDoubleCRCbooking cpIsGST hasTrans IsCapping',
  },
  'RoomImageDesc dctpCode',
);

/** A day of a neighbouring month: it fills up the weeks of the calendar. */
const placeholder = (dtStayDate: string) => ({
  ...PACKAGE_ROW,
  ...sampleRow(
    'a:',
    { dtStayDate, prhmRate1: '-1' },
    {
      '': `HotelDesc hlOtherInfo HotelImageURL RoomTypeImageURL Paymode1 hlReportDesc pprdRateCode DCCode1 Season
        dslReportDesc`,
      '0': `prhmOriRate1 pMinNight pprmMinNight allotment PTYID PPdValidQtyType_x0020_ PID dslSID prhmTierSeq
        pMaxNight hMaxNoRoom RainmakerRateID`,
      true: 'IsRatePlan IsDummy',
      false: 'IsWaitingList',
    },
    'RoomAmentities RoomImageURL',
  ),
});

const night = (dtStayDate: string, price: string) => ({
  ...PACKAGE_ROW,
  ...sampleRow(
    'a:',
    {
      dtStayDate,
      prhmRate1: price,
      prhmOriRate1: price === '-1' ? '0' : '170',
      // Each rate has an id of its own.
      RainmakerRateID: price === '-1' ? '0' : `3041${dtStayDate.slice(5, 10).replace('-', '')}7`,
      HotelDesc: 'Brennock Hotel',
      hlReportDesc: 'Offers a variety of room types to suit your budget and needs',
      hlOtherInfo:
        '<p>Check-in from 3 pm, check-out until 11 am.</p><p>Fees:</p><ul><li>Early check-in: MYR 50</li><li>Choice of room: MYR 20</li><li>Check-in at the counter: MYR 10</li><li>Luggage: MYR 5</li></ul>',
      RoomAmentities: '<p>Colour TV / Kettle / Hair dryer</p>',
      HotelImageURL: 'images/hotel/brennock.jpg',
      RoomTypeImageURL: 'images/hotel/standard.jpg',
      RoomImageURL: 'standard.jpg',
      PID: '5504',
      PTYID: '7',
      allotment: '9999',
      hMaxNoRoom: '2',
      IsRatePlan: 'True',
      Paymode1: 'CC',
      pprdRateCode: 'DPN1',
      DCCode1: 'MYR',
    },
    {
      '1': 'pMinNight pprmMinNight PPdValidQtyType_x0020_ dslSID prhmTierSeq pMaxNight',
      Low: 'Season dslReportDesc',
      true: 'IsWaitingList',
      false: 'IsDummy',
    },
  ),
});

/** "-1" is a night without a rate; the 19th has no row at all. */
const JULY = `134 222 134 111 67 -1 89 134 222 134 111 67 89 -1 -1 -1 -1 111 none 0 0 0 0 134 89 89 89 89 123 222`;

/** The engine breaks off the last row: these fields are missing, the date among them. */
const BROKEN_OFF =
  `DCCode1 DCCode2 RainmakerRateID Season dtStayDate SID hrclmhlPVID dslReportDesc prhmDCID2 prhmDCID3
  pType pplDisplayDesc Paymode3 Paymode2 SellingPrice hrcRoomCode prhmDCID1`.split(/\s+/);
const brokenRow = Object.fromEntries(
  Object.entries(placeholder('')).filter(([name]) => !BROKEN_OFF.includes(name.slice('a:'.length))),
);

/** Of "GetCalendarByPPID": the nights of a month. June has no 31st, whatever the engine says. */
export const GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE = sampleAnswer(
  [
    placeholder('2018-08-01T00:00:00'),
    ...sampleDays('2018-06', 29, 3).map(placeholder),
    ...sampleDays('2018-07', 1, 30).flatMap((day, at) => {
      const price = JULY.split(' ')[at];
      return price === 'none' ? [] : [night(day, price)];
    }),
    { ...brokenRow, 'a:tpschTime': ['2018-11-01T13:00:00'] },
  ],
  1616,
  1382,
);
