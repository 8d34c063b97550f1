/*
 * Calls the one AppAnalytics instance with both reporting services mocked, and checks what reaches
 * each of them.
 */
import { analytics } from '../platform/monitoring/analytics';
import { performanceAgent } from '../platform/monitoring/performanceAgent';
import { AppAnalytics } from './analytics';

jest.mock('../platform/monitoring/analytics', () => ({
  analytics: { logEvent: jest.fn(), setUserId: jest.fn() },
}));
jest.mock('../platform/monitoring/performanceAgent', () => ({
  performanceAgent: { reportAction: jest.fn(), identify: jest.fn() },
}));

const { currentInstance } = AppAnalytics;
// A reset also drops mock implementations, so the rejection set in one test can't reach the next.
beforeEach(() => jest.resetAllMocks());

it('reports an event to both services in their own forms', async () => {
  const values = { id: 12, layout: 'LayoutA', none: null };
  // Only analytics gets the name in lower case with underscores. For the agent the null entry is
  // dropped and the text is put in JSON quotes, while the number stays as it is.
  await currentInstance.trackEvent('DigitalKey Payment VP', values);
  expect(analytics.logEvent).toHaveBeenCalledWith('digitalkey_payment_vp', values);
  expect(performanceAgent.reportAction).toHaveBeenCalledWith('DigitalKey Payment VP', {
    id: 12,
    layout: '"LayoutA"',
  });
});

it('never fails, and reports no action that analytics has refused', async () => {
  // The agent is called after the awaited logEvent, so a rejection there skips it; trackEvent
  // still resolves.
  jest.mocked(analytics.logEvent).mockRejectedValue(new Error('bad name'));
  await currentInstance.trackEvent('event');
  expect(performanceAgent.reportAction).not.toHaveBeenCalled();
});

it('identifies a member by any id but an empty one', async () => {
  // Only null and undefined become an empty text, so 0 goes on as '0' while '' stops before either
  // service.
  await currentInstance.setUser(0);
  await currentInstance.setUser('');
  expect(jest.mocked(analytics.setUserId).mock.calls).toEqual([['0']]);
});

it('has one instance', () => {
  expect(() => new AppAnalytics()).toThrow(TypeError);
});
