import { ActionButtonV2 } from './ActionButtonV2';
import { IconButtonV3 } from './IconButtonV3';
import { RadioButton } from './RadioButton';
import { RoundSymbolButton } from './RoundSymbolButton';
import { ThemedLinkButton } from './ThemedLinkButton';
import { ToggleButtonV2 } from './ToggleButtonV2';

/** The newer buttons under plain names. */
export const Button = {
  ActionButton: ActionButtonV2,
  LinkButton: ThemedLinkButton,
  IconButton: IconButtonV3,
  RadioButton,
  RoundSymbolButton,
  ToggleButton: ToggleButtonV2,
};
