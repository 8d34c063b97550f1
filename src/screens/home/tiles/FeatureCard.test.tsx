/*
 * Checks what a press on a tile does under different feature flags, and how tiles are sorted and
 * greyed. The press cases go through a real store and the real card, with navigation and the alert
 * replaced by recorders, so each case ends in either a message or a call of goTo. The last two
 * tests call the plain functions directly.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AlertContext } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import type { ApiStatus } from '../../../store/apiStatus';
import { HomeActions } from '../../../store/homeSlice';
import { createStore } from '../../../store/store';
import { FeatureCard } from './FeatureCard';
import { isTileGrey, splitTiles } from './homeTiles';

jest.mock('../../../navigation/goTo', () => ({ goTo: jest.fn() }));

/**
 * Flags of the tiles themselves, for rewards and trips. The cases add the feature's own flag
 * beside them, since a press looks at both.
 */
const OPEN = { featureCard_aem: { 0: { active: true }, 7: { active: true } } };

/**
 * Returns the text handed to the first alert, or undefined when the press raised none.
 */
function pressTile(type: string, flags: object) {
  const store = createStore();
  store.dispatch(HomeActions.setApiStatus({ init: { version: [] }, ...flags } as ApiStatus));
  const showAlert = jest.fn();
  render(
    <Provider store={store}>
      <AlertContext.Provider value={showAlert}>
        <FeatureCard type={type} title="A tile" icon="my_trips_icon" />
      </AlertContext.Provider>
    </Provider>,
  );
  fireEvent.press(screen.getByText('A tile'));
  return showAlert.mock.calls[0]?.[0];
}

// The recorder is shared by the cases; a call left over from the open feature would fail the later
// ones that expect no navigation.
beforeEach(() => jest.mocked(goTo).mockClear());

it.each([
  ['an open feature', '7', { ...OPEN, mytrips: { active: true } }, undefined],
  ['rewards that are off', '0', { ...OPEN, offerwallet: { active: false } }, "We'll be back shortly"],
  [
    'trips that are off with a word',
    '7',
    { ...OPEN, mytrips: { active: 0, isPrompt: 1, msg: 'Back at noon' } },
    'Back at noon',
  ],
  [
    'a tile with a message, though it is open',
    '7',
    { featureCard_aem: { 7: { active: true, isPrompt: true, msg: 'Not today' } } },
    'Not today',
  ],
])('%s', (_case, type, flags, message) => {
  // For the open feature the expected message is undefined, which also selects the navigation
  // check below.
  expect(pressTile(type, flags)).toBe(message);
  if (message) expect(goTo).not.toHaveBeenCalled();
  else expect(goTo).toHaveBeenCalledWith(HOME_STACK_NAV.myTripsScreen);
});

// "x" is in neither grid because it is not a number. "10" is a number without a bookable meaning,
// so it lands among the member's own.
it('puts what can be booked into one grid and the member’s own into the other', () => {
  const tiles = ['1', '0', '9', '6', '10', 'x'].map((type) => ({ type, title: type }));
  const { booking, own } = splitTiles(tiles);
  expect([booking, own].map((grid) => grid.map(({ type }) => type))).toEqual([
    ['1', '9'],
    ['0', '6', '10'],
  ]);
});

it('greys tiles by their own flag, and rewards by that of the offer wallet', () => {
  const apiStatus = { init: { version: [] }, ...OPEN, offerwallet: { active: false } } as ApiStatus;
  // Rewards are grey although their tile flag is active, trips follow their tile flag, and hotels
  // are grey because OPEN has no flag for them.
  expect(['0', '7', '1'].map((type) => isTileGrey(apiStatus, type))).toEqual([true, false, true]);
  expect(isTileGrey(null, '0')).toBe(false);
});
