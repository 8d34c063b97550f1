/*
 * Plays journeys with e-Cash through the app and judges them by the balances on the screen. Each
 * test starts with a fresh guest from newPlayer and openAccount, which ends on the top-up page.
 * From there money goes out through a scanned machine or a dealer, or comes in through the payment
 * gateway. Money that leaves the float is added to e-Cash, so the total changes only when a
 * payment comes in.
 */
import { expect, type Page, test } from '@playwright/test';
import { showToCamera, withCamera } from './camera';
import { button, loseAnswer, payWith } from './checkoutSteps';
import { type Guest, newGuest, signIn } from './support';

test.use(withCamera('ecash'));

const PIN = '246810';
/**
 * The float of 500 and an e-Cash of 1,250 make the total of 1,750 from which the tests reckon.
 */
const newPlayer = (page: Page) =>
  newGuest(page.request, 'FARID', {
    cashless: { float: 500, pendingVerification: 0, pendingRefund: 0, pin: PIN },
  });

async function openAccount(page: Page, guest: Guest) {
  await signIn(page, guest);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Account Details').click();
  await button(page, 'Top Up').click();
}

/** Total, e-Cash and float. */
const expectBalance = async (page: Page, ...amounts: string[]) => {
  // Each amount is matched as a whole text, wherever it stands. One that is visible twice fails,
  // since the expectation takes a single element.
  for (const amount of amounts)
    await expect(page.getByText(amount, { exact: true }).locator('visible=true')).toBeVisible();
};

const amountField = (page: Page) =>
  page.getByRole('textbox', { name: 'Enter your preferred amount' }).locator('visible=true');

async function tickAll(page: Page) {
  // The list is taken as it stands, without waiting, so the boxes have to be on the page before
  // the call.
  for (const box of await page.getByRole('checkbox').locator('visible=true').all())
    await box.click({ position: { x: 8, y: 8 } });
}

async function scanMachine(page: Page, course: string) {
  // The sandbox's page for the wanted course holds the code, which has to be before the camera
  // when the scanner opens.
  const machine = await (await page.request.get(`/sandbox/casino/slot/0142/${course}`)).text();
  showToCamera('ecash', /<code>(.*?)<\/code>/.exec(machine)?.[1] ?? '');
  await button(page, /^Slot/).click();
}

async function enterPin(page: Page, pin: string) {
  await page.getByRole('textbox', { name: 'e-Cash PIN' }).fill(pin);
  await button(page, 'SUBMIT').click();
}

test('money goes to a slot machine once, though an answer gets lost', async ({ page }) => {
  await openAccount(page, await newPlayer(page));
  await expectBalance(page, '1,750.00', '1,250.00', '500.00');

  await scanMachine(page, 'ended');
  await page.getByText('This QR code has expired. Please scan the new one on the machine.').waitFor();
  await button(page, 'OK').click();

  await scanMachine(page, 'quick');
  await button(page, /500.00 MYR/).waitFor();
  // 900 is more than the float holds, so the field has to come back to 500.00.
  await amountField(page).fill('900');
  await tickAll(page);
  await expect(amountField(page)).toHaveValue('500.00');
  await amountField(page).fill('120');
  await button(page, 'Proceed').click();

  await enterPin(page, '135791');
  await page.getByText('Incorrect e-Cash PIN').waitFor();
  await button(page, 'Close').click();
  // Set after the wrong PIN, so that this attempt can't use up the one loss. The engine carries
  // the transfer out and only its answer is dropped.
  await loseAnswer(page, 'redeemAndTransferCredit', 1);
  await enterPin(page, PIN);

  await page.getByText('Do you wish to continue with clocking in this slot machine?').waitFor();
  await button(page, 'No').click();
  await expectBalance(page, '120.00', '1,370.00');
  await button(page, 'Ok').click();
  // 120 has moved once: 500 - 120 = 380 and 1,250 + 120 = 1,370. A second transfer would leave 260
  // in the float.
  await expectBalance(page, '1,750.00', '1,370.00', '380.00');

  await button(page, 'Transaction History').click();
  await button(page, /-120/).click();
  const download = page.waitForEvent('download');
  await button(page, 'Share Receipt').click();
  expect((await download).suggestedFilename()).toBe('KVLTransactionReceipt.png');
});

test('a transfer that takes too long is not called failed', async ({ page }) => {
  // The clock has to be in place before the app starts its timers, or the jump below would not
  // move them.
  await page.clock.install();
  await openAccount(page, await newPlayer(page));
  await scanMachine(page, 'slow');
  await button(page, /500.00 MYR/).click();
  await tickAll(page);
  await button(page, 'Proceed').click();
  await enterPin(page, PIN);
  // The app has to be asking after the transfer before the minute is skipped.
  await page.waitForResponse(/getTransferRequestStatus/);
  await page.clock.fastForward(60_000);
  await page.getByText('Your transfer is still in progress.').waitFor();
  await button(page, 'Ok').click();
  await button(page, 'Transaction History').click();
  await button(page, /In Queue.*-500/).waitFor();
});

test('a payment reaches the float, though its report first fails', async ({ page }) => {
  await openAccount(page, await newPlayer(page));
  await button(page, 'Transfer amount for Top-Up').click();
  await amountField(page).fill('250');
  await tickAll(page);
  await button(page, 'Top Up').click();
  await button(page, 'OK').click();
  // The loss has to be in place before the payment, which the report follows. Retry then sends a
  // report that has already been carried out.
  await loseAnswer(page, 'transactionPaymentService', 1);
  await payWith(page, 'Pay now');
  await page.getByText('Your payment was made').waitFor();
  await button(page, 'Retry').click();
  await page.getByRole('heading', { name: 'Transfer Successful' }).waitFor();
  await button(page, 'OK').click();
  // The 250 counts once, 500 + 250 = 750, though the report went out twice.
  await expectBalance(page, '2,000.00', '1,250.00', '750.00');
});

test('a dealer moves money for the code on display', async ({ page }) => {
  await openAccount(page, await newPlayer(page));
  // Listening starts before the press, as the answer could otherwise slip by.
  const shown = page.waitForResponse(/nodeGetCustomerQr/);
  await button(page, 'Table Game').click();
  const { QRClkInCode: code } = await (await shown).json();
  await page.getByRole('img', { name: 'My QR' }).waitFor();
  await page.request.post('/sandbox/casino/table', { form: { code, amount: '200' } });
  await button(page, 'Back').click();
  // The dealer's 200 leaves the float, 500 - 200 = 300, and joins e-Cash, 1,250 + 200 = 1,450.
  await expectBalance(page, '1,750.00', '1,450.00', '300.00');
});
