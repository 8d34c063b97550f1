import type { Page } from '@playwright/test';

/** What the code on display says: the app asks the wallet about it every second. */
export async function shownCode(page: Page) {
  const asked = await page.waitForRequest(/GetTransactionByQR/);
  const [{ id }] = JSON.parse(new URLSearchParams(asked.postData() ?? '').get('params') ?? '');
  return id as string;
}

/** Plays a merchant. */
export const charge = (page: Page, code: string, amount: string) =>
  page.request.post('/sandbox/merchant', { form: { code, amount, store: 'Café', purse: 'SLCC' } });
