/*
 * Pays out of the cash purse in three ways: by a code that a merchant charges, to a member found
 * by number, and to a member whose QR code is scanned. Each test makes its own guests and follows
 * the balance down from 350 ZC. openWallet leads from sign-in to the chosen action, and
 * closeReceipt ends each successful payment, since the new balance is looked for after its OK. The
 * camera is set up for the whole file under the name that the QR test later uses to put a code
 * before it.
 */
import { expect, type Page, test } from '@playwright/test';
import { showToCamera, withCamera } from './camera';
import { type Guest, newGuest, signIn } from './support';
import { charge, shownCode } from './walletSteps';

test.use(withCamera('wallet'));

/** Opens an action of the wallet bar for the cash purse. */
async function openWallet(page: Page, guest: Guest, action: string) {
  await signIn(page, guest);
  await page.getByText('350 ZC').click();
  await page.getByRole('button', { name: action }).click();
}

/** The payment PIN that the sandbox tells its testers. */
const pinOf = (guest: Guest & { note?: string }) => /PIN (\d+)/.exec(guest.note ?? '')?.[1] ?? '';

async function closeReceipt(page: Page, title: string, amount: string) {
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  // The exact match keeps 5.00 from being found inside a longer text such as 345.00.
  await expect(page.getByText(amount, { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
}

test('a payment code pays once, with the PIN when the sum asks for it', async ({ page }) => {
  const guest = await newGuest(page.request);
  await openWallet(page, guest, 'Zin QR');
  const code = await shownCode(page);
  await charge(page, code, '12.50');
  await closeReceipt(page, 'Quick Pay Successful', '12.50');
  await expect(page.getByText('337.5 ZC')).toBeVisible();

  await page.getByRole('button', { name: 'Zin QR' }).click();
  // The second payment reads its own code from the app's next request; the first code is already
  // spent.
  await charge(page, await shownCode(page), '250');
  const pin = page.getByRole('textbox', { name: 'Enter your PIN' });
  await pin.fill('000000');
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await page.getByText('The payment PIN is wrong.').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  // The merchant doesn't charge again here: the payment is still open after the wrong PIN, and the
  // right one completes it, leaving 337.5 - 250 = 87.5.
  await pin.fill(pinOf(guest));
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await closeReceipt(page, 'Quick Pay Successful', '250.00');
  await expect(page.getByText('87.5 ZC')).toBeVisible();
});

test('money goes to a member found by number, and from RM 250 on with the PIN', async ({ page }) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  await openWallet(page, guest, 'Transfer');
  await expect(page.getByRole('button', { name: /HANA SATO/ })).toBeVisible();
  await page.getByRole('textbox', { name: 'Enter name or phone number' }).fill(friend.mobile);
  await page.getByRole('button', { name: 'Search' }).click();
  // The button names the member's number without its plus sign, so the sign is dropped before
  // matching.
  await page.getByRole('button', { name: friend.mobile.replace('+', '') }).click();

  const amount = page.getByRole('textbox', { name: 'Enter preferred amount' });
  const send = async (sum: string) => {
    await amount.fill(sum);
    await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  };
  // One hundredth above the balance of 350 is refused and moves nothing, so the next sum leaves
  // 350 - 10.29 = 339.71.
  await send('350.01');
  await page.getByText('Input amount cannot be more than available balance').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await send('10.29');
  await closeReceipt(page, 'Transfer Successful', '10.29');
  await expect(page.getByText('339.71 ZC')).toBeVisible();

  await page.getByRole('button', { name: 'Transfer' }).click();
  await expect(page.getByText('Recent Transaction')).toBeVisible();
  await page.getByRole('button', { name: friend.mobile.replace('+', '') }).click();
  // Exactly 250 already asks for the PIN, which 10.29 did not. What remains is 339.71 - 250 =
  // 89.71.
  await send('250');
  await page.getByRole('textbox', { name: 'Enter your PIN' }).fill(pinOf(guest));
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await closeReceipt(page, 'Transfer Successful', '250.00');
  await expect(page.getByText('89.71 ZC')).toBeVisible();
});

test('two members who stand together transfer by QR code', async ({ page, browser }) => {
  const [guest, friend] = [await newGuest(page.request), await newGuest(page.request, 'HANA')];
  // A page made from the browser has a context of its own, so the friend's session stays apart
  // from the guest's.
  const other = await browser.newPage();
  await signIn(other, friend);
  await other.getByText('50 ZC').click();
  await other.getByRole('button', { name: 'Transfer' }).click();
  await other.getByRole('button', { name: 'Scan A QR to transfer' }).click();
  // The friend's screen also prints its code as digits, 88 and sixteen more. They must be before
  // the camera by the time the guest scans.
  showToCamera('wallet', await other.getByText(/^88\d{16}$/).innerText());

  await openWallet(page, guest, 'Transfer');
  await page.getByRole('button', { name: 'Scan A QR to transfer' }).click();
  // The button is pressed twice on this side. One press was enough for the friend to have a code
  // to show; the second leads on to the member whose code the camera sees.
  await page.getByRole('button', { name: 'Scan A QR to transfer' }).click();
  await expect(page.getByText(`Member Id ${friend.memberId}`)).toBeVisible();
  await page.getByRole('textbox', { name: 'Enter preferred amount' }).fill('5');
  await page.getByRole('button', { name: 'Confirm Transfer' }).click();
  await closeReceipt(page, 'Transfer Successful', '5.00');
  await expect(page.getByText('345 ZC')).toBeVisible();

  await other.getByRole('button', { name: 'Back' }).click();
  // Waiting for the screen in between keeps the second Back from landing on the one being left.
  // The friend then holds 50 + 5 = 55.
  await other.getByRole('heading', { name: 'Zin User' }).waitFor();
  await other.getByRole('button', { name: 'Back' }).click();
  await expect(other.getByText('55 ZC')).toBeVisible();
});
