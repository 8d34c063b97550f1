/*
 * Serves the tester's pages and the JSON routes that show stays and alter them. Both ways of
 * posting end in change(), which checks the whole request against choices and then applies it
 * through the table of changes. The stays are the live objects that the hotel system's procedures
 * read, so a change here shows in their next answer. The names in changes, choices and words are
 * the stay's own property names, which is how readState finds the present value.
 */
import { json, Router, urlencoded } from 'express';
import { bringUpToDate } from '../engine/tripHistory';
import { findMember, members } from '../members/members';
import { codePicture } from '../site/codePicture';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { keyCodeOf } from './roomKey';
import { assignRoom } from './rooms';
import { findFolio, type Stay, setPhase, stays, staysOf } from './stays';

/*
 * The hotels' front desk, played by a tester: the codes that it shows to a guest's camera, and whatever it
 * changes about a stay. Tests use the same as JSON: GET /front-desk/stays?member=ID lists a member's stays,
 * POST /front-desk/stays/FOLIO takes one or more of the changes below.
 */

type Change = (stay: Stay, value: string) => void;
const isOn = (value: string) => value === 'true';

/**
 * Turns the text of a request into the stay's own values. A new entry also needs its valid values
 * in choices, or a rule in isValid, and a label in words if it is to have a select on the page.
 */
const changes: Record<string, Change> = {
  status: (stay, value) => {
    stay.status = value as Stay['status'];
  },
  isRoomClean: (stay, value) => {
    stay.isRoomClean = isOn(value);
  },
  isHotelFull: (stay, value) => {
    stay.isHotelFull = isOn(value);
  },
  /** "" gives the stay the hotel's clock back. */
  isAfterCheckInTime: (stay, value) => {
    stay.isAfterCheckInTime = value === '' ? undefined : isOn(value);
  },
  /** "983", "984" or "985". */
  nextPaymentCode: (stay, value) => {
    stay.nextPaymentCode = value;
  },
  phase: (stay, value) => {
    const phase = value as Stay['phase'];
    // The room comes before the phase, so that a guest who is checked in here has one if
    // assignRoom can find it.
    if (phase === 'checkedIn') assignRoom(stay);
    setPhase(stay, phase);
  },
  isQrVerified: (stay, value) => {
    stay.isQrVerified = isOn(value);
  },
  /** The guest hands the key back, or may have it again. */
  isKeyWithdrawn: (stay, value) => {
    stay.isKeyWithdrawn = isOn(value);
    // Forgets which guests were given a key. After the withdrawal is lifted, getMobileKey finds no
    // earlier key to compare with and can hand one out again.
    stay.keys = {};
  },
  checkOutTime: (stay, value) => {
    stay.checkOutTime = value;
  },
};

/**
 * Serves both as the check of a value and as the options of the page, in this order. The check-out
 * time is missing because it is free text with a pattern of its own.
 */
const choices: Record<string, string[]> = {
  status: ['guaranteed', 'open', 'cancelled'],
  phase: ['reserved', 'checkedIn', 'checkedOut'],
  nextPaymentCode: ['', '983', '984', '985'],
  isAfterCheckInTime: ['', 'true', 'false'],
  isRoomClean: ['true', 'false'],
  isHotelFull: ['false', 'true'],
  isQrVerified: ['false', 'true'],
  isKeyWithdrawn: ['false', 'true'],
};

/**
 * For the check-out time, "09:30" and "23:59" pass, while "9:30" and "24:00" do not.
 */
const isValid = (name: string, value: string) =>
  name === 'checkOutTime' ? /^([01]\d|2[0-3]):[0-5]\d$/.test(value) : !!choices[name]?.includes(value);

/** Names the change that can't be made; nothing has changed then. */
function change(stay: Stay, wishes: Record<string, unknown>) {
  // Makes form fields and JSON values alike: true becomes "true", and null becomes "".
  const texts = Object.entries(wishes).map(([name, value]) => [name, String(value ?? '')]);
  // Looks at the whole request before the first change is applied, so one bad value can't leave a
  // stay half changed.
  const wrong = texts.find(([name, value]) => !isValid(name, value));
  if (wrong) return `"${wrong[0]}" has no such value`;
  // The page's form sends its fields together, changed or not, so equal values are skipped.
  // Otherwise saving a new check-out time would also run isKeyWithdrawn with "false" and empty the
  // keys, or assign a room again to a guest who is checked in.
  for (const [name, value] of texts)
    if (String(readState(stay)[name] ?? '') !== value) changes[name](stay, value);
  return undefined;
}

/**
 * Lets a property be read by a name that is known only at run time.
 */
const readState = (stay: Stay) => stay as unknown as Record<string, unknown>;

/**
 * The changeable properties are added from the keys of changes, so a new entry there appears in
 * the JSON without an edit here. Unset values are written as "".
 */
const describe = (stay: Stay) => ({
  folioId: stay.folioId,
  reference: stay.reference,
  hotel: stay.hotel.name.en,
  roomType: stay.room.name.en,
  from: stay.from,
  to: stay.to,
  guests: stay.guests.map(({ name }) => name),
  room: stay.assigned?.number ?? '',
  payment: stay.payment?.state ?? '',
  doorOpenings: stay.doorOpenings.length,
  keyCode: keyCodeOf(stay),
  ...Object.fromEntries(Object.keys(changes).map((name) => [name, readState(stay)[name] ?? ''])),
});

function listStays(memberId: unknown) {
  const member = findMember(String(memberId ?? ''));
  // Brings the member's stays up to date before they are read. An unknown member gets an empty
  // list rather than an error.
  if (member) bringUpToDate(member);
  return member ? staysOf(member) : [];
}

/**
 * Holds labels for properties and for values in one table. A value without an entry, such as
 * "983", is shown as it is.
 */
const words: Record<string, string> = {
  status: 'Reservation',
  phase: 'Guest',
  isRoomClean: 'Room is clean',
  isHotelFull: 'No room is free',
  isAfterCheckInTime: 'It is past 3 pm',
  nextPaymentCode: 'Answer the next payment with',
  isQrVerified: 'Key was activated',
  isKeyWithdrawn: 'Key is withdrawn',
  '': 'as usual',
  true: 'yes',
  false: 'no',
  checkedIn: 'checked in',
  checkedOut: 'checked out',
};

function field(name: string, stay: Stay) {
  // An unset property becomes "", which selects the option "as usual" where there is one.
  const current = String(readState(stay)[name] ?? '');
  const options = choices[name].map(
    (value) =>
      `<option value="${value}"${value === current ? ' selected' : ''}>${words[value] ?? value}</option>`,
  );
  return `<label>${words[name]}<select name="${name}">${options.join('')}</select></label>`;
}

const summary = (stay: Stay) =>
  escapeHtml(`${stay.hotel.name.en}, ${stay.room.name.en}, ${stay.from} to ${stay.to}`);

function stayPage(stay: Stay) {
  const guests = escapeHtml(stay.guests.map(({ name }) => name).join(', '));
  return testerPage(
    `Stay ${stay.folioId}`,
    `<p>${summary(stay)}<br>${guests}<br>${stay.assigned ? `Room ${stay.assigned.number}` : 'No room yet'}</p>
    <h2>Code for the digital key</h2>
    ${codePicture(keyCodeOf(stay))}
    <h2>At the front desk</h2>
    <form method="post">
      ${Object.keys(choices)
        .map((name) => field(name, stay))
        .join('')}
      <label>Check-out at <input type="time" name="checkOutTime" value="${stay.checkOutTime}"></label>
      <button>Change</button>
    </form>
    <p><a href="/front-desk">All stays</a></p>`,
  );
}

const router = Router();

router.get('/', (_request, response) => {
  members.forEach(bringUpToDate);
  const blocks = members.map((member) => {
    // Stays that are checked out are left off the list, and a member without others gets no
    // heading.
    const own = stays.filter((stay) => stay.member === member && stay.phase !== 'checkedOut');
    const links = own.map((stay) => `<li><a href="/front-desk/${stay.folioId}">${summary(stay)}</a></li>`);
    return links.length > 0
      ? `<h2>${escapeHtml(`${member.firstName} ${member.lastName}, ${member.email}`)}</h2><ul>${links.join('')}</ul>`
      : '';
  });
  response.send(testerPage('Front desk', blocks.join('')));
});

// Must stand before "/:folioId": Express takes the first route that matches, and would read
// "stays" as a folio there.
router.get(
  '/stays',
  (request, response) => void response.json(listStays(request.query.member).map(describe)),
);

router.post('/stays/:folioId', json(), (request, response) => {
  const stay = findFolio(request.params.folioId);
  const error = stay ? change(stay, request.body ?? {}) : 'There is no such stay';
  if (!stay || error) return void response.status(400).json({ error });
  response.json(describe(stay));
});

router
  .route('/:folioId')
  .get((request, response) => {
    const stay = findFolio(request.params.folioId);
    if (!stay)
      return void response.status(404).send(testerPage('Front desk', '<p>There is no such stay.</p>'));
    response.send(stayPage(stay));
  })
  .post(urlencoded({ extended: false }), (request, response) => {
    const stay = findFolio(request.params.folioId);
    const error = stay ? change(stay, request.body ?? {}) : 'There is no such stay.';
    if (error) return void response.status(400).send(testerPage('Front desk', `<p>${escapeHtml(error)}</p>`));
    // Status 303 makes the browser fetch the page with GET, so a reload doesn't post the form
    // again.
    response.redirect(303, `/front-desk/${request.params.folioId}`);
  });

export const frontDesk = { path: '/front-desk', router };
