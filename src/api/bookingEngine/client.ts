import dayjs, { type Dayjs } from 'dayjs';
import { AppConfig } from '../../config/appConfig';
import { inLanguage } from '../../i18n/i18n';
import { listOf } from '../../utils/requests/plainValues';
import { type AdapterResponse, MfpAdapterRequest } from '../mfpAdapterRequest';

/**
 * The outside system that holds rooms, tickets, carts and payments. Each procedure of a booking has one function
 * in this folder, which takes a record and gives the adapter's answer as it came.
 */
export const engine = new MfpAdapterRequest('v1_4NuvariAdapter');

/** The client sends every value as text, a list as its elements joined by commas and null as "null". */
type RequestValue = string | number | boolean | null | readonly (string | number)[];
export type EngineRequest = Record<string, RequestValue | undefined>;

/** The fields of a request by their list; more may be passed, such as a whole session, and is left out. */
export type RequestOf<Fields extends readonly string[]> = { [Field in Fields[number]]: RequestValue };

export function pick<Field extends string>(
  request: { readonly [Name in Field]: RequestValue },
  fields: readonly Field[],
) {
  return Object.fromEntries(fields.map((field) => [field, request[field]])) as EngineRequest;
}

/** A field without a value isn't sent. */
export function send<Result>(procedure: string, request: EngineRequest = {}) {
  const present = Object.entries(request).filter(([, value]) => value !== undefined);
  return engine.sendRequest<Result>(procedure, Object.fromEntries(present));
}

/** Most procedures answer with rows. An answer that says nothing of them has no result. */
export async function sendForRows<Row>(procedure: string, request?: EngineRequest) {
  const answer = await send(procedure, request);
  const result = answer.result === undefined ? undefined : listOf<Row>(answer.result);
  return { ...answer, result } as AdapterResponse<Row[]>;
}

/** The engine's language ids: 1 is English, 2 Chinese. */
export const GetLanguageId = () => inLanguage(1, 2);

export const version = { appVersion: AppConfig.appVersion, buildNumber: AppConfig.buildNumber };
/** Some procedures read the version under other names. */
export const lowerCaseVersion = { appversion: AppConfig.appVersion, buildnumber: AppConfig.buildNumber };

export type EngineDay = Date | Dayjs;
/** "31/12/2026": searches, calendars and park rates. */
export const shortDay = (day: EngineDay) => dayjs(day).format('DD/MM/YYYY');
/** "31 Dec 2026": prices, show rates and whatever goes into a cart. */
export const longDay = (day: EngineDay) => dayjs(day).format('DD MMM YYYY');
