/*
 * Renders the whole profile screen with the real store and a stubbed adapter, and follows a member
 * through it: which links and fields are shown, and what is saved, asked and opened after a press.
 * `open` puts a profile in the store and renders, then `press` acts as the member. The stub
 * records procedure names in `asked` and looks up `answers` when it is called, so a test can
 * change a reply after the screen has opened. Both are reset before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { EwalletProfileScreen } from './EwalletProfileScreen';

// The screen is rendered without a navigation container, which the real `useFocusEffect` needs.
// The rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * Navigation is recorded and goes nowhere, so the tests judge it by the arguments.
 */
const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Complete in what the accept button asks for, so a test makes a gap by overriding a single field.
 */
const PROFILE = {
  email: 'ben@example.com',
  mobile: '+60125550102',
  firstName: 'BEN',
  lastName: 'LIM',
  nationality: 'Malaysia',
  country: 'Malaysia',
  state: 'SELANGOR',
  nricPassport: '920903-14-6021',
  dob: '19920903',
  linkedKRX: 0,
  editableFields: ['firstName', 'lastName', 'nricPassport'],
  sessionId: 'S1',
};
/**
 * The two differ in nothing but `cardType`: the same count and card number make a rewards card
 * with 31A, yet an online membership with EO.
 */
const CARD = { linkedKRX: 1, linkedCards: [{ cardId: '30001234', cardType: '31A' }] };
const MEMBERSHIP = { linkedKRX: 1, linkedCards: [{ cardId: '30001234', cardType: 'EO' }] };

/** What was asked, in order, and the answers that differ from plain success. */
let asked: string[];
let answers: Record<string, object>;
// By default a reply echoes the stored profile, so loading changes nothing. The overrides are
// spread last and can therefore replace `success` or `result`.
jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure) => {
  asked.push(procedure);
  const { profile } = store.getState().user;
  return {
    isSuccessful: true,
    success: true,
    result: profile,
    ...answers[procedure],
  } as AdapterResponse<never>;
});

/**
 * The profile is stored before rendering, so the first render already sees it. `profile` is laid
 * over PROFILE, which lets `{ lastName: '' }` blank one field.
 */
async function open(profile: object = {}) {
  store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, ...profile }));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={METRICS}>
        <EwalletProfileScreen />
      </SafeAreaProvider>
    </Provider>,
  );
  await screen.findByRole('button', { name: 'ACCEPT' });
}

/** Buttons act a moment after their press. */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    // Real time, spent inside `act`, so that the saving and the requests set off by the press can
    // finish before the test goes on.
    await new Promise((then) => setTimeout(then, 250));
  });

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the spies set up above go on
  // working.
  jest.clearAllMocks();
  asked = [];
  answers = {};
});

it.each([
  ['no card', {}, { links: ['Sign Up', 'Link Your Card'], hasNames: true, hasCardId: false }],
  ['an online membership', MEMBERSHIP, { links: ['Sign Up'], hasNames: false, hasCardId: false }],
  ['a rewards card', CARD, { links: [], hasNames: false, hasCardId: true }],
])('shows a member with %s what applies', async (_name, profile, { links, hasNames, hasCardId }) => {
  await open(profile);
  // The `queryBy` calls give null for what is absent where `getBy` would throw, which is needed to
  // check that something isn't shown.
  const shown = ['Sign Up', 'Link Your Card'].filter((name) => screen.queryByRole('button', { name }));
  expect(shown).toEqual(links);
  expect(!!screen.queryByLabelText('First Name')).toBe(hasNames);
  expect(!!screen.queryByText(/KRXID/)).toBe(hasCardId);
});

it('saves what was typed last before it begins the activation', async () => {
  await open();
  // `cardLinked: 1` leads to the branch for members who have a card. Without it the screen would
  // go on to link one.
  answers.preActivateEwallet = { result: { cardLinked: 1, cardId: '30001234', email: 'ben@example.com' } };
  // The field gets focus and text but no blur, so the new name is still being edited when the
  // button is pressed.
  fireEvent(screen.getByLabelText('First Name'), 'focus', {});
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Benjamin');
  await press('ACCEPT');
  // Just the last two requests count, as opening the screen has already sent its own. Their order
  // is the point of the test.
  expect(asked.slice(-2)).toEqual(['updateProfile', 'preActivateEwallet']);
  expect(goTo).toHaveBeenCalledWith(
    expect.objectContaining({ routeName: 'contact-auth-screen' }),
    expect.objectContaining({ action: 'preActivate', actionType: '25', cardId: '30001234' }),
  );
});

it('signs up for a card with what was typed last', async () => {
  await open({ lastName: '' });
  // The default reply would echo the stored profile, which was opened without a last name. This
  // one brings a filled one, as a server does after saving.
  answers.updateProfile = { result: PROFILE };
  fireEvent(screen.getByLabelText('Last Name'), 'focus', {});
  fireEvent.changeText(screen.getByLabelText('Last Name'), 'Lim');
  await press('Sign Up');
  expect(systemAlert).not.toHaveBeenCalled();
  expect(goTo).toHaveBeenCalledWith(
    expect.objectContaining({ routeName: 'ewallet-activation-screen' }),
    expect.objectContaining({ action: 'signUpEwallet' }),
  );
});

it('stays when a detail couldn’t be saved', async () => {
  await open();
  answers.updateProfile = { success: false, msg: 'This number is already registered.' };
  fireEvent(screen.getByLabelText('First Name'), 'focus', {});
  fireEvent.changeText(screen.getByLabelText('First Name'), 'Benjamin');
  await press('ACCEPT');
  expect(asked).not.toContain('preActivateEwallet');
  // The refusal is expected on the page itself, as an element with the alert role.
  expect(screen.getByRole('alert')).toHaveTextContent('This number is already registered.');
});

it('wants the country too for a rewards card, and all the rest for the wallet', async () => {
  // A missing country leaves the accept button enabled and stops just the sign-up.
  await open({ country: '' });
  expect(screen.getByRole('button', { name: 'ACCEPT' })).toBeEnabled();
  await press('Sign Up');
  expect(systemAlert).toHaveBeenCalledWith('', expect.stringContaining('complete your details'));
  expect(goTo).not.toHaveBeenCalled();

  // Changed in the store while the screen is open, so this also shows that the button follows the
  // stored profile.
  act(() => void store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, dob: '' })));
  expect(screen.getByRole('button', { name: 'ACCEPT' })).toBeDisabled();
});
