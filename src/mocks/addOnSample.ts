/*
 * Builds the recorded answer for a hotel's add-ons: a hotel list without rows, and one row each
 * under shows and park tickets. Both rows come from one builder, so they differ in their number,
 * name and picture alone.
 */
import { sampleAnswer, sampleList, sampleRow } from './engineAnswer';

/**
 * The lists that hold these rows declare the prefix `b:`, so the fields carry it too.
 */
const addOn = (SID: string, slDisplayDesc: string, picture: string) =>
  sampleRow(
    'b:',
    {
      SID,
      slDisplayDesc,
      // The engine puts its folder before whole addresses too.
      sImageURL: `images/themepark/https://images.resort.example/${picture}`,
      checkIn: '2018-11-07T00:00:00',
      checkOut: '2018-11-08T00:00:00',
    },
    {
      '': `PPID RowType prodType sCode sFloorPlan sInfoURL slMarketingDesc slOtherInfo slReportDesc svlDisplayDesc
        svlOtherInfo svlReportDesc`,
      '0': 'ApplicationID DCTID iLanguageId isVoucher prhmRate1',
    },
  );

/** Of "nodeGetBookingDetailAddOnList". Park tickets come as shows. */
export const HOTEL_ADD_ON_DETAILS = sampleAnswer(
  [
    {
      'a:lstReturnAddOnHotel': sampleList('DC_AddOnHotel'),
      'a:lstReturnAddOnShow': sampleList('DC_AddOnShow', [addOn('626', 'Lights of the North', 'lights.jpg')]),
      'a:lstReturnAddOnTP': sampleList('DC_AddOnShow', [addOn('638', 'Skyhall Indoor Park', 'skyhall.jpg')]),
    },
  ],
  80,
  64,
);
