/*
 * A sample list of two special events, both rows from one builder. They share everything, the
 * event's id and code included, except the product id and the start of validity, so only `PID`
 * tells the products apart.
 */
import { NEVER, NO_DATE, sampleAnswer, sampleRow } from './engineAnswer';

/**
 * The price is in `pprdOriRate`, with `pprdOriVP` beside it. Both are text, and '3400' has no
 * decimals while '89.00' does.
 */
const specialEvent = (PID: string, tpValidFrom: string) =>
  sampleRow(
    'a:',
    {
      PID,
      tpValidFrom,
      tpValidTo: '2018-12-31T23:00:00',
      tpschTime: '2018-11-01T13:00:00',
      sMemberRelease: NEVER,
      tpId: '588',
      tpCode: '59',
      sschCode: '113433',
      tplDisplayDesc: 'Night of Frights',
      plDisplayDesc: 'Haunted houses and late rides for the brave.',
      plEventVenue: 'Cloudridge Outdoor Park',
      tplOtherInfo: '<p>Not for children under 12.</p>',
      tpImageURL: 'https://images.resort.example/themepark/frights.jpg',
      tpImageDetailURL: 'images/themepark/frights-detail.jpg',
      pprdOriRate: '89.00',
      pprdOriVP: '3400',
    },
    {
      '0': 'sschBkCutOfDay TPSCHID tpschDuration',
      '-': 'tplMarketingDesc tpInfoURL',
      false: 'tpIsAllDay sAdult',
      [NO_DATE]: 'MaxDate sNonMemberRelease sschDate',
    },
  );

/** A special-event product list, in the form of "GetAllThemeParkProduct". */
export const SPECIAL_EVENT_PRODUCT_RESPONSE = sampleAnswer(
  [specialEvent('9362', '2018-11-01T13:00:00'), specialEvent('9363', '2017-07-02T00:00:00')],
  80,
  64,
);
