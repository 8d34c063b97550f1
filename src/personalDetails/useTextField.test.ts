/*
 * Runs the hook on a hand-made form and a fake native field, and checks the masking, the selection
 * and when the field is blurred. Each case opens the field without the focus, puts the fake into
 * the hook's ref and then rerenders with the focus, so that the effects act on the fake. Listeners
 * are taken from spies and called by hand, so no real keyboard or app state has to change.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, Keyboard, type TextInput } from 'react-native';
import type { TextDetail } from './details';
import type { DetailsForm } from './useDetailsForm';
import { useTextField } from './useTextField';

const details = { nricPassport: 'K1234567', firstName: 'HANA' };
const formWith = (focused?: string) => ({ details, focused }) as DetailsForm;
/**
 * The listener is the second argument of both `addListener` and `addEventListener`, so one helper
 * serves either spy.
 */
const heard = (watch: jest.SpyInstance) => watch.mock.calls.map(([, listener]) => listener);

/** A phone's field, without the text: its caret stands where the finger has put it. */
function openField(field: TextDetail = 'nricPassport') {
  const native = {
    selection: [3, 3],
    setSelection(...range: number[]) {
      this.selection = range;
    },
    blur: jest.fn(),
  };
  const { result, rerender } = renderHook((form: DetailsForm) => useTextField(form, field), {
    initialProps: formWith(),
  });
  // Must come before `focus()`: the layout effect reads the ref during that rerender, and would
  // skip the selection if it were still null.
  result.current.ref.current = native as unknown as TextInput;
  return { native, result, focus: () => rerender(formWith(field)) };
}

it('shows a number masked, and selects the whole of it to be typed over', () => {
  const { native, result, focus } = openField();
  expect(result.current.value).toBe('K****7');
  focus();
  expect(result.current.value).toBe('K1234567');
  expect(native.selection).toEqual([0, 8]);
});

const keyboard = jest.spyOn(Keyboard, 'addListener');
const app = jest.spyOn(AppState, 'addEventListener');

it.each([
  ['nricPassport', 'saved', 'the keyboard is closed', keyboard, 'active'],
  ['firstName', 'saved', 'the app is left', app, 'background'],
  ['nricPassport', 'left as typed', 'the app is left', app, 'inactive'],
  ['nricPassport', 'left as typed', 'the app takes the keyboard along', keyboard, 'background'],
] as const)('%s is %s when %s', (field, outcome, _, watch, state) => {
  const { native, focus } = openField(field);
  // The spies are shared by all cases. Without this, `heard(watch)[0]` could be the listener of an
  // earlier case, bound to another field.
  watch.mockClear();
  focus();
  // The hook's `leave` reads `AppState.currentState` and not the event's argument, so the state
  // has to be set before the listener is called.
  AppState.currentState = state;
  act(() => heard(watch)[0](state));
  // A field is saved when it loses the focus.
  expect(native.blur).toHaveBeenCalledTimes(outcome === 'saved' ? 1 : 0);
});
