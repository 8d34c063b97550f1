export type ContentShowCaseParams = {
  type?: string;
  /** Path of the page below the content base address. */
  link?: string;
  memberid?: string;
  isMemberExclusive?: unknown;
  id?: string | number;
};

export type ContentDetailParams = ContentShowCaseParams & {
  /** Path of the page; `link` may still be that of the list it was opened from. */
  detailLink?: string;
  caption?: string;
  hotelID?: string;
  hotelName?: string;
  floorPlan?: string;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'content-showcase-screen': ContentShowCaseParams;
    'content-detail-screen': ContentDetailParams;
  }
}
