/*
 * Drives the form hook against the real store and the real save queue, with only the adapter's
 * request, the alert and the focus effect replaced. Requests stay open in `waiting` until a test
 * answers them, so a test decides what happens between sending and answering. `open` renders the
 * hook and gives shorthands for what a member does; `confirm` answers the oldest request with
 * success. The store and the queue are shared by the tests, so the set-up before each one has to
 * empty what the last one left.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { systemAlert } from '../platform/systemAlert';
import { logout } from '../services/account/session';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { DETAIL_FIELDS } from './details';
import { useDetailsForm } from './useDetailsForm';

// The real `useFocusEffect` needs a navigator around it, and the hook is rendered here without
// one.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
jest.mock('../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
const alert = jest.mocked(systemAlert);

const PROFILE = {
  email: 'ben@example.com',
  mobile: '+60125550102',
  firstName: 'BEN',
  lastName: 'LIM',
  nationality: 'MALAYSIA',
  country: 'MALAYSIA',
  state: 'SELANGOR',
  nricPassport: '920903-14-6021',
  dob: '19920903',
  editableFields: [...DETAIL_FIELDS, 'email'],
};
/**
 * `isLostConnection` goes by the error, and this one has to count as lost: it leads to the
 * question whether to send again, while the "Internal Server Error" below goes straight to the
 * field.
 */
const OFFLINE = new Error('The request failed. Please check your Internet connection.');

type Answer = AdapterResponse | Error;

/** The requests that wait for an answer, in the order in which they were sent. */
const waiting: { details: Record<string, string>; answer: (answer: Answer) => Promise<void> }[] = [];

// Spying on the prototype catches the request whichever adapter instance sends it.
jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(
  (_procedure, params) =>
    new Promise<AdapterResponse<never>>((resolve, reject) => {
      const settle = (answer: Answer) =>
        answer instanceof Error ? reject(answer) : resolve(answer as AdapterResponse<never>);
      waiting.push({
        details: params as Record<string, string>,
        // Answering inside `act` lets the save finish and the hook draw again before the test
        // looks at the form.
        answer: (answer) => act(async () => settle(answer)),
      });
    }),
);

/** The service writes everything in capitals. */
async function confirm() {
  // Beyond the details the answer repeats `PROFILE`, its old e-mail address included, which the
  // test about a changed contact relies on. With no request waiting, nothing is answered and the
  // next expectation has to notice.
  const { details, answer } = waiting.shift() ?? {};
  const kept = DETAIL_FIELDS.map((field) => [field, details?.[field].toUpperCase()]);
  await answer?.({ success: true, result: { ...PROFILE, ...Object.fromEntries(kept) } });
}

function open(options: Partial<Parameters<typeof useDetailsForm>[0]> = {}) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(
    () => useDetailsForm({ afterWrongNumber: 'restore', readsBirthDate: false, ...options }),
    { wrapper },
  );
  return {
    // The action gets the form as last drawn. Calls within one action share that drawing, so they
    // see each other's texts only because the hook keeps its drafts in a ref.
    do: (action: (form: typeof result.current) => void) => act(async () => action(result.current)),
    enter: (field: 'firstName' | 'lastName' | 'nricPassport', text: string) =>
      act(async () => {
        result.current.focus(field);
        result.current.type(field, text);
        result.current.leave(field);
      }),
    // A getter, so that a test reads the details as they are at that moment and not as they were
    // when the form was opened.
    get shown() {
      return result.current.details;
    },
    problemOf: (field: (typeof DETAIL_FIELDS)[number]) => result.current.problemOf(field),
  };
}

beforeEach(async () => {
  // The new sign-in has to come first. Requests left by the last test then belong to a member who
  // is gone, and their failure ends quietly; otherwise the lost connection would ask to retry and
  // block the queue.
  beginNextSignIn();
  while (waiting.length) await waiting.shift()?.answer(OFFLINE);
  // Clears the recorded calls but keeps the implementations, so requests are still caught in
  // `waiting`.
  jest.clearAllMocks();
  store.dispatch(UserActions.updateProfileInfo(PROFILE));
});

it('saves each change after the one before, with what that has left in the account', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  await form.do(({ chooseCountry }) => chooseCountry('Japan'));
  await form.do(({ chooseCountry }) => chooseCountry('China'));
  // Three changes are held by now, but the second and third wait in the queue until the first has
  // its answer.
  expect(waiting).toHaveLength(1);
  expect(waiting[0].details).toMatchObject({ firstName: 'Benjamin', country: 'MALAYSIA', dob: '19920903' });

  await confirm();
  expect(form.shown).toMatchObject({ firstName: 'BENJAMIN', country: 'China', state: 'OTHERS' });
  // Japan is still sent although China was picked since. The name is already in capitals, because
  // a request is put together only when its turn comes, from the account as the last answer left
  // it.
  expect(waiting[0].details).toMatchObject({ firstName: 'BENJAMIN', country: 'Japan', state: 'OTHERS' });
  await confirm();
  // The answer about Japan removes only the draft that was sent with it; China is a later record
  // and stays on top.
  expect(form.shown.country).toBe('China');
  await confirm();
  expect(form.shown.country).toBe('CHINA');
});

it('keeps what is being typed when an answer arrives', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  await form.do(({ focus, type }) => {
    focus('lastName');
    type('lastName', 'Li');
  });
  // Typing makes a new draft for the first name, so the answer about "Benjamin" finds another
  // record than the one it was sent with and leaves "Benny" alone.
  await form.do(({ focus, type }) => {
    focus('firstName');
    type('firstName', 'Benny');
  });
  await confirm();
  expect(form.shown).toMatchObject({ firstName: 'Benny', lastName: 'Li' });
});

it('shows a refusal at the field that it is about, and saves the others without its value', async () => {
  const form = open();
  await form.enter('nricPassport', '900101145566');
  await form.do(({ chooseState }) => chooseState('JOHOR'));
  await waiting.shift()?.answer({ success: false, msg: 'This number is already registered.' });
  expect(form.problemOf('nricPassport')).toBe('This number is already registered.');
  expect(form.shown.nricPassport).toBe('900101-14-5566');

  // The refused number stays in its field only. It isn't marked as waiting, so the change of state
  // goes out with the number that the account holds.
  expect(waiting[0].details).toMatchObject({ state: 'JOHOR', nricPassport: PROFILE.nricPassport });
  await confirm();
  expect(form.problemOf('state')).toBeUndefined();
  expect(form.problemOf('nricPassport')).toBeTruthy();
  await form.do(({ type }) => type('nricPassport', '9001'));
  expect(form.problemOf('nricPassport')).toBeUndefined();
});

it('offers to send a lost change again, and keeps it in its field when that is lost too', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  await waiting.shift()?.answer(OFFLINE);
  // The pause of 500 ms starts only after the button is pressed, so the fake clock must be in
  // place before that.
  jest.useFakeTimers();
  alert.mock.lastCall?.[2]?.[0].onPress?.();
  await act(() => jest.advanceTimersByTimeAsync(500));
  jest.useRealTimers();
  expect(waiting[0].details.firstName).toBe('Benjamin');
  await waiting.shift()?.answer(OFFLINE);
  expect(form.shown.firstName).toBe('Benjamin');
  expect(form.problemOf('firstName')).toMatch('Connection lost');
});

it('sends a lost change once more, with all that belongs to it, when everything is to be saved', async () => {
  const form = open();
  await form.do(({ chooseCountry }) => chooseCountry('Japan'));
  // This error isn't a lost connection, so no retry is offered. The problem is put on the country
  // alone, while the state that was picked with it stays as a draft without one.
  await waiting.shift()?.answer(new Error('Internal Server Error'));
  expect(form.problemOf('country')).toBeTruthy();

  let saved: Promise<boolean> | undefined;
  // The promise is stored rather than returned, as `act` would otherwise wait for a save whose
  // answer the test gives only further down.
  await form.do(({ waitUntilSaved }) => {
    saved = waitUntilSaved();
  });
  // `country` is followed by `state`, so the repeated save takes both along: Japan never goes out
  // with SELANGOR.
  expect(waiting[0].details).toMatchObject({ country: 'Japan', state: 'OTHERS' });
  await confirm();
  expect(await saved).toBe(true);
});

it('isn’t done with a wrong identity number that was typed last', async () => {
  const form = open();
  let saved: Promise<boolean> | undefined;
  await form.do(({ focus, type }) => {
    focus('nricPassport');
    type('nricPassport', 'P1234567');
  });
  // The field still has the focus, so `waitUntilSaved` leaves it first. The number is refused and
  // its draft dropped, which gives false without any request.
  await form.do(({ waitUntilSaved }) => {
    saved = waitUntilSaved();
  });
  await expect(saved).resolves.toBe(false);
});

it('leaves a contact alone that was changed while the details were being saved', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  // The profile in the store is now another object than when the save began, so only the details
  // are taken from the answer. Its old address must not replace the new one.
  act(() => void store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, email: 'new@example.com' })));
  await confirm();
  expect(store.getState().user.profile).toMatchObject({ firstName: 'BENJAMIN', email: 'new@example.com' });
});

it('shows nothing of a member who has signed out meanwhile', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  act(() => void store.dispatch(UserActions.logout()));
  await confirm();
  expect(store.getState().user.profile).toBeUndefined();
});

it('is saved before the member is signed out', async () => {
  const form = open();
  await form.enter('firstName', 'Benjamin');
  const leaving = logout(store.dispatch);
  // One turn of the event loop lets the sign-out go as far as it can while the save is open. The
  // answer is given before `leaving` is awaited, because the sign-out is to hold until then.
  await act(() => new Promise((then) => setTimeout(then)));
  expect(waiting).toHaveLength(1);
  await confirm();
  await act(() => leaving);
  expect(store.getState().user.profile).toBeUndefined();
});

// With "restore" the draft is dropped and the account's number shows again. With "clear" an empty
// draft takes its place; it isn't sent by itself but goes along with the next change, here the
// first name.
it.each([
  ['restore', '920903-14-6021', '920903-14-6021'],
  ['clear', '', ''],
] as const)('after a wrong identity number: %s', async (afterWrongNumber, shown, sent) => {
  const form = open({ afterWrongNumber });
  await form.enter('nricPassport', 'P1234567');
  expect(alert).toHaveBeenCalledWith('Please enter a valid Malaysian NRIC to proceed');
  expect(form.shown.nricPassport).toBe(shown);
  expect(waiting).toHaveLength(0);
  await form.enter('firstName', 'Ben');
  expect(waiting[0].details.nricPassport).toBe(sent);
});

it('saves the date of birth with the identity number that it was read from', async () => {
  const form = open({ readsBirthDate: true });
  await form.enter('nricPassport', '900101145566');
  const both = { nricPassport: '900101-14-5566', dob: '19900101' };
  expect(waiting[0].details).toMatchObject(both);
  await waiting.shift()?.answer({ success: false, msg: 'Please try again later.' });
  // Focusing and leaving without typing is enough to send the number again. The date read from it
  // is still held as a draft, so it goes along once more.
  await form.do(({ focus }) => focus('nricPassport'));
  await form.do(({ leave }) => leave('nricPassport'));
  expect(waiting[0].details).toMatchObject(both);
});

it.each(['restore', 'clear'] as const)(
  'sets the date of birth back with the wrong number that it was read from: %s',
  async (afterWrongNumber) => {
    const form = open({ readsBirthDate: true, afterWrongNumber });
    await form.do(({ focus, type }) => {
      focus('nricPassport');
      type('nricPassport', '900101145566');
    });
    await form.do(({ type, leave }) => {
      // Ten digits hold no date. The held one equals what the number before gave, 19900101, so it
      // counts as read and is dropped with that number.
      type('nricPassport', '9001011455');
      leave('nricPassport');
    });
    expect(form.shown.dob).toBe(PROFILE.dob);
    await form.enter('firstName', 'Ben');
    expect(waiting[0].details.dob).toBe(PROFILE.dob);
  },
);

it.each([
  ['with an impossible date', '970229145566', '970229-14-5566'],
  ['of a passport', 'P1234567', 'P1234567'],
])('keeps the date of birth that is there when a number %s is entered', async (_case, text, number) => {
  // A Malaysian's passport number would be refused on leaving the field, so the member has another
  // nationality here.
  store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, nationality: 'JAPAN' }));
  const form = open({ readsBirthDate: true });
  await form.do(({ focus, type }) => {
    focus('nricPassport');
    type('nricPassport', '900101145566');
  });
  expect(form.shown.dob).toBe('19900101');
  await form.do(({ type, leave }) => {
    type('nricPassport', text);
    leave('nricPassport');
  });
  expect(form.shown.dob).toBe(PROFILE.dob);
  // 1997 had no 29 February and a passport has no date, so neither number replaces the date of
  // birth. The one read from the first number must not be sent in its stead.
  expect(waiting[0].details).toMatchObject({ nricPassport: number, dob: PROFILE.dob });
});

it.each([true, false])('names the account by its id only where the form does: %s', async (sendsOneId) => {
  // The cast is needed because `PROFILE` has no `oneId`.
  store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, oneId: '43' } as typeof PROFILE));
  const form = open({ sendsOneId });
  await form.enter('firstName', 'Ben');
  expect(waiting[0].details.oneId).toBe(sendsOneId ? '43' : '');
});

it('ignores a pick in a field that the member may not change', async () => {
  store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, editableFields: ['email'] }));
  const form = open();
  await form.do(({ chooseNationality }) => chooseNationality('Japan'));
  expect(form.shown.nationality).toBe('MALAYSIA');
  // The pick ends before a draft is made, so there is neither a changed field nor a request.
  expect(waiting).toHaveLength(0);
});
