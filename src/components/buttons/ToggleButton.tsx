/*
 * Binds `LabelledSwitch` to a colour set drawn mostly from the theme's palette and passes its own
 * props through.
 */
import { colorPalette } from '../../theme/styleTables';
import { LabelledSwitch, type SwitchColors, type ToggleButtonProps } from './LabelledSwitch';

/**
 * `red` and `grey` are used only with `isGreenRedToggle`; the other four only without it.
 */
const COLORS: SwitchColors = {
  trackOn: '#EBB8B7',
  trackOff: colorPalette.lightGrey,
  thumbOn: colorPalette.valmoraRed,
  thumbOff: colorPalette.valmoraWhite,
  red: colorPalette.valmoraRed,
  grey: colorPalette.lightGrey,
};

/** The older labelled switch. New screens take `ToggleButtonV2`. */
export const ToggleButton = (props: ToggleButtonProps) => <LabelledSwitch {...props} colors={COLORS} />;
