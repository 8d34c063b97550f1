import { Router, urlencoded } from 'express';
import { escapeHtml } from '../../site/layout';
import { endPayment, type Payment, type PaymentRequest, payments, problemWith } from './gateway';

/*
 * The payment gateway's page, for browsers.
 *
 * Open it in a frame at GET /gateway/pay, with the fields of the payment request as query parameters (those
 * that the gateway's native module takes: merchantCode, referenceNo, amount, currency …). The frame needs
 * sandbox="allow-scripts allow-forms" and nothing more.
 *
 * Each page sends a message to the window around it. It is {} until the payment has ended, and then
 *   { event: "ipay88:success" | "ipay88:failed" | "ipay88:canceled", result: PaymentResult }
 * PaymentResult holds the texts transactionID, referenceNo, amount (percent-encoded, with thousands commas),
 * authorizationCode, error, ccNo, ccName, s_bankname, s_country, DateTime and drsDocumentNumber.
 * The frame has an opaque origin, so know the message by its source: the frame's contentWindow.
 * No event comes while the tester lets the payment wait; GET /gateway lists such payments and ends them.
 */

const events = { paid: 'success', failed: 'failed', void: 'failed', canceled: 'canceled', waiting: '' };

const resultOf = ({ transactionId, request, error, authorizationCode, at }: Payment) => ({
  transactionID: transactionId,
  referenceNo: request.referenceNo,
  amount: encodeURIComponent(
    Number(request.amount).toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 }),
  ),
  authorizationCode,
  error,
  ccNo: authorizationCode && '411111xxxxxx1111',
  ccName: authorizationCode && request.userName,
  s_bankname: authorizationCode && 'Example Bank',
  s_country: authorizationCode && 'MY',
  DateTime: at.toISOString(),
  drsDocumentNumber: transactionId,
});

/** JSON inside a script: no text may end the script. */
const scriptJson = (value: object) => JSON.stringify(value).replaceAll('<', '\\u003c');

const page = (body: string, message = {}) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Payment gateway</title>
    <style>
      body { margin: 0 auto; max-width: 420px; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: #222; background: #fff; }
      h1 { font-size: 20px; }
      dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; }
      dd { margin: 0; text-align: right; font-weight: 600; overflow-wrap: anywhere; }
      form { display: grid; gap: 12px; margin: 24px 0; }
      button, input { font: inherit; min-height: 44px; border-radius: 8px; border: 1px solid #bbb; padding: 0 12px; background: #fff; color: inherit; }
      button { cursor: pointer; }
      button.main { background: #1a5fb4; border-color: #1a5fb4; color: #fff; }
      fieldset { display: grid; gap: 8px; border: 1px solid #ddd; border-radius: 8px; }
    </style>
  </head>
  <body>
    ${body}
    <script>window.parent.postMessage(${scriptJson(message)}, '*')</script>
  </body>
</html>`;

const form = (request: PaymentRequest) => `
  <dl>
    <dt>Merchant</dt><dd>${escapeHtml(request.merchantCode)}</dd>
    <dt>Reference</dt><dd>${escapeHtml(request.referenceNo)}</dd>
    <dt>Amount</dt><dd>${escapeHtml(`${request.currency} ${request.amount}`)}</dd>
  </dl>
  <form method="post" action="/gateway/pay">
    <input type="hidden" name="request" value="${escapeHtml(JSON.stringify(request))}" />
    <button class="main" name="outcome" value="paid">Pay now</button>
    <fieldset>
      <input name="reason" aria-label="Reason" value="Insufficient funds" />
      <button name="outcome" value="failed">Decline with this text</button>
    </fieldset>
    <button name="outcome" value="canceled">Cancel payment</button>
    <button name="outcome" value="waiting">Let it wait</button>
  </form>`;

function outcomePage(payment: Payment) {
  const { state, error } = payment;
  if (state === 'waiting')
    return page('<h1>Your bank is still working on this payment</h1><p>End it later at /gateway.</p>');
  const message = { event: `ipay88:${events[state]}`, result: resultOf(payment) };
  const text = state === 'paid' ? 'Payment made. Thank you!' : error;
  return page(`<h1>${escapeHtml(text)}</h1>`, message);
}

const empty = { referenceNo: '', amount: '', currency: '' };

function readRequest(text: unknown): PaymentRequest {
  try {
    const fields = Object.entries(JSON.parse(String(text)) ?? {});
    return { ...empty, ...Object.fromEntries(fields.map(([name, value]) => [name, String(value)])) };
  } catch {
    return empty;
  }
}

const router = Router();

router.get('/', (_request, response) => {
  const waiting = payments.filter(({ state }) => state === 'waiting').map(({ request }) => form(request));
  response.send(page(`<h1>Payments that wait</h1>${waiting.join('<hr />') || '<p>There is none.</p>'}`));
});

router.get('/pay', (request, response) => {
  const fields = readRequest(JSON.stringify(request.query));
  const problem = problemWith(fields);
  if (problem) return void response.status(400).send(page(`<h1>${escapeHtml(problem)}</h1>`));
  response.send(page(`<h1>Pay securely</h1>${form(fields)}`));
});

const outcomes: Record<string, [Payment['state'], string]> = {
  paid: ['paid', ''],
  failed: ['failed', 'Payment declined'],
  canceled: ['canceled', 'Customer Cancel Transaction'],
  waiting: ['waiting', ''],
};

router.post('/pay', urlencoded({ extended: false }), (request, response) => {
  const fields = readRequest(request.body?.request);
  const outcome = Object.hasOwn(outcomes, request.body?.outcome) && outcomes[request.body.outcome];
  const problem = outcome ? problemWith(fields) : 'Please choose what to do.';
  if (!outcome || problem)
    return void response.status(400).send(page(`<h1>${escapeHtml(`${problem}`)}</h1>`));
  const [state, error] = outcome;
  const reason = state === 'failed' ? String(request.body.reason || error) : error;
  response.send(outcomePage(endPayment(fields, state, reason)));
});

export const gatewayPage = { path: '/gateway', router, reset: () => void payments.splice(0) };
