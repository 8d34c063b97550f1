/*
 * The words of these errors matter: "Internet connection" marks a lost connection and "Internal Server Error" a broken
 * adapter, and screens tell the two apart by them.
 */
export const LOST_CONNECTION = 'The request failed. Please check your Internet connection.';
export const TIMED_OUT = 'The request timed out. Please check your Internet connection.';
export const NO_ANSWER = 'The server gave no readable answer.';
export const NO_TOKEN = 'The server granted no access token.';

export function refuseStatus(status: number) {
  if (status >= 500) throw new Error(`Internal Server Error (${status})`);
  if (status < 200 || status > 299) throw new Error(`The server refused the call (${status}).`);
}

export function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error(NO_ANSWER);
  }
}
