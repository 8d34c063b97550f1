/*
 * Answers the start call with a refusal in two languages while the maintenance switch is on,
 * otherwise with the feature flags for the origin.
 */
import type { Adapter } from './adapter';
import { featureFlags } from './featureFlags';
import { switches } from './switches';

/** The call with which the app starts. */
export const initAdapter: Adapter = {
  name: 'v1_5teskadapter',
  open: {
    nodeInitAPI: ({ origin }) =>
      switches.maintenance
        ? { success: false, msg: 'We are on scheduled maintenance.', msgZH: '系统维护中。' }
        : { success: true, apistatus: featureFlags(origin) },
  },
};
