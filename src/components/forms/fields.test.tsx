/*
 * Checks the form fields and checkboxes from the outside: tests render a component, type, press or
 * leave it, and compare what the callbacks receive or what is shown. The pure helpers of the
 * e-mail and mobile field are also called directly, so that a wrong rule can be told from wrong
 * wiring. Fields are mostly found by their automation ids, which makes the format of those ids
 * part of what is tested.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import '../../i18n/i18n';
import { Checkbox } from './Checkbox';
import { CheckboxV2 } from './CheckboxV2';
import { FormInput } from './FormInput';
import { InputField, type InputFieldProps } from './InputField';
import { entryModeOf, withoutDialCode } from './inputs/FormEmailMobileInput';
import { PinField } from './PinField';

const { FormTextInput, FormEmailMobileInput, FormDateInput } = FormInput;

// One mock serves the whole group and is cleared before each test, because the edit test compares
// the complete list of calls and a leftover one would fail it.
describe('input field', () => {
  const onChange = jest.fn();
  const field = (props: Partial<InputFieldProps>) => (
    <InputField fieldName="mobile" value="12" onChange={onChange} placeHolderText="Mobile" {...props} />
  );
  const input = () => screen.getByTestId('com.orvanta.brisol.InputField.TextInput01Mobile');
  beforeEach(() => onChange.mockClear());

  // The index is handed over only together with `supportList`. The number pad case shows the
  // filter at work: "1a-2" arrives as "12".
  it.each<[string, Partial<InputFieldProps>, unknown[]]>([
    ['a plain field', {}, ['mobile', '1a-2']],
    ['a field with an index but no list', { listIndex: 2 }, ['mobile', '1a-2']],
    ['a row of a list', { supportList: true, listIndex: 2 }, ['mobile', '1a-2', 2]],
    ['a number pad', { keyboardType: 'number-pad' }, ['mobile', '12']],
  ])('reports an edit of %s', (_, props, expected) => {
    render(field(props));
    fireEvent.changeText(input(), '1a-2');
    expect(onChange.mock.calls).toEqual([expected]);
  });

  // Both callbacks write into one list, so the comparison covers their order as well as their
  // arguments.
  it('tells of the lost focus before it hands over the value', () => {
    const calls: unknown[] = [];
    render(field({ onKeyBlur: () => calls.push('blur'), onBlur: (...given) => calls.push(given) }));
    fireEvent(input(), 'blur');
    expect(calls).toEqual(['blur', ['mobile', '12']]);
  });

  // Rerendering keeps the component mounted, so this catches a field that reads `password` only
  // once, at its first render.
  it('hides the text again when it becomes a password again', () => {
    render(field({ password: true }));
    expect(input().props.secureTextEntry).toBe(true);
    screen.rerender(field({ password: false }));
    expect(input().props.secureTextEntry).toBe(false);
    screen.rerender(field({ password: true }));
    expect(input().props.secureTextEntry).toBe(true);
  });
});

// In the mode "both", a text needs five characters and the shape of a number. "1234" is too short,
// and five blanks are long enough but hold no digit. A fixed mode is returned whatever the text
// is, even an empty one.
it.each([
  ['1234', 'both', 'email'],
  ['12345', 'both', 'mobile'],
  ['+60123', 'both', 'mobile'],
  ['ab12345', 'both', 'email'],
  ['12345', 'email', 'email'],
  ['', 'mobile', 'mobile'],
  ['     ', 'both', 'email'],
  [undefined, 'both', 'email'],
] as const)('takes "%s" in the mode "%s" as %s', (value, inputMode, expected) => {
  expect(entryModeOf(value, inputMode)).toBe(expected);
});

// Only the last report is compared, since the field also reports "email" when it mounts. Going
// back to four characters has to report "email" again.
it('offers a dial code and reports the mode once a number is typed', () => {
  const onChangeInputMode = jest.fn();
  const field = (value: string) => (
    <FormEmailMobileInput value={value} onChangeInputMode={onChangeInputMode} />
  );
  render(field('1234'));
  expect(screen.queryByText('+60')).toBeNull();
  screen.rerender(field('12345'));
  expect(screen.getByText('+60')).toBeOnTheScreen();
  expect(onChangeInputMode).toHaveBeenLastCalledWith('mobile');
  screen.rerender(field('1234'));
  expect(onChangeInputMode).toHaveBeenLastCalledWith('email');
});

// "+60 12-555 0101" becomes "+60125550101", and cutting the three characters of the dial code
// leaves nine digits, enough to count as a national number. A bare "+60" is too short to pass as a
// written number and stays. Another country's code is kept, and the invisible direction marks go
// before anything is compared.
it.each([
  ['+60 12-555 0101', '125550101'],
  ['+60', '+60'],
  ['+65 8123 4567', '+6581234567'],
  ['012-555 0101', '0125550101'],
  ['\u202a+60 12-555 0101\u202c', '125550101'],
  ['\u202a012-555 0101\u202c', '0125550101'],
  ['1990-ann@example.com', '1990-ann@example.com'],
])('takes "%s" for "%s" beside the dial code +60', (text, number) => {
  expect(withoutDialCode(text, '+60')).toBe(number);
});

// The field compares the new text with the old to tell a paste from a keystroke. From "2001-081"
// to "2001-0815" one character is added, so the hyphen stays; from "125" to "012-555 0101" more
// has changed than one key can, so the text is reduced to digits. Shortening "2001-0815@x" leaves
// no differing character and isn't taken for a paste either. The limit of 16 cuts the long number
// but not the address, which has 24 characters.
it.each([
  ['an address over a number', 'both', '125550101', 'someone.else@example.com', 'someone.else@example.com'],
  ['too long a number', 'both', '125550101', '12345678901234567890', '1234567890123456'],
  ['a written number that is pasted', 'both', '125', '012-555 0101', '0125550101'],
  ['a number typed with its dial code', 'both', '+601255', '+6012555', '12555'],
  ['the beginning of an address', 'both', '2001-081', '2001-0815', '2001-0815'],
  ['the rest of an address', 'both', '2001-0815@x', '2001-0815', '2001-0815'],
  ['an address where no number may stand', 'email', '', '2001-0815', '2001-0815'],
] as const)('takes %s', (_, inputMode, value, changed, expected) => {
  const onChangeText = jest.fn();
  render(<FormEmailMobileInput {...{ value, inputMode, onChangeText }} automationId="f" />);
  const input = screen.getByTestId('com.orvanta.brisol.FormTextInput.f');
  // A limit of the field itself would cut the text before the app sees it.
  expect(input.props.maxLength).toBeUndefined();
  fireEvent.changeText(input, changed);
  expect(onChangeText).toHaveBeenCalledWith(expected);
});

// Leaving the field calls back only if the text changes. The address is no written number, so no
// call is made and `lastCall` is undefined.
it.each([
  ['012-555 0101', ['0125550101']],
  ['2001-0815@example.com', undefined],
])('makes digits of a typed number, not of an address, when the field is left: %s', (value, expected) => {
  const onChangeText = jest.fn();
  render(<FormEmailMobileInput value={value} onChangeText={onChangeText} automationId="f" />);
  fireEvent(screen.getByTestId('com.orvanta.brisol.FormTextInput.f'), 'blur');
  expect(onChangeText.mock.lastCall).toEqual(expected);
});

it('hides a PIN and asks for digits', () => {
  render(<PinField label="PIN" pin="12" onChange={jest.fn()} />);
  // On Android the keyboard that private texts get would show the PIN.
  expect(screen.getByLabelText('PIN').props).toMatchObject({
    secureTextEntry: true,
    keyboardType: 'number-pad',
  });
});

it('keeps an identity number from the keyboard’s memory', () => {
  render(<FormTextInput value="" automationId="f" inputType="nricPassport" autoCapitalize="characters" />);
  const { autoCorrect, spellCheck } = screen.getByTestId('com.orvanta.brisol.FormTextInput.f').props;
  expect([autoCorrect, spellCheck]).toEqual([false, false]);
});

// A native limit of 6 would cut "123 4567" to "123 45" and leave five digits. Here the blank is
// removed first, and "1234567" is then cut to "123456".
it('keeps the six digits of a code that is pasted with a blank', () => {
  const onChangeText = jest.fn();
  render(
    <FormTextInput
      value=""
      automationId="f"
      keyboardType="number-pad"
      maxLength={6}
      onChangeText={onChangeText}
    />,
  );
  const input = screen.getByTestId('com.orvanta.brisol.FormTextInput.f');
  expect(input.props.maxLength).toBeUndefined();
  fireEvent.changeText(input, '123 4567');
  expect(onChangeText).toHaveBeenCalledWith('123456');
});

// The input type brings a limit of its own, and an explicit `maxLength` takes precedence over it.
it.each([
  [{ inputType: 'password' }, 15],
  [{ inputType: 'nricPassport' }, 20],
  [{ inputType: 'password', maxLength: 6 }, 6],
  [{}, undefined],
])('limits a form field with %j to %s characters', (props, expected) => {
  render(<FormTextInput value="x" automationId="f" {...props} />);
  expect(screen.getByTestId('com.orvanta.brisol.FormTextInput.f').props.maxLength).toBe(expected);
});

// Texts are read as YYYYMMDD. "19900231" has eight digits but names no real day, so the
// placeholder appears instead of a date rolled over into March.
it.each([
  ['19900131', '31/01/1990'],
  [new Date(1990, 0, 31), '31/01/1990'],
  ['19900231', 'Select date'],
  ['abc', 'Select date'],
  ['', 'Select date'],
])('shows the date %s as %s', (value, expected) => {
  render(<FormDateInput value={value} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

// The first "off" comes from mounting the box unchecked, the "on" from the press. Rerendering with
// the same `isChecked` must add no further call.
it('tells the screen how a checkbox starts and how it changes', () => {
  const calls: string[] = [];
  const box = (isChecked: boolean) => (
    <Checkbox
      text="Agree"
      isChecked={isChecked}
      onChecked={() => calls.push('on')}
      onUnchecked={() => calls.push('off')}
    />
  );
  render(box(false));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Agree' }));
  screen.rerender(box(false));
  expect(calls).toEqual(['off', 'on']);
});

// A link nested inside the checkbox would be out of reach for screen readers, so the box carries
// the full sentence as its name while the link stays outside it. Pressing the link must not tick
// the box; pressing the words around it must.
it('keeps the links of a consent beside its box, which speaks them too', () => {
  const openTerms = jest.fn();
  render(
    <Checkbox>
      <Text>
        I accept the
        <Text role="link" onPress={openTerms}>
          {' terms'}
        </Text>
      </Text>
    </Checkbox>,
  );
  const box = screen.getByRole('checkbox', { name: 'I accept the terms' });
  expect(within(box).queryByRole('link')).toBeNull();

  fireEvent.press(screen.getByRole('link'));
  expect(openTerms).toHaveBeenCalledTimes(1);
  expect(box).not.toBeChecked();
  fireEvent.press(screen.getByText(/I accept/));
  expect(box).toBeChecked();
});

// The callback gets the state being asked for, then the field name and the value. A ticked box
// therefore asks for false, and a disabled one doesn't ask at all.
it.each([
  [{ selected: true }, [[false, 'terms', '1']]],
  [{ tickInVisible: true }, [[true, 'terms', '1']]],
  [{ disable: true }, []],
])('asks for the new state when the label of a checkbox with %j is pressed', (props, expected) => {
  const onChange = jest.fn();
  render(<CheckboxV2 checkboxText="Agree" fieldName="terms" value="1" onChange={onChange} {...props} />);
  fireEvent.press(screen.getByText('Agree'));
  expect(onChange.mock.calls).toEqual(expected);
});
