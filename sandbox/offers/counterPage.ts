/*
 * Serves a counter where a member's code is read, points are given for goods and vouchers are
 * taken. A GET shows the reader form; a POST goes through `serve`, which finds the member, does
 * what the hidden fields of the pressed button ask for, and renders that member again. The first
 * form sends a code and the later ones an id, so `atCounter` has to remember who was read, until
 * `reset` clears it.
 */
import { Router, urlencoded } from 'express';
import { memberOfCode, shownCodes } from '../codes/memberCodes';
import { changePoints, type Member, memberIdOf } from '../members/members';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { vouchersOf } from './vouchers';

/**
 * The name is also the key that a form sends back, so two goods of one name would both sell as the
 * first.
 */
const goods = [
  { name: 'Cup of coffee', points: 15 },
  { name: 'Lunch for two', points: 80 },
  { name: 'Silk scarf', points: 240 },
];

const button = (label: string, fields: Record<string, string>) =>
  `<form method="post">${Object.entries(fields)
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`)
    .join('')}<button>${escapeHtml(label)}</button></form>`;

const reader =
  () => `<p>Reads the code that a member shows under "My QR". Keep that page in front, in a window of its own.</p>
<form method="post"><label>Member code<input name="code" required autocomplete="off"></label><button>Read</button></form>
<h2>Codes on display</h2>
${
  shownCodes()
    .map(({ code, member }) => button(`${member.firstName}, ${member.email}`, { code }))
    .join('') || '<p>None. <a href="">Look again</a></p>'
}`;

function served(member: Member) {
  const id = memberIdOf(member);
  // Asked for after `serve` has marked a taken voucher, so that one no longer gets a button.
  const vouchers = vouchersOf(member).filter(({ isUsed }) => !isUsed);
  return `<p><b>${escapeHtml(`${member.firstName} ${member.lastName}`)}</b>, ${id}: ${member.points} points</p>
<h2>Sell</h2>
${goods.map(({ name, points }) => button(`${name}: ${points} points for the member`, { id, goods: name })).join('')}
<h2>Take a voucher</h2>
${vouchers.map(({ title, barcode }) => button(`${title[0]} (${barcode})`, { id, barcode })).join('') || '<p>The member has none.</p>'}`;
}

/** Whom the counter serves, since a code has been read. */
const atCounter = new Map<string, Member>();

function serve({ code = '', id = '', goods: name, barcode }: Record<string, string | undefined>) {
  const reading = memberOfCode(code);
  if (reading) atCounter.set(memberIdOf(reading), reading);
  // A code that was just read wins over the id. An id finds nobody unless its member has been read
  // since the last reset.
  const member = reading ?? atCounter.get(id);
  if (!member) return `<p role="status"><b>This code is not valid, or has ended.</b></p>${reader()}`;

  const sold = goods.find((one) => one.name === name);
  if (sold) changePoints(member, sold.points, sold.name);
  const voucher = vouchersOf(member).find((one) => one.barcode === barcode && !one.isUsed);
  // This object sits in the list that `vouchersOf` keeps, so the wallet's inquiry now reports it
  // in the history instead of among the unused ones.
  if (voucher) voucher.isUsed = true;
  const done = sold ? `${sold.name} sold` : voucher ? `${voucher.title[0]} taken` : 'Code read';
  return `<p role="status"><b>${escapeHtml(done)}</b></p>${served(member)}<p><a href="">Next member</a></p>`;
}

const router = Router();
router.get('/', (_request, response) => void response.send(testerPage('Rewards counter', reader())));
router.post('/', urlencoded({ extended: false }), (request, response) => {
  response.send(testerPage('Rewards counter', serve(request.body ?? {})));
});

/** Plays a counter that knows members by their code, gives points and takes vouchers. */
export const counterPage = { path: '/sandbox/counter', router, reset: () => atCounter.clear() };
