/*
 * Checks that a transfer confirmed by one member is not paid by the member who signs in next on
 * the same page. The look at the session that the confirmation sets off is held back while the
 * members change, then let go. The test runs once for each way of being late.
 */
import { expect, type Page, type Route, test } from '@playwright/test';
import { enterCredentials, type Guest, newGuest, openApp, signIn } from './support';
import { prepareTransfer } from './walletSteps';

const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });

/** Signs a guest in on another phone, and has this one hear that it was signed out. */
async function endSession(page: Page, guest: Guest) {
  // A page opened from the browser itself gets its own context, so this sign-in shares no storage
  // with the page under test.
  const otherPhone = await page.context().browser()!.newPage();
  await openApp(otherPhone);
  await enterCredentials(otherPhone, guest.email, guest.password);
  await otherPhone.getByRole('button', { name: 'Confirm' }).click();
  await expect(homeTab(otherPhone)).toBeVisible();
  await otherPhone.close();
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  const alert = page.getByRole('alertdialog').filter({ hasText: 'signed in on another device' });
  await alert.getByRole('button').click();
}

/**
 * `request` holds the call before the server sees it. `answer` lets the server reply at once,
 * while the first guest is still signed in, and holds only the reply.
 */
const HOLD_UPS = {
  request: async (route: Route, end: Promise<void>) => {
    await end;
    await route.continue();
  },
  answer: async (route: Route, end: Promise<void>) => {
    const response = await route.fetch();
    await end;
    await route.fulfill({ response });
  },
};

for (const [late, hold] of Object.entries(HOLD_UPS))
  test(`no money leaves the next member’s wallet when the ${late} of a look at the session comes late`, async ({
    page,
    request,
  }) => {
    const [guest, next] = [await newGuest(request), await newGuest(request)];
    await signIn(page, guest);
    await prepareTransfer(page, (await newGuest(request, 'HANA')).mobile);
    let release = () => {};
    const end = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route('**/retrieveSessionInfo', (route) => hold(route, end), { times: 1 });
    const isAsked = page.waitForRequest('**/retrieveSessionInfo');
    await page.getByRole('button', { name: 'Confirm Transfer' }).click();
    await isAsked;

    await endSession(page, guest);
    await enterCredentials(page, next.email, next.password);
    const cash = page.getByText('350 ZC');
    await cash.click();
    release();
    await page.getByRole('button', { name: 'Transaction' }).click();
    // Waiting for a known entry first keeps the next check from passing merely because the list is
    // still empty.
    await page.getByText('Cloud Nine Café').waitFor();
    await expect(page.getByText('HANA SATO')).toBeHidden();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(cash).toBeVisible();
  });
