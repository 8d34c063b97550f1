/*
 * Binds `LabelledSwitch` to fixed colours, with a thumb that is red for both on and off in the
 * ordinary look.
 */
import { LabelledSwitch, type SwitchColors, type ToggleButtonProps } from './LabelledSwitch';

const COLORS: SwitchColors = {
  trackOn: '#EBB8B7',
  trackOff: 'lightgray',
  thumbOn: 'red',
  thumbOff: 'red',
  red: 'red',
  grey: 'lightgray',
};

export const ToggleButtonV2 = (props: ToggleButtonProps) => <LabelledSwitch {...props} colors={COLORS} />;
