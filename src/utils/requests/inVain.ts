const inVain = new WeakSet<object>();

/** Marks what a call has failed with that surely changed nothing: it never went out, or nothing will come of it. */
export function callInVain<Failure extends object>(failure: Failure) {
  inVain.add(failure);
  return failure;
}

/** For a call that failed: whether it may have got through, so that what it asked for was done. */
export const mayHaveArrived = (failure: unknown) => failure instanceof Error && !inVain.has(failure);
