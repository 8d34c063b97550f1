import i18n, { inLanguage } from '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import type { FeatureFlagNode } from '../../../store/apiStatus';
import { isTrue } from '../../../utils/isTrue';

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
      const { active, isPrompt, msg, msgZH } = (account?.[name] ?? {}) as FeatureFlagNode;
      const isOn = isTrue(active);
      const explain = () => systemAlert(i18n.t('alert_error_text'), inLanguage(msg, msgZH));
      return [name, { isOn, isExplained: !isOn && isTrue(isPrompt), explain }];
    }),
  ) as Record<(typeof FEATURES)[number], Feature>;
