/*
 * Builds the recorded answers for a cart with park tickets, a cart with rooms and an insertion
 * into the cart. A cart row is made in two layers: the fields that all rows share are built once,
 * then a builder for tickets or rooms spreads them and lays its own fields over them. The spread
 * is shallow, so the one-element lists of the shared layer are the same objects in every cart row;
 * code that changed one in place would change it in both carts.
 */
import { ENTITLEMENTS, NO_DATE, sampleAnswer, sampleRow } from './engineAnswer';

/** A row of the cart has 165 fields, of which the app reads eighteen. This is what all rows share. */
const CART_ROW = sampleRow(
  'a:',
  { PTYID: '7', WaitingList: 'true', dpmdValue1: 'Cash Only', RefNo: '0'.padEnd(50) },
  {
    '': 'BINCode ShowSeat VoucherNo dpmdValue2 dpmdValue3 tempTagTempProduct tempTagTempProductID',
    '0': `AllotmentID BaseOTCSMID CommValue CustomDCID1 CustomRate1 CustomerFees CustomerRate1 CustomerRate2
      CustomerRate3 CustomerSC CustomerVAT DAPID DCID2 DCID3 DCTPID DPCID DPMID DPMID2 DPMID3 DTRID VHPMSStatus
      ItemGroupID NoOfChild OTCID OTCPID PDPTID PPDID PPOID PPRDID PTQMID ParentID RedeemStatus RowID SC SeatBalance
      SubAvailableRoomNight SubDSID SubPID SubPPID SubQty SubTierSeq SubpType TotalDataCount VAT amendPaidCount fees
      feesVP feesWP hBkCutOffDay hrcMaxPax isPending otcExchangeRate otcOCUID otcarAmount otcccAmount otcccCardType
      otchgAdvPayID otcpAmount otcsSSCHID otcsmRowStatus packageQty parentOTCSMID parentPPRDID pprdOriRate1
      pprdOriRate2 pprdOriRate3 sFloorPlan`,
    '1': 'DCID1 DPMID1 NoofPax ProductQuantity otcDCID',
    '0.00': 'Rate2 Rate3 SC2 SCtax VAT2 VATtax',
    false: `HotelMainIsForMember IsAnnual IsFreeSeat IsFreeStand IsGST hasTrans isPackage isTopUpPaid isVoucherDeal
      oriIsGST sAdult`,
    MYR: 'dcCode1 dcCode2 dcCode3',
    'Malaysian Ringgit': 'dclDisplayDesc1 dclDisplayDesc2 dclDisplayDesc3',
    [NO_DATE]: 'AuditDateTime DueDate SubValidFrom SubValidTo SubpprdValidFrom UpdateDate creatData',
  },
  `AgentName Cancelltionreason CreatBy FlagID GTDBy PartyName RedeemBy RowStatus SubplMketDesc UpdateBy dapARCode
    dctpCode dtrlDisplayDesc hBkCutOffTime hVHPMSServerName otcIP otcIntGrpCxlRefNo otcIntGrpRsvnRefNo otcRefNo
    otcRowStatus otcSessionID otcdcCode taxInvoiceNo`,
);

/**
 * The key of an entry is more than a label: `parkTicket` writes it out as `ProductType` and
 * `PackageLocale`, so renaming a key changes the recorded answer. It needn't equal `sttCode`, as
 * `Normal` with `ETS` shows.
 */
const PARK_TICKETS = {
  PS1: { ProductID: 'TP100534', PPID: '50234', sttCode: 'PS1', Rate1: '25' },
  Normal: { ProductID: 'TP100533', PPID: '50230', sttCode: 'ETS', Rate1: '30' },
};

/**
 * Takes `day` as check-in, check-out and product date alike. Two tickets of one day carry the same
 * `OTCSMID` and `SSCHID` and differ in `OTCdetailID`: 1259733 and 1259732 both belong to 7381497
 * on 29 August. The kind decides the product, its `PPID` and its rate, so a day with one `PS1` and
 * one `Normal` comes to 25 + 30 = 55.
 */
const parkTicket = (
  type: keyof typeof PARK_TICKETS,
  OTCSMID: string,
  OTCdetailID: string,
  SSCHID: string,
  day: string,
) => ({
  ...CART_ROW,
  ...sampleRow(
    'a:',
    {
      ...PARK_TICKETS[type],
      OTCSMID,
      OTCdetailID,
      SSCHID,
      ProductName: 'Skyhall Indoor Park',
      ProductTime: '2018-08-22T00:00:00',
      otcCreatedDate: '2018-08-22T01:19:50',
      Duration: '30',
      HID: '638',
      sschCode: 'ETS',
    },
    {
      '': 'hrclReportDesc pelDesc',
      '0': 'BaseDSID DSID NoOfAdult NoOfNight OriRate1 SubpplDesc',
      '1': 'TierSeq',
      '0.00': 'OriRate2 OriRate3',
      [type]: 'ProductType PackageLocale',
      [`${day}T00:00:00`]: 'CheckInDate CheckOutDate ProductDate',
    },
  ),
});

/** Of "GetValidTempCartTypeZ": tickets of two kinds on two days. */
export const CART_RESPONSE = {
  success: true,
  result: [
    parkTicket('PS1', '7381497', '1259733', '134357', '2018-08-29'),
    parkTicket('Normal', '7381497', '1259732', '134357', '2018-08-29'),
    parkTicket('PS1', '7381496', '1259731', '134351', '2018-08-23'),
    parkTicket('Normal', '7381496', '1259730', '134351', '2018-08-23'),
  ],
};

/**
 * The defaults describe a Deluxe Room for one night at 100, and `values` is spread after them so
 * that a row can replace them. `NoOfNight` isn't worked out from the dates: the stay from 28 to 31
 * July has to pass '3' itself. Names in `values` go without the prefix, since `sampleRow` puts
 * `a:` before each. `a:dayVal` is therefore added outside, with its prefix written out, and stays
 * a plain list of objects instead of being wrapped in another list.
 */
const room = (OTCSMID: string, OTCdetailID: string, from: string, to: string, values = {}) => ({
  ...CART_ROW,
  ...sampleRow(
    'a:',
    {
      OTCSMID,
      OTCdetailID,
      CheckOutDate: `${to}T00:00:00`,
      ProductID: 'HO100013',
      ProductType: 'Deluxe Room',
      ProductName: 'Brennock Hotel',
      PackageLocale: 'Best Available Rates',
      pelDesc: ENTITLEMENTS,
      hrclReportDesc: '(No view)',
      PPID: '17790',
      HID: '5',
      NoOfNight: '1',
      NoOfAdult: '0',
      Rate1: '100',
      OriRate1: '0',
      ProductTime: '2018-07-27T00:00:00',
      otcCreatedDate: '2018-07-26T15:55:59',
      ...values,
    },
    {
      '': 'SubpplDesc',
      '0': 'Duration OriRate2 OriRate3 SSCHID TierSeq sschCode sttCode',
      '1': 'BaseDSID DSID',
      [`${from}T00:00:00`]: 'CheckInDate ProductDate',
    },
  ),
});

/** The same with rooms. The first two rows are one line, though they are two stays. */
export const HOTEL_CART_RESPONSE = sampleAnswer(
  [
    {
      ...room('7380263', '9336316', '2018-06-01', '2018-06-02', {
        ProductID: 'HO100011',
        ProductType: 'Standard Room',
        NoOfAdult: '1',
        Rate1: '160',
        OriRate1: '160',
        ProductTime: '2018-05-08T00:00:00',
        otcCreatedDate: '2018-05-08T14:32:45',
      }),
      'a:dayVal': [
        { id: 1, dataVal: '07 Mar ', price: 30 },
        { id: 2, dataVal: '08 Mar', price: 5.5 },
        { id: 3, dataVal: '09 Mar', price: 30 },
        { id: 1, dataVal: '09 Mar', price: 30 },
        { id: 1, dataVal: 'Additional fee', price: 30 },
      ],
    },
    room('7380263', '9336963', '2018-07-28', '2018-07-31', { NoOfNight: '3' }),
    room('7380262', '9336962', '2018-07-28', '2018-07-29'),
    room('7380261', '9336961', '2018-07-25', '2018-07-26'),
  ],
  328,
);

/** Of "NUVInsertMultProductValidTempCart". */
export const ADD_CART_RESPONSE = sampleAnswer(
  [
    sampleRow(
      'a:',
      { OTCID: '6114262', OTCSMID: '7380276', ProductID: 'HO100011', OCUID: '1232150' },
      { a1b2c3d4: 'IPAddress SessionID' },
    ),
  ],
  28772,
);
