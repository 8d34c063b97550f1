import { expect, type Page, test } from '@playwright/test';
import { type Guest, newGuest, signIn } from './support';

/** Opens an action of the wallet bar for the cash purse. */
async function openWallet(page: Page, guest: Guest, action: string) {
  await signIn(page, guest);
  await page.getByText('350 ZC').click();
  await page.getByRole('button', { name: action }).click();
}

/** What the code on display says: the app asks the wallet about it every second. */
async function shownCode(page: Page) {
  const asked = await page.waitForRequest(/GetTransactionByQR/);
  const [{ id }] = JSON.parse(new URLSearchParams(asked.postData() ?? '').get('params') ?? '');
  return id as string;
}

const charge = (page: Page, code: string, amount: string) =>
  page.request.post('/sandbox/merchant', { form: { code, amount, store: 'Café', purse: 'SLCC' } });

/** The payment PIN that the sandbox tells its testers. */
const pinOf = (guest: Guest & { note?: string }) => /PIN (\d+)/.exec(guest.note ?? '')?.[1] ?? '';

async function closeReceipt(page: Page, title: string, amount: string) {
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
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
  await charge(page, await shownCode(page), '250');
  const pin = page.getByRole('textbox', { name: 'Enter your PIN' });
  await pin.fill('000000');
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await page.getByText('The payment PIN is wrong.').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await pin.fill(pinOf(guest));
  await page.getByRole('button', { name: 'CONFIRM' }).click();
  await closeReceipt(page, 'Quick Pay Successful', '250.00');
  await expect(page.getByText('87.5 ZC')).toBeVisible();
});
