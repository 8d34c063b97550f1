/*
 * Serves a page on which a tester charges a guest's payment code as a shop would. A GET draws the
 * form; a POST checks the amount and purse, hands an outgoing movement to `readCode`, and draws
 * the form again with the outcome on top. The codes on offer come from `shownCodes`, so they are
 * ones that a phone asked about moments ago and that nobody has charged.
 */
import { Router, urlencoded } from 'express';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { codeField, readCode } from './codeReader';
import { isPurse } from './ledger';
import { shownCodes } from './payments';
import { minorUnits } from './sums';

function form(message = '') {
  // A Map keeps the place of a key that is set again, so the last entry is the code that was first
  // asked about most recently, however often older ones are polled.
  const newest = shownCodes().at(-1)?.code;
  return testerPage(
    'Merchant',
    `${message && `<p role="status"><b>${escapeHtml(message)}</b></p>`}
<p>Charges the code that a guest shows on the "Zin QR" page. The newest is filled in; the list of the first field has the others.</p>
<form method="post">${codeField('Payment code', newest)}
  <label>Amount in RM<input name="amount" required inputmode="decimal" value="12.50"></label>
  <label>Merchant<input name="store" required value="Cloud Nine Café"></label>
  <label>Purse
    <select name="purse">
      <option value="SLCC">ZinCash</option>
      <option value="SLRC">ZinTreats</option>
      <option value="VP">Points</option>
    </select>
  </label>
  <button>Charge</button>
</form>
${newest ? '' : '<p>No phone shows a code now. <a href="">Look again</a></p>'}`,
  );
}

function charge({ code, amount, store, purse }: Record<string, string>) {
  const sum = minorUnits(amount);
  // `minorUnits` gives 0 for unreadable text as well as for a sum of nothing, so both stop here.
  // "12.50" becomes 1250 and goes on as -1250, since money out is negative.
  if (!sum || !isPurse(purse)) return 'The amount is not valid.';
  const movement = { type: 'QUICKPAY', purse, amount: -sum, storeName: store } as const;
  return readCode(String(code), movement, 'Paid');
}

const router = Router();
router.get('/', (_request, response) => void response.send(form()));
router.post('/', urlencoded({ extended: false }), (request, response) => {
  // An absent body becomes an empty object, whose missing amount ends in the refusal.
  response.send(form(charge(request.body ?? {})));
});

/** Plays a shop that takes the wallet. */
export const merchantPage = { path: '/sandbox/merchant', router };
