/*
 * Checks that a transfer of RM 10 counts once even if its answer never reaches the app. The answer
 * is lost by loseAnswer, by a reload during the call, and by a call that is aborted. The balance
 * is the proof: 350 falls to 340 for one transfer, and to 330 only after the guest has agreed to
 * make another.
 */
import { expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './checkoutSteps';
import { newGuest, signIn } from './support';
import { prepareTransfer } from './walletSteps';

async function transfer(page: Page, number: string) {
  await prepareTransfer(page, number);
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
}

async function closeReceipt(page: Page, balance: string) {
  await expect(page.getByRole('heading', { name: 'Transfer Successful' })).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(balance)).toBeVisible();
}

test('a transfer whose answer is lost is found, and not made again', async ({ page }) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  await signIn(page, guest);
  await loseAnswer(page, 'TransferFund', 1);
  await transfer(page, friend.mobile);
  await closeReceipt(page, '340 ZC');
});

test('who closes the app during a transfer hears of it at the next start, before making it again', async ({
  page,
}) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  await signIn(page, guest);
  const isMade = new Promise<void>((resolve) =>
    page.route('**/TransferFund', async (route) => {
      // The call reaches the server, but the route is never fulfilled, so the page goes on
      // waiting. Reloading before isMade resolves could cut the transfer off before it was made.
      await route.fetch();
      resolve();
    }),
  );
  await transfer(page, friend.mobile);
  await isMade;
  await page.reload();
  // Routes outlive a reload, so this one has to go before the next transfer.
  await page.unrouteAll();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(/Your transfer of RM 10.00 to .* was successful/);
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('340 ZC')).toBeVisible();

  // This time the call never leaves the browser: no money moves, yet the app can't tell that from
  // a lost answer.
  await page.route('**/TransferFund', (route) => route.abort());
  await transfer(page, friend.mobile);
  await expect(alert).toContainText('no confirmation yet. Please check', { timeout: 20_000 });
  await alert.getByRole('button', { name: 'OK' }).click();
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  await alert.getByRole('button', { name: 'Make it again' }).click();
  await closeReceipt(page, '330 ZC');
});
