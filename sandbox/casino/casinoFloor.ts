/*
 * Serves the tester's pages for the casino floor: a link for each machine and course, the
 * machine's screen, and a gaming table's form. The screen only puts a fresh code on show; money
 * moves later, when a member scans it and goes through the steps in `transfers`. The table is
 * shorter: the posted code names the member, and the amount moves within the same request. Both
 * ways draw on `freeFloat`, so money queued for a machine can't also be spent at the table.
 */
import { Router, urlencoded } from 'express';
import { memberOfCode, shownCodes } from '../codes/memberCodes';
import { slotMachines } from '../codes/slotMachines';
import type { Member } from '../members/members';
import { codePicture } from '../site/codePicture';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { movementsOf, moveToEcash, newId, readAmount } from './accounts';
import { type Course, courses, SLOT_CODE_LIFE, showSlotCode } from './slotCodes';
import { freeFloat } from './transfers';

/**
 * `Object.hasOwn` leaves out inherited names: `toString` in the address is no course, though `in`
 * would find it.
 */
const isCourse = (text: unknown): text is Course => Object.hasOwn(courses, String(text));

const tableForm = () => `
  <h2>Gaming table</h2>
  <p>Keep the app in sight in a window of its own: its code ends when it is hidden.</p>
  <form method="post" action="/sandbox/casino/table">
    <label>Code on the member’s phone <input name="code" required autocomplete="off" list="codes" /></label>
    <datalist id="codes">${shownCodes()
      .map(({ code, member }) => `<option value="${code}">${escapeHtml(member.firstName)}</option>`)
      .join('')}</datalist>
    <label>Amount in MYR <input name="amount" inputmode="decimal" required value="100" /></label>
    <button>Transfer to e-Cash</button>
  </form>`;

const floor = () =>
  slotMachines
    .map(
      ({ location, game }) =>
        `<h2>${escapeHtml(`${location} ${game}`)}</h2><ul>${Object.entries(courses)
          .map(
            ([course, text]) =>
              `<li><a href="/sandbox/casino/slot/${location}/${course}">A transfer that ${text}</a></li>`,
          )
          .join('')}</ul>`,
    )
    .join('') + tableForm();

/** What a dealer does with the code on a member's phone. */
function transferAtTable(member: Member | undefined, amount: number) {
  if (!member) return 'This code is not valid, or has ended.';
  // Negated rather than written as `>`, so that NaN is refused too, as every comparison with it is
  // false. With a float of 500 and 200 in the queue, 300 passes and 301 doesn't.
  if (!(amount <= freeFloat(member))) return 'The member’s float doesn’t hold this amount.';
  moveToEcash(member, amount);
  movementsOf(member).push({
    id: newId('TT'),
    at: new Date(),
    type: 'Table Transfer',
    status: 'Successful',
    amount: -amount,
    place: { area: 'Sky Casino', machine: 'Table 7' },
  });
  return `MYR ${amount.toFixed(2)} moved to the e-Cash of ${member.firstName} ${member.lastName}.`;
}

const router = Router();

router.get('/', (_request, response) => void response.send(testerPage('Casino floor', floor())));

/** The machine's screen. Its code is a new one each time, and it is renewed before it ends. */
router.get('/slot/:location/:course', (request, response, next) => {
  const { location, course } = request.params;
  const machine = slotMachines.find((slot) => slot.location === location);
  // An unknown machine or course falls through to whatever handles the request next. Past this
  // line both values come from the fixed lists.
  if (!machine || !isCourse(course)) return next();
  const code = showSlotCode(location, course);
  // Reloads after 120 - 10 = 110 seconds, which runs this handler again and shows another code.
  // The one before it holds for ten more seconds, so a scan made during the change still counts.
  response.setHeader('Refresh', String(SLOT_CODE_LIFE - 10));
  response.send(
    testerPage(
      `${location} ${machine.game}`,
      `<p>Scan this code in the app to move money to this machine. The transfer ${courses[course]}.</p>
      ${codePicture(code)}<p><code>${code}</code></p>
      <details><summary>The code to clock in here</summary>${codePicture(machine.code)}</details>
      <p><a href="/sandbox/casino">Casino floor</a></p>`,
    ),
  );
});

router.post('/table', urlencoded({ extended: false }), (request, response) => {
  // The body is undefined when the request carries no form, hence the empty object. A field sent
  // twice arrives as an array, which `String` turns into one text.
  const { code = '', amount = '' } = request.body ?? {};
  const outcome = transferAtTable(memberOfCode(String(code)), readAmount(String(amount)));
  response.send(testerPage('Gaming table', `<p role="status">${escapeHtml(outcome)}</p>${tableForm()}`));
});

export const casinoFloor = { path: '/sandbox/casino', router };
