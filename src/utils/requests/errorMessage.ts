import { inLanguage } from '../../i18n/i18n';

/** The server's message in the shown language. */
export function getErrorMessage({ msg, msgZH }: { msg?: string | null; msgZH?: string | null }): string {
  return inLanguage(msg, msgZH) || msg || '';
}

/** The HTML text of an alert. */
export const errorHtmlWithHeader = (text: string, header?: string) =>
  header ? `<b>${header}</b><br><br>${text}` : text;

/** The phone had no connection, so that a call was lost on its way. */
export const isLostConnection = (failure: unknown) =>
  failure instanceof Error && failure.message.includes('Internet connection');

/** An adapter broke down over a call. */
export const isServerError = (failure: unknown) =>
  failure instanceof Error && failure.message.includes('Internal Server Error');

export const isNetworkError = (message: string) => /connection|request|host/i.test(message);
