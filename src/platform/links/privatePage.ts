/**
 * For every web page inside the app: it keeps nothing for whoever has the phone next, and isn't told where the phone
 * is. Android lets a page use what the app may use.
 */
export const PRIVATE_PAGE = { incognito: true, geolocationEnabled: false } as const;
