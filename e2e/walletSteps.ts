import type { Page } from '@playwright/test';

/** What the code on display says: the app asks the wallet about it every second. */
export async function shownCode(page: Page) {
  const asked = await page.waitForRequest(/GetTransactionByQR/);
  const [{ id }] = JSON.parse(new URLSearchParams(asked.postData() ?? '').get('params') ?? '');
  return id as string;
}

/** Goes from the front page to where RM 10 can be sent to a member. */
export async function prepareTransfer(page: Page, number: string) {
  await page.getByRole('button', { name: /\d ZC/ }).click();
  await page.getByRole('button', { name: 'Transfer' }).click();
  await page.getByRole('textbox', { name: 'Enter name or phone number' }).fill(number);
  await page.getByRole('button', { name: 'Search' }).click();
  await page
    .getByRole('button', { name: number.replace('+', '') })
    .last()
    .click();
  await page.getByRole('textbox', { name: 'Enter preferred amount' }).fill('10');
}

/** Plays a merchant. */
export const charge = (page: Page, code: string, amount: string) =>
  page.request.post('/sandbox/merchant', { form: { code, amount, store: 'Café', purse: 'SLCC' } });
