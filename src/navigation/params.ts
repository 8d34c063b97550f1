import type { RouteName } from './routes';

/**
 * The parameter record of each route that takes any. A feature adds its own in its `params.ts`:
 *
 *     declare module '../../navigation/params' {
 *       interface RouteParams {
 *         'hotel-list-tab': { hotels: Hotel[] };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface RouteParams {}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;
