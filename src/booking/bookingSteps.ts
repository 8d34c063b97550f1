import type { AdapterResponse } from '../api/mfpAdapterRequest';
import type { BookingRoute } from '../navigation/bookingStack';
import { isTrue } from '../utils/isTrue';

/** Where Book leads, once the engine has told what the page's product is. */
export type PreparedRoute = { route: BookingRoute; params: Record<string, unknown> };

/** Ends a booking with an alert. */
export class BookingFailure extends Error {
  constructor(
    readonly title: string,
    readonly text = '',
    /** The page has nothing more to offer. */
    readonly closesPage = false,
  ) {
    super(title);
  }
}

type Failures<Answer> = {
  /** No answer came, or an unreadable one. */
  lost: () => BookingFailure;
  refused: (answer: Answer) => BookingFailure;
};

/** A successful answer with its rows; anything else ends the booking. */
export async function ask<Row>(
  request: Promise<AdapterResponse<Row[]>>,
  { lost, refused }: Failures<AdapterResponse<Row[]>>,
) {
  const answer = await request.catch(() => {
    throw lost();
  });
  if (!isTrue(answer.success)) throw refused(answer);
  if (!Array.isArray(answer.result)) throw lost();
  return { ...answer, result: answer.result };
}
