import { expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './checkoutSteps';
import { newGuest, signIn } from './support';

/** Sends RM 10 to a member, from the front page on. */
async function transfer(page: Page, number: string) {
  await page.getByRole('button', { name: /\d ZC/ }).click();
  await page.getByRole('button', { name: 'Transfer' }).click();
  await page.getByRole('textbox', { name: 'Enter name or phone number' }).fill(number);
  await page.getByRole('button', { name: 'Search' }).click();
  const remembered = page.waitForResponse(/TransactionHistory/);
  await page
    .getByRole('button', { name: number.replace('+', '') })
    .last()
    .click();
  await page.getByRole('textbox', { name: 'Enter preferred amount' }).fill('10');
  await remembered;
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
}

async function closeReceipt(page: Page, balance: string) {
  await expect(page.getByRole('heading', { name: 'Transfer Successful' })).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(balance)).toBeVisible();
}

test('after a restart an earlier transfer doesn’t pass for one whose answer is lost', async ({ page }) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  await signIn(page, guest);
  await transfer(page, friend.mobile);
  await closeReceipt(page, '340 ZC');

  await page.reload();
  await page.route('**/TransferFund', (route) => route.abort(), { times: 1 });
  await transfer(page, friend.mobile);
  const alert = page.getByRole('alertdialog').filter({ hasText: 'show no such transfer' });
  await alert.getByRole('button', { name: 'OK' }).click();

  await loseAnswer(page, 'TransferFund', 1);
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  await closeReceipt(page, '330 ZC');
});

test('a transfer that nobody could tell of is named by the next press, which sends nothing', async ({
  page,
}) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  await signIn(page, guest);
  await page.route('**/TransferFund', async (route) => {
    await route.fetch();
    await page.route('**/TransactionHistory', (history) => history.abort());
    await route.abort();
  });
  await transfer(page, friend.mobile);
  const unclear = page.getByRole('alertdialog').filter({ hasText: 'may have been made' });
  await unclear.getByRole('button', { name: 'OK' }).click({ timeout: 40_000 });

  await page.unrouteAll();
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  const earlier = page.getByRole('alertdialog').filter({ hasText: 'Nothing has been sent now.' });
  await expect(earlier).toContainText(/Your earlier transfer of RM 10.00 had gone through at \d+:\d\d [ap]m/);
  await earlier.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  await closeReceipt(page, '330 ZC');
});
