import { whenSignInEnds } from './currentSignIn';
import { oneAfterAnother } from './oneAfterAnother';

const queues = new Map<string, ReturnType<typeof oneAfterAnother>>();

/** Runs work after all that was begun under the same name. Nobody waits for what an earlier sign-in has left. */
export function inTurn<T>(name: string, work: () => Promise<T>): Promise<T> {
  let queue = queues.get(name);
  if (!queue) {
    queue = oneAfterAnother();
    queues.set(name, queue);
    whenSignInEnds(() => queues.delete(name));
  }
  return queue(work);
}
