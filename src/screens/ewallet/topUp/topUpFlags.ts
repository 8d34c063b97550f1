import type { ApiStatus, FeatureFlagNode } from '../../../store/apiStatus';

export type MethodFlag = { type: string; active?: unknown };

type TopUpFlags = FeatureFlagNode & {
  /** In ringgit. */
  minAmount?: number;
  maxAmount?: number;
  method?: MethodFlag[];
};

/** How the cash purse may be topped up. It is the only one that can be. */
export function cashTopUpFlags(status: ApiStatus | null | undefined): TopUpFlags {
  const cash = status?.ewallet?.slcc as FeatureFlagNode | undefined;
  return (cash?.topup as TopUpFlags | undefined) ?? {};
}
