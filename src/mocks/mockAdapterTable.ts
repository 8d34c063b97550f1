import { SampleInitApiResponse } from './sampleInitApiResponse';
import { SampleLoginResponse } from './sampleLoginResponse';

/** Adapter, procedure, recorded answer. Only a client that was switched to it answers from it. */
export const MockAdapterTable = {
  v1_5teskadapter: { nodeInitAPI: SampleInitApiResponse },
  orgAdapter: { login: SampleLoginResponse },
};
