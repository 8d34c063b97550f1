/*
 * Serves a page that puts cash into a wallet in two ways: by charging the code that a guest's
 * phone shows, or by selling a top-up code to be typed in later. The first way shares `readCode`
 * with the merchant page but moves a positive amount; the second gets its code from `sellCode`.
 * Both read the sum with `minorUnits` and answer with the same form, except that a JSON request
 * for a code gets JSON.
 */
import { json, Router, urlencoded } from 'express';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { codeField, readCode } from './codeReader';
import { minorUnits, ringgit } from './sums';
import { sellCode } from './topUps';

/**
 * `message` is put into the page as HTML, so that a sold code can carry its own markup. Callers
 * must escape plain text themselves.
 */
const form = (message = '') =>
  testerPage(
    'Top-up kiosk',
    `${message && `<p role="status"><b>${message}</b></p>`}
<h2>Scan a guest's code</h2>
<p>Puts cash into the wallet whose code the guest shows on the "Kiosk Top-up" page. Keep that page in front, in a window of its own.</p>
<form method="post">${codeField('Code')}
  <label>Amount in RM<input name="amount" required inputmode="decimal" value="50.00"></label>
  <button>Top up</button>
</form>
<h2>Buy a top-up code</h2>
<p>For "Pin Code Top-Up". A code works once.</p>
<form method="post" action="/sandbox/kiosk/codes">
  <label>Amount in RM<input name="amount" required inputmode="decimal" value="30.00"></label>
  <button>Print a code</button>
</form>`,
  );

function topUp({ code, amount }: Record<string, string>) {
  const sum = minorUnits(amount);
  if (!sum) return 'The amount is not valid.';
  // "50.00" becomes 5000, left positive because the money comes in.
  const movement = { type: 'TOPUP', purse: 'SLCC', amount: sum, storeName: 'Top-up kiosk' } as const;
  return readCode(String(code), movement, 'Topped up');
}

const router = Router();
// The page posts forms and the tests post JSON, so both parsers are needed ahead of the routes.
router.use(urlencoded({ extended: false }), json());
router.get('/', (_request, response) => void response.send(form()));
router.post('/', (request, response) => void response.send(form(escapeHtml(topUp(request.body ?? {})))));
/** Tests ask with JSON, and get the code alone. */
router.post('/codes', (request, response) => {
  // Works for a JSON number as for typed text, since `minorUnits` turns its input into a string
  // first: 30 and "30.00" both give 3000.
  const amount = minorUnits(request.body?.amount);
  if (!amount) return void response.status(400).send(form('The amount is not valid.'));
  const code = sellCode(amount);
  if (request.is('json')) return void response.json({ code });
  response.send(form(`${ringgit(amount)}: <code>${code}</code>`));
});

/** Plays a machine that takes cash for wallets. */
export const kioskPage = { path: '/sandbox/kiosk', router };
