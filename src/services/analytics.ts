import { analytics } from '../platform/monitoring/analytics';
import type { EventValues } from '../platform/monitoring/analytics.types';
import { performanceAgent } from '../platform/monitoring/performanceAgent';
import { oneAfterAnother } from '../utils/waiting/oneAfterAnother';

/** The agent takes numbers as they are and anything else as JSON text. */
const toActionValues = (values: EventValues = {}) =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([name, value]) => [name, typeof value === 'number' ? value : JSON.stringify(value)]),
  );

/** Nobody waits for analytics, and no screen may fail by it. */
async function quietly(work: () => Promise<void>) {
  try {
    await work();
  } catch {
    // Lost events are not worth a word to the user.
  }
}

/** Reports to both services; the agent hears only of what the analytics service has accepted. */
const report = (event: string, action: string, values?: EventValues) =>
  quietly(async () => {
    await analytics.logEvent(event, values);
    await performanceAgent.reportAction(action, toActionValues(values));
  });

/** A member who has left must not come back because the services took the two calls in another order. */
const inTurn = oneAfterAnother();

const identify = (id: string | null) =>
  inTurn(() =>
    quietly(async () => {
      await analytics.setUserId(id);
      await performanceAgent.identify(id);
    }),
  );

type Method = { method: string };

export class AppAnalytics {
  static readonly currentInstance = new AppAnalytics();

  constructor() {
    if (AppAnalytics.currentInstance) {
      throw new TypeError(
        'Cannot instantiate AppAnalytics instance through constructor, use AppAnalytics.currentInstance instead',
      );
    }
  }

  trackEvent = (name: string, params?: EventValues) =>
    report(name.replace(/\s/g, '_').toLowerCase(), name, params);

  trackScreen = ({ screenName, screenClass }: { screenName: string; screenClass: string }) =>
    quietly(async () => {
      await analytics.logEvent('screen_view', { screen_name: screenName, screen_class: screenClass });
      await performanceAgent.reportAction(`Enter Screen - ${screenName}`, {});
    });

  setUser = async (id?: string | number | null) => {
    const text = String(id ?? '');
    if (text) await identify(text);
  };
  resetUser = () => identify(null);
  setUserProperties = (properties: Record<string, string | null>) =>
    quietly(() => analytics.setUserProperties(properties));

  logLogin = (params: Method) => report('login', `login_${params.method}`, params);
  logSignUp = (params: Method) => report('sign_up', `signup_${params.method}`, params);

  logAddToCart = (params?: EventValues) => report('add_to_cart', 'Add to Cart', params);
  logRemoveFromCart = (params?: EventValues) => report('remove_from_cart', 'Remove from Cart', params);
  logViewCart = (params?: EventValues) => report('view_cart', 'View Cart', params);
  logBeginCheckout = (params?: EventValues) => report('begin_checkout', 'Begin Checkout', params);
  logAddPaymentInfo = (params?: EventValues) => report('add_payment_info', 'Add Payment Info', params);
  logPurchase = (params?: EventValues) => report('purchase', 'Purchase Success', params);
  logViewItemList = (params?: EventValues) => report('view_item_list', 'View Item List', params);
  logViewItem = (params?: EventValues) => report('view_item', 'View Item', params);
}
