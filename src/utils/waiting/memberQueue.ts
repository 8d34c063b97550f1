import { guardThisSignIn } from './currentSignIn';
import { oneAfterAnother } from './oneAfterAnother';

/**
 * Like `oneAfterAnother`, for what a member changes at a back end: what still waits for its turn when the member goes
 * isn't begun for the next one. It fails, in vain.
 */
export function memberQueue() {
  const inTurn = oneAfterAnother();
  return <T>(work: () => Promise<T>): Promise<T> => {
    const refuseNextMember = guardThisSignIn();
    return inTurn(async () => {
      refuseNextMember();
      return work();
    });
  };
}
