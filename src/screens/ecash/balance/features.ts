import i18n from '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import type { FeatureFlagNode } from '../../../store/apiStatus';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

const FEATURES = ['floatTopup', 'slotQrTransfer', 'tableGameTransfer'] as const;
type Feature = {
  isOn: boolean;
  /** Off, but a press tells why. */
  isExplained: boolean;
  explain: () => void;
};

/** What the server offers of the e-cash account; what it doesn't mention is off. */
export const readFeatures = (account: FeatureFlagNode | undefined) =>
  Object.fromEntries(
    FEATURES.map((name) => {
      const flag = (account?.[name] ?? {}) as FeatureFlagNode;
      const isOn = isTrue(flag.active);
      const explain = () => systemAlert(i18n.t('alert_error_text'), getErrorMessage(flag));
      return [name, { isOn, isExplained: !isOn && isTrue(flag.isPrompt), explain }];
    }),
  ) as Record<(typeof FEATURES)[number], Feature>;
