/*
 * Presses both ways of the transfer block under several flags and checks which of them navigate
 * and which give an alert instead. The features are built by readFeatures itself, so the flags are
 * tested in the form the server sends.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as navigation from '../../../navigation/goTo';
import * as alerts from '../../../platform/systemAlert';
import { ThemeProvider } from '../../../theme/ThemeProvider';
import { readFeatures } from './features';
import { TransferBlock } from './TransferBlock';

const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);
const systemAlert = jest.spyOn(alerts, 'systemAlert').mockReturnValue(undefined);

const ON = { active: true };
const OFF = { active: false, isPrompt: false };
/**
 * Off is written as 0 and the prompt as text, and isTrue must read both forms.
 */
const EXPLAINED = { active: 0, isPrompt: '1', msg: 'Closed today' };

it.each([
  ['opens both ways', ON, ON, true, ['SLOT', 'TABLE'], 0],
  ['needs a float for the slot machine only', ON, ON, false, ['TABLE'], 0],
  ['tells why a way is closed', EXPLAINED, OFF, false, [], 1],
  ['stays shut', OFF, undefined, true, [], 0],
])('%s', (_, slotQrTransfer, tableGameTransfer, hasFloat, opened, told) => {
  // Drops the calls recorded for the row before, but keeps the stubbed return values.
  jest.clearAllMocks();
  render(
    <ThemeProvider>
      <TransferBlock features={readFeatures({ slotQrTransfer, tableGameTransfer })} hasFloat={hasFloat} />
    </ThemeProvider>,
  );
  // A press on a disabled button does nothing, so a shut way shows up in neither check.
  for (const name of [/^Slot/, 'Table Game']) fireEvent.press(screen.getByRole('button', { name }));
  expect(goTo.mock.calls.map(([, params]) => (params as { from: string }).from)).toEqual(opened);
  expect(systemAlert).toHaveBeenCalledTimes(told);
  if (told) expect(systemAlert).toHaveBeenCalledWith('Error', 'Closed today');
});
