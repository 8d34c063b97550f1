/*
 * Tops the cash purse up by online bank, by kiosk and by a bought pin code. Each test starts in
 * openTopUp with a new guest who holds 350 ZC. The bank and kiosk tests end in expectToppedUp,
 * which checks balance and history together; the pin code test ends in the history alone, as its
 * receipt is lost on purpose.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './checkoutSteps';
import { newGuest, signIn } from './support';
import { shownCode } from './walletSteps';

/**
 * The exact match keeps a short name such as 'OK' from finding longer ones; it has no effect on a
 * RegExp. Of several visible matches the last in the page is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last().click();

async function closeAlert(page: Page, words: string | RegExp) {
  // Filtering by the words makes the wrong alert fail the test instead of being closed unread.
  const alert = page.getByRole('alertdialog').filter({ hasText: words });
  await alert.getByRole('button').first().click();
  await expect(alert).toBeHidden();
}

/** Opens one of the ways to top the cash purse up, which holds RM 350. */
async function openTopUp(page: Page, method: string) {
  await signIn(page, await newGuest(page.request, 'AISHA'));
  await page.getByRole('button', { name: /350 ZC/ }).click();
  await press(page, 'Zin Top-Up');
  await press(page, 'Please select');
  await page.getByRole('option', { name: method }).click();
  await press(page, 'NEXT');
}

/** Leaves the receipt, and finds the new balance and the top-up in the history. */
async function expectToppedUp(page: Page, balance: RegExp, amount: string) {
  await expect(page.getByRole('heading', { name: 'Zin Top-Up Successful' })).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('button', { name: balance })).toBeVisible();
  await press(page, 'Transaction');
  // A count of one also shows that earlier failed tries left no second entry of this amount.
  await expect(page.getByText(amount)).toHaveCount(1);
}

async function buyCode(request: APIRequestContext, amount: string): Promise<string> {
  return (await (await request.post('/sandbox/kiosk/codes', { data: { amount } })).json()).code;
}

test('a guest tops up at the bank, which declines at first', async ({ page }) => {
  await openTopUp(page, 'Online Top-up');
  const amount = page.getByRole('textbox', { name: 'Enter preferred amount' });
  await amount.fill('19.99');
  await page.getByRole('checkbox').click();
  await press(page, 'Proceed');
  await closeAlert(page, 'Minimum reload amount is RM20');

  // The ticked checkbox isn't touched again: clicking it once more would untick it.
  await amount.fill('20.29');
  await press(page, 'Proceed');
  const bank = page.frameLocator('iframe[title="Online banking"]');
  await bank.getByRole('button', { name: 'Decline the payment' }).click();
  await closeAlert(page, 'declined');

  await press(page, 'Proceed');
  // Leaving the bank without an answer makes the outcome unknown, so the next Proceed asks before
  // it starts another payment. A plain refusal, as above, doesn't lead to that question.
  await press(page, 'Close');
  await closeAlert(page, 'no confirmation yet');

  await press(page, 'Proceed');
  await press(page, 'Make it again');
  await bank.getByRole('button', { name: 'Pay', exact: true }).waitFor();
  // Only one payment call is cut off, so the last try gets through. The sum is added once: 350 +
  // 20.29 = 370.29.
  await page.route('**/bank/pay?*', (route) => route.abort(), { times: 1 });
  await bank.getByRole('button', { name: 'Pay', exact: true }).click();
  await closeAlert(page, 'no confirmation yet');

  await press(page, 'Proceed');
  await press(page, 'Make it again');
  await bank.getByRole('button', { name: 'Pay', exact: true }).click();
  await expectToppedUp(page, /370.29 ZC/, '+20.29 ZC');
});

test('a kiosk takes cash for the code that a guest shows', async ({ page, request }) => {
  await openTopUp(page, 'Kiosk Top-up');
  const form = { code: await shownCode(page), amount: '40' };
  const answer = await request.post('/sandbox/kiosk', { form });
  expect(await answer.text()).toContain('Topped up');
  await expectToppedUp(page, /390 ZC/, '+40.00 ZC');
});

test('a top-up code counts once, and its refusal says so after a lost answer', async ({ page }) => {
  await openTopUp(page, 'Pin Code Top-Up');
  const field = page.getByRole('textbox', { name: 'Please enter 16 digits pin code' });
  await field.fill('1234 5678 1234 5678');
  await press(page, 'Zin Top-Up');
  await closeAlert(page, 'not valid');

  // Set after the invalid code has been refused, so that the answer lost is the one to the real
  // code.
  await loseAnswer(page, 'PinCodeTopup', 1);
  await field.fill(await buyCode(page.request, '30'));
  await press(page, 'Zin Top-Up');
  // Retry sends a code that has already counted. Its refusal therefore can't be read as a failure,
  // and the history has to settle it.
  await press(page, 'Retry');
  await expect(page.getByRole('alertdialog')).toContainText('it may have worked');
  await press(page, 'View transactions');
  await expect(page.getByText('+30.00 ZC')).toBeVisible();
});
