/*
 * Runs the retry loop on fake timers, to show that its time limit stops new pauses but never cuts
 * short one already begun.
 */
import { askUntilAnswered } from './askUntilAnswered';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const isWanted = () => true;

it('asks once more when the guest comes back from another app, which had stopped the timers', async () => {
  const ask = jest.fn().mockRejectedValueOnce(new Error('lost')).mockResolvedValue('answer');
  const answer = askUntilAnswered(ask, isWanted);
  await jest.advanceTimersByTimeAsync(1000);
  // The clock leaps past the 30-second limit during the 2-second pause; the limit was checked
  // before it, so the second question is still asked.
  jest.setSystemTime(Date.now() + 300_000);
  await jest.advanceTimersByTimeAsync(1000);
  await expect(answer).resolves.toBe('answer');
});

it('gives up after a question that hung for a minute', async () => {
  const hang = () => new Promise((_, reject) => setTimeout(() => reject(new Error('timed out')), 60_000));
  const ask = jest.fn(hang);
  const answer = askUntilAnswered(ask, isWanted);
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(answer).resolves.toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(1);
});
