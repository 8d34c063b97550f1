import { act, renderHook } from '@testing-library/react-native';
import { AppState, Keyboard, type TextInput } from 'react-native';
import type { DetailsForm } from './useDetailsForm';
import { useTextField } from './useTextField';

const details = { nricPassport: 'K1234567' };
const formWith = (focused?: string) => ({ details, focused }) as DetailsForm;
const heard = (watch: jest.SpyInstance) => watch.mock.calls.map(([, listener]) => listener);

/** A phone's field, without the text: its caret stands where the finger has put it. */
function openField() {
  const native = {
    selection: [3, 3],
    setSelection(...range: number[]) {
      this.selection = range;
    },
    blur: jest.fn(),
  };
  const { result, rerender } = renderHook((form: DetailsForm) => useTextField(form, 'nricPassport'), {
    initialProps: formWith(),
  });
  result.current.ref.current = native as unknown as TextInput;
  return { native, result, focus: () => rerender(formWith('nricPassport')) };
}

it('shows a number masked, and selects the whole of it to be typed over', () => {
  const { native, result, focus } = openField();
  expect(result.current.value).toBe('K****7');
  focus();
  expect(result.current.value).toBe('K1234567');
  expect(native.selection).toEqual([0, 8]);
});

it.each([
  ['the keyboard is closed', jest.spyOn(Keyboard, 'addListener'), undefined],
  ['the app leaves the front', jest.spyOn(AppState, 'addEventListener'), 'background'],
])('leaves the field, which saves it, when %s', (_, watch, event) => {
  const { native, focus } = openField();
  watch.mockClear();
  focus();
  act(() => heard(watch)[0](event));
  expect(native.blur).toHaveBeenCalled();
});
