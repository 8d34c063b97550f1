/*
 * Reports an action as a Firebase Performance trace that starts and stops at once, with texts as
 * attributes and numbers as metrics. `identify` keeps the id in memory only, and later actions
 * carry it.
 */
import type { PerformanceAgent } from './analytics.types';

const MAX_LENGTH = 100;
const MAX_TEXTS = 5;

let user: string | null = null;

export const performanceAgent: PerformanceAgent = {
  async identify(id) {
    user = id;
  },

  async reportAction(name, values) {
    const { getApps } = await import('@react-native-firebase/app');
    if (getApps().length === 0) return;
    const { getPerformance, trace } = await import('@react-native-firebase/perf');
    const action = trace(getPerformance(), name.slice(0, MAX_LENGTH));
    // The user goes first to keep a place among the five texts: beside it, a fifth text in
    // `values` is dropped.
    const fields = Object.entries(user ? { user, ...values } : values);
    action.start();
    const texts = fields.filter(([, value]) => typeof value === 'string').slice(0, MAX_TEXTS);
    for (const [field, text] of texts) action.putAttribute(field, String(text).slice(0, MAX_LENGTH));
    for (const [field, value] of fields) if (typeof value === 'number') action.putMetric(field, value);
    action.stop();
  },
};
