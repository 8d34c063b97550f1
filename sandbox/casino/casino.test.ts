/** @jest-environment node */
import { credentialCrypto } from '../../src/utils/credentials/credentialCrypto';
import { startSandbox } from '../testClient';

/**
 * The tests share one running sandbox, so they make a player each instead of sharing balances.
 */
const sandbox = startSandbox();
const PIN = '246810';

beforeAll(sandbox.open);
afterAll(sandbox.close);

/** A casino member of the test's own, and a way to speak to the cashless system for them. */
async function newPlayer(float = 500) {
  // With nothing pending, the history begins with just two movements, 1500 and -250, because those
  // with an amount of zero are filtered out.
  const cashless = { float, pendingVerification: 0, pendingRefund: 0, pin: PIN };
  const made = await sandbox.control('/members', { like: 'FARID', cashless });
  const { sessionId } = await sandbox.signIn(JSON.parse(made.body).email);
  // Sends the player's session with the call. The adapter can be changed for procedures that live
  // outside the cashless system.
  const ask = async (procedure: string, params: object = {}, adapter = 'cmtsAdapter') =>
    JSON.parse(
      (await sandbox.adapter(`${adapter}/${procedure}`, { ...params, loginSessionId: sessionId })).body,
    );
  return {
    ask,
    enterPin: async (pin: string) => {
      // The PIN goes through the app's own encryption, so the test covers the form in which the
      // server receives it.
      const { result: protectedPin } = await credentialCrypto(pin);
      const ecashPin = typeof protectedPin === 'string' ? '' : protectedPin.encryptedText;
      return ask('verifyEcashPin', { ecashPin });
    },
    // Gives float, e-Cash and amount under verification, in that order. The enquiry settles open
    // top-ups before it answers, so reading the balance can also change it.
    balance: async () => {
      const { floatBalance, ecashBalance, amountPendingVerification } = await ask('accountEnquiryService');
      return [floatBalance, ecashBalance, amountPendingVerification];
    },
  };
}
type Player = Awaited<ReturnType<typeof newPlayer>>;

/**
 * The last part of the address chooses how the slot machine will behave, such as 'quick' or
 * 'declined'. Gives undefined when the page shows no code.
 */
const codeAt = async (course: string) =>
  /<code>(.*?)<\/code>/.exec((await sandbox.page(`/sandbox/casino/slot/0142/${course}`)).body)?.[1];

/**
 * Scans and registers but moves no money yet: the PIN and redeemAndTransferCredit are left to the
 * test. The scan's slotLocationNumber and vipStatus go back under other names, locationCode and
 * balanceType.
 */
async function beginTransfer({ ask }: Player, course: string) {
  const scanned = await ask('ecashQrVerification', { qrString: await codeAt(course) });
  const { slotLocationNumber: locationCode, vipStatus: balanceType } = scanned;
  const registered = await ask('redemptionEnquiryAndRegistration', { locationCode, balanceType });
  const { trxid: transactionId, transactiontoken: transactionToken } = registered;
  return { transactionId, transactionToken, transferAmount: '120.5' };
}

/**
 * Asks again every 200 ms while the request is queued. A refusal has no requestInQueue and so ends
 * the loop too. There is no limit here, so a transfer that stays queued runs into Jest's own
 * timeout.
 */
async function untilDone({ ask }: Player, transfer: object) {
  for (;;) {
    const answer = await ask('getTransferRequestStatus', transfer);
    if (!answer.requestInQueue) return answer;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

// The amount is 120.5: the float goes from 500 to 379.5 and the e-Cash from 1250 to 1370.5.
it('moves money to the e-Cash once, with the right PIN and within the limit only', async () => {
  const player = await newPlayer();
  const { ask, enterPin, balance } = player;
  const transfer = await beginTransfer(player, 'quick');

  expect(await ask('getTransferRequestStatus', transfer)).toMatchObject({ success: false });
  // Refused because no PIN has been entered yet.
  expect(await ask('redeemAndTransferCredit', transfer)).toMatchObject({ success: false });
  expect(await enterPin('135791')).toMatchObject({ success: false });
  expect(await enterPin(PIN)).toMatchObject({ success: true });
  // One sen more than the float of 500 holds.
  expect(await ask('redeemAndTransferCredit', { ...transfer, transferAmount: '500.01' })).toMatchObject({
    success: false,
  });
  // Entered again so that the next step does not depend on whether the refused attempt used up the
  // first entry.
  expect(await enterPin(PIN)).toMatchObject({ success: true });
  expect(await ask('redeemAndTransferCredit', transfer)).toMatchObject({ success: true });
  // The repeat is answered as a success but must not move money again: a second transfer would
  // leave 259 in the float.
  expect(await ask('redeemAndTransferCredit', transfer)).toMatchObject({ success: true });
  expect(await untilDone(player, transfer)).toMatchObject({ status: 1, ecashbal: 1370.5 });
  expect(await balance()).toEqual([379.5, 1370.5, 0]);
});

// The last column is the status of the newest movement. A history without a new entry ends with
// the slot transfer of -250 from the start, which reads 'Successful'.
it.each([
  ['declined', { status: 0 }, 'Unsuccessful'],
  ['full', { success: false }, 'Successful'],
])('leaves the balance alone when a transfer is %s', async (course, answer, lastStatus) => {
  const player = await newPlayer();
  const transfer = await beginTransfer(player, course);
  await player.enterPin(PIN);
  await player.ask('redeemAndTransferCredit', transfer);
  expect(await untilDone(player, transfer)).toMatchObject(answer);
  expect(await player.balance()).toEqual([500, 1250, 0]);
  const { historyTransactions } = await player.ask('playerHistoryTransaction');
  expect(historyTransactions.at(-1).trxStatus).toBe(lastStatus);
});

it('refuses a code that has ended', async () => {
  const { ask } = await newPlayer();
  const answer = await ask('ecashQrVerification', { qrString: await codeAt('ended') });
  expect(answer).toMatchObject({ success: false });
});

// The columns after the name are the amount, the outcome at the gateway, the status expected and
// the balance as float, e-Cash and amount under verification. The 2000 is exactly where checking
// begins, so it waits under verification, while 300 goes straight to the float.
it.each([
  ['a payment that was made', 300, 'paid', 1, [800, 1250, 0]],
  ['a large one, which is checked first', 2000, 'paid', 2, [500, 1250, 2000]],
  ['a payment that failed', 300, 'failed', 0, [500, 1250, 0]],
])('credits %s by the gateway’s word', async (_name, amount, outcome, status, balance) => {
  const player = await newPlayer();
  const registered = await player.ask('fundTransactionRegistration', { topUpAmount: String(amount) });
  const { trxid: transactionId, transactiontoken: transactionToken } = registered;
  // The referenceNo ties the payment at the gateway to the top-up registered above.
  const request = {
    merchantCode: 'M',
    referenceNo: transactionId,
    amount: amount.toFixed(2),
    currency: 'MYR',
    productDescription: 'Mobile',
    userName: 'Farid',
    userEmail: 'farid@example.com',
    country: 'MY',
    backendUrl: '/gateway/reports/mobile',
  };
  await sandbox.post('/gateway/pay', { request: JSON.stringify(request), outcome });

  // The app reports success in all three rows, even for the failed payment, so the status expected
  // there shows that the gateway's outcome decides.
  const report = { transactionId, transactionToken, paymentSuccess: '1' };
  // A repeated report must give the same status without crediting twice: 300 paid in again would
  // make the float 1100.
  for (const _time of ['first', 'again'])
    expect(await player.ask('transactionPaymentService', report)).toMatchObject({ status });
  expect(await player.balance()).toEqual(balance);
  const { historyTransactions } = await player.ask('playerHistoryTransaction');
  const amounts = historyTransactions.map(({ topupAmount }: { topupAmount: string }) => topupAmount);
  // Oldest first: the two movements from the start, then the new one. A failed top-up is listed
  // too, with the amount that was asked for.
  expect(amounts).toEqual(['1500.00', '-250.00', amount.toFixed(2)]);
});

it('lets a dealer move money for the code on the member’s phone', async () => {
  const player = await newPlayer();
  // Takes the newest member, which is the player just made, so no other member may be made in
  // between.
  const [{ memberId }] = (await sandbox.get('/sandbox/members')).slice(-1);
  const { QRClkInCode: code } = await player.ask('nodeGetCustomerQr', { memberId }, 'v1_5teskadapter');
  // More than the float of 500, so nothing moves. The same code still works for the 200 that
  // follow.
  await sandbox.post('/sandbox/casino/table', { code, amount: '600' });
  expect(await player.balance()).toEqual([500, 1250, 0]);
  await sandbox.post('/sandbox/casino/table', { code, amount: '200' });
  expect(await player.balance()).toEqual([300, 1450, 0]);
});

it('keeps a dealer’s hands off money that is on its way to a slot machine', async () => {
  const player = await newPlayer();
  const transfer = await beginTransfer(player, 'slow');
  await player.enterPin(PIN);
  await player.ask('redeemAndTransferCredit', transfer);
  const [{ memberId }] = (await sandbox.get('/sandbox/members')).slice(-1);
  const { QRClkInCode: code } = await player.ask('nodeGetCustomerQr', { memberId }, 'v1_5teskadapter');
  // The float still reads 500, but 120.5 of it is promised to the slot machine. That leaves 379.5,
  // too little for 400.
  await sandbox.post('/sandbox/casino/table', { code, amount: '400' });
  expect(await player.balance()).toEqual([500, 1250, 0]);
});
