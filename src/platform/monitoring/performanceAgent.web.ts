/*
 * Browser builds report nothing: both calls resolve without any effect.
 */
import type { PerformanceAgent } from './analytics.types';

export const performanceAgent: PerformanceAgent = {
  identify: async () => {},
  reportAction: async () => {},
};
