import { performanceAgent } from '../../platform/monitoring/performanceAgent';

/** Names a press to the monitoring agent. */
export function reportPress(action: string) {
  performanceAgent.reportAction(action, {}).catch(() => undefined);
}
