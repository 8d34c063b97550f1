/*
 * Shows that work waiting in a member's queue is refused once the sign-in changes, while the queue
 * itself goes on.
 */
import { mayHaveArrived } from '../requests/inVain';
import { beginNextSignIn } from './currentSignIn';
import { memberQueue } from './memberQueue';

it('begins each piece of work after the one before, and none for a member who has gone', async () => {
  const inTurn = memberQueue();
  let finish = () => {};
  const first = inTurn(() => new Promise<void>((resolve) => (finish = resolve)));
  const work = jest.fn().mockResolvedValue('done');
  const second = inTurn(work).catch((failure) => failure);
  // A timer fires after pending promise callbacks, so work begun too early would show by now.
  await new Promise((then) => setTimeout(then));
  expect(work).not.toHaveBeenCalled();
  beginNextSignIn();
  finish();
  await first;
  expect(mayHaveArrived(await second)).toBe(false);
  expect(work).not.toHaveBeenCalled();
  await expect(inTurn(work)).resolves.toBe('done');
});
