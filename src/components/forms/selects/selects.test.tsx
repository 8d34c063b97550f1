/*
 * Draws Dropdown and DropdownV2, works them through presses found by role, name or text, and
 * checks what they show and report. Where a test needs the open list, it presses the button first
 * through one helper. The two differ in who owns the shown value: Dropdown waits until its screen
 * passes a text back, while DropdownV2 shows a picked record by itself. The last test calls the
 * placing of the list alone, with plain numbers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import '../../../i18n/i18n';
import { Dropdown } from './Dropdown';
import { DropdownV2 } from './DropdownV2';
import type { SelectHandle } from './SelectControl';
import { placeList } from './SelectList';

// The list opens once the button has been measured, which needs a real screen.
jest
  .spyOn(
    View.prototype as unknown as { measureInWindow: (done: (...box: number[]) => void) => void },
    'measureInWindow',
  )
  .mockImplementation((done) => done(20, 100, 300, 32));

/**
 * The name has to be what the button reads at that moment, placeholder or value. The mocked
 * measuring answers within the press, so the list can be looked up on the next line.
 */
const open = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('hands a picked text to the screen and shows it only once it comes back', () => {
  const onChange = jest.fn();
  const dropdown = (value: string) => (
    <Dropdown options={['Shows', 'Hotels']} value={value} onChange={onChange} placeholder="Choose" />
  );
  render(dropdown(''));
  open('Choose');
  fireEvent.press(screen.getByText('Hotels'));
  expect(onChange).toHaveBeenCalledWith('Hotels');
  // The value is still empty and the list has closed, so the text may stand nowhere.
  expect(screen.queryByText('Hotels')).toBeNull();

  screen.rerender(dropdown('Hotels'));
  expect(screen.getByText('Hotels')).toBeOnTheScreen();
});

it('opens on the value that its screen shows, in whatever letters', () => {
  const dropdown = (value: string) => (
    <Dropdown options={['BRUNEI', 'MALAYSIA']} value={value} onChange={jest.fn()} />
  );
  // The value changes before the list opens: a row worked out only at the first drawing would mark
  // BRUNEI.
  render(dropdown('Brunei'));
  screen.rerender(dropdown('Malaysia'));
  open('Malaysia');
  expect(screen.getByRole('option', { name: 'MALAYSIA', selected: true })).toBeOnTheScreen();
  expect(screen.getByRole('option', { name: 'BRUNEI', selected: false })).toBeOnTheScreen();
});

it('closes for VoiceOver without a choice', () => {
  const onChange = jest.fn();
  render(<Dropdown options={['Shows']} placeholder="Choose" onChange={onChange} />);
  open('Choose');
  fireEvent(screen.getByRole('button', { name: 'Close' }), 'accessibilityTap');
  expect(screen.queryByText('Shows')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();
});

it('does not open while disabled', () => {
  render(<Dropdown options={['Shows']} placeholder="Choose" onChange={jest.fn()} disabled />);
  open('Choose');
  expect(screen.queryByText('Shows')).toBeNull();
});

it('keeps up with choices that change while its list is open', () => {
  const dropdown = (options: string[]) => (
    <Dropdown options={options} placeholder="Choose" onChange={jest.fn()} />
  );
  render(dropdown(['Shows', 'Hotels']));
  open('Choose');
  screen.rerender(dropdown(['Rides']));
  expect(screen.getByText('Rides')).toBeOnTheScreen();
  expect(screen.queryByText('Hotels')).toBeNull();
});

it('reports the chosen record with its index and shows its label', () => {
  const onChange = jest.fn();
  const packages = [
    { value: 'RO', label: 'Room only' },
    { value: 'BB', label: 'With breakfast' },
  ];
  // The value is a copy, so the record has to be found by its content and not as the same object.
  render(<DropdownV2 options={packages} value={{ ...packages[0] }} isPackageSelection onChange={onChange} />);
  open('Room only');
  fireEvent.press(screen.getByText('With breakfast'));
  expect(onChange).toHaveBeenCalledWith(packages[1], 1);
  expect(screen.getByText('With breakfast')).toBeOnTheScreen();
});

it('is cleared and preselected by its screen, also among choices that arrive at the same time', () => {
  let handle: SelectHandle | null = null;
  const onChange = jest.fn();
  const setRef = (given: SelectHandle | null) => {
    handle = given;
  };
  const dropdown = (options: string[]) => (
    <DropdownV2 options={options} setRef={setRef} onChange={onChange} />
  );
  render(dropdown(['Old']));
  act(() => {
    // The old choices have no index 1. It must be looked up after both updates, where it means
    // Suite.
    handle?.selectIndex(1);
    screen.rerender(dropdown(['Twin', 'Suite']));
  });
  expect(screen.getByText('Suite')).toBeOnTheScreen();

  act(() => handle?.reset());
  expect(screen.getByText('Select')).toBeOnTheScreen();
  expect(onChange).not.toHaveBeenCalled();
});

it('opens its list where there is room, inside the column', () => {
  const phone = { width: 390, height: 844 };
  // Below the button: 100 + 32 and a gap of 4 give 136.
  expect(placeList({ x: 20, y: 100, width: 300, height: 32 }, phone, 390)).toMatchObject({
    left: 20,
    top: 136,
  });
  // Too low for a list below it, so the lower edge is set instead: 844 - 780 + 4 gives 68.
  expect(placeList({ x: 300, y: 780, width: 80, height: 32 }, phone, 390)).toMatchObject({
    left: 160,
    bottom: 68,
  });
  // A column of 430 centred in 1280 begins at 425, so 445 in the window is 20 inside the column.
  expect(
    placeList({ x: 445, y: 100, width: 300, height: 32 }, { width: 1280, height: 844 }, 430),
  ).toMatchObject({
    left: 20,
  });
});
