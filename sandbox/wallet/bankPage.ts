/*
 * Plays the bank in an online top-up. The payment page shows an order with three buttons, the
 * posted choice settles the order, and a redirect leads to a closing page whose address carries
 * the outcome. The order's id travels from the query through a hidden field into the post, and its
 * language goes along in the redirect.
 */
import { type Response, Router, urlencoded } from 'express';
import { escapeHtml } from '../site/layout';
import { ringgit } from './sums';
import { findOrder, settleOrder, type TopUpOrder } from './topUps';

/*
 * The bank's page for online top-ups, at the address that "Topup" answers with.
 *
 * It ends on /bank/return?result=SUCCESS&data=… or …?result=FAILED&data=…, where "data" is the transaction as JSON,
 * in base64. Phones see where a page goes; browsers don't tell of a page in a frame, so that each page also sends its
 * address to the window around it: { address: "http…" }. A frame without a message has lost its page.
 */

const words = {
  en: {
    title: 'Online banking',
    payee: 'Payee',
    amount: 'Amount',
    pay: 'Pay',
    decline: 'Decline the payment',
    silent: 'Pay, but don’t tell the new balance',
    done: 'Back to the app …',
    unknown: 'This payment is not known.',
  },
  zh: {
    title: '网上银行',
    payee: '收款方',
    amount: '金额',
    pay: '付款',
    decline: '拒绝付款',
    silent: '付款，但不告知新余额',
    done: '正在返回应用 …',
    unknown: '找不到此付款。',
  },
};

/**
 * `body` is inserted unescaped, so callers must escape whatever comes from a request.
 */
const page = (language: TopUpOrder['language'], body: string) => `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${words[language].title}</title>
<style>
  body { margin: 0 auto; max-width: 420px; padding: 24px; font: 16px/1.5 system-ui, "Noto Sans CJK SC", sans-serif; color: #1d2a3a; background: #fff; }
  h1 { font-size: 22px; }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 16px; padding: 16px; border-radius: 12px; background: #eef3f9; }
  dd { margin: 0; text-align: right; font-weight: 600; }
  form { display: grid; gap: 12px; margin: 24px 0; }
  button { min-height: 48px; border: 1px solid #1a5fb4; border-radius: 10px; font: inherit; color: #1a5fb4; background: #fff; cursor: pointer; }
  button:first-of-type { color: #fff; background: #1a5fb4; }
</style>
</head>
<body>
<h1>${words[language].title}</h1>
${body}
<script>window.parent.postMessage({ address: window.location.href }, '*')</script>
</body>
</html>`;

/**
 * Without an order there is no language to go by, hence English.
 */
const refuse = (response: Response) =>
  void response.status(404).send(page('en', `<p>${words.en.unknown}</p>`));

const router = Router();

router.get('/pay', (request, response) => {
  const order = findOrder(request.query.order);
  if (!order) return refuse(response);
  // `page` adds the title itself, so only the other words are needed here.
  const { title: _title, ...text } = words[order.language];
  response.send(
    page(
      order.language,
      `<dl><dt>${text.payee}</dt><dd>Valmora e-wallet</dd><dt>${text.amount}</dt><dd>${ringgit(order.amount)}</dd></dl>
<form method="post">
  <input type="hidden" name="order" value="${escapeHtml(String(request.query.order))}">
  <button name="outcome" value="paid">${text.pay}</button>
  <button name="outcome" value="declined">${text.decline}</button>
  <button name="outcome" value="silent">${text.silent}</button>
</form>`,
    ),
  );
});

router.post('/pay', urlencoded({ extended: false }), (request, response) => {
  const { order: id, outcome } = request.body ?? {};
  const order = findOrder(id);
  if (!order) return refuse(response);
  // Every outcome but "declined" asks for payment, "silent" included.
  const transaction = settleOrder(order, outcome !== 'declined');
  // A copy, so that the missing balance shows only in the redirect and the settled transaction
  // keeps its own.
  const told = outcome === 'silent' ? { ...transaction, pointAfter: null } : transaction;
  const data = Buffer.from(JSON.stringify(told)).toString('base64');
  // Follows the transaction's status, not the button that was pressed.
  const result = transaction.status === 'SUCCESS' ? 'SUCCESS' : 'FAILED';
  // A 303 makes the browser fetch the next page with GET, so reloading it doesn't post the payment
  // again. A silent payment in Chinese starts with "/bank/return?lang=zh&result=SUCCESS" when it
  // succeeds.
  response.redirect(303, `/bank/return?lang=${order.language}&result=${result}&data=${data}`);
});

router.get('/return', (request, response) => {
  // Anything but "zh" becomes "en", since `words` has no other entries. `result` and `data` aren't
  // read here; they are for whoever watches the address.
  const language = request.query.lang === 'zh' ? 'zh' : 'en';
  response.send(page(language, `<p>${words[language].done}</p>`));
});

export const bankPage = { path: '/bank', router };
