/*
 * Checks what a guest's settings and account actions change in the rest of the app: currency,
 * language, fingerprint sign-in, the member code and the deletion of the account. openProfile
 * leads to the tab and, if asked, on to one of its cards, while addRoom makes a booking whose
 * price can be compared between currencies. Some tests cut requests off or reload the page, to see
 * what the app has kept and how it recovers.
 */
import { expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './checkoutSteps';
import { bookRoom, chooseTwoNights, openHotel, openRoom, openStaySearch } from './hotelSteps';
import { enterCredentials, newGuest, signIn } from './support';

/**
 * Hidden buttons are passed over and the first visible one is taken, since names such as Back can
 * occur more than once in the document.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').first();

/**
 * Without a card it stops at the tab itself, which is where My QR is found.
 */
async function openProfile(page: Page, card?: string) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  if (card) await button(page, card).click();
}

const currency = (page: Page, name: string) => page.getByRole('radio', { name });

/**
 * Needs a page from which openHotel can start, and ends in the cart. The price it returns is in
 * the currency that is set at that time.
 */
async function addRoom(page: Page) {
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  const price = await chooseTwoNights(page);
  await bookRoom(page);
  await expect(page.getByText('Grand Total')).toBeVisible();
  return price;
}

test('a new currency empties the cart and prices hotels, rooms and cart at once', async ({ page }) => {
  await openStaySearch(page);
  // Serves twice: as the content that the change of currency has to remove from the cart, and as
  // the price to compare with.
  const inRinggit = await addRoom(page);
  await button(page, 'Back').click();
  // Leaves hotels priced in ringgit on the Booking tab, so the change has something to replace
  // there.
  await button(page, 'Search').click();
  await expect(page.getByText('MYR').first()).toBeVisible();

  await openProfile(page, 'Settings');
  await button(page, 'Currency').click();
  await currency(page, 'Singapore Dollar').click();
  await button(page, 'CANCEL').click();
  await button(page, 'Currency').click();
  // CANCEL must have dropped the choice made just before, so the reopened list still has ringgit
  // checked.
  await expect(currency(page, 'Malaysian Ringgit')).toBeChecked();
  await currency(page, 'Singapore Dollar').click();
  await button(page, 'OK').click();

  await page.getByRole('tab', { name: 'Booking' }).click();
  const price = await addRoom(page);
  const total = page.getByText('Grand Total').locator('..');
  await expect(total).toContainText('SGD');
  // One room alone: the cart of before is gone. The calendar shows its prices without cents.
  const [amount] = (await total.innerText()).match(/[\d,.]+/) ?? [];
  // The separators have to go before the conversion: 1,234.50 becomes 1234.5. Rounding to whole
  // units shifts a night by at most 0.5 and two nights by at most 1, which stays below 1.5, while
  // a second room in the cart would not.
  expect(Math.abs(Number(amount?.replaceAll(',', '')) - price)).toBeLessThan(1.5);
  // A Singapore dollar is worth more than two ringgit, so 600 in ringgit must come out below 300.
  // Ringgit prices under a new label would fail here.
  expect(price).toBeLessThan(inRinggit / 2);

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'Shows & Events').click();
  await expect(page.getByRole('button', { name: /The Magic Cabinet.* SGD/ })).toBeVisible();
});

test('a lost connection shows ringgit for now, and keeps the currency that was chosen', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await openProfile(page, 'Settings');
  await button(page, 'Currency').click();
  await currency(page, 'US Dollar').click();
  await button(page, 'OK').click();

  // Has no limit of times, so every request for the currency fails until unroute is called.
  await page.route('**/GetCurrencyCode', (route) => route.abort());
  await button(page, 'Currency').click();
  // Ringgit is just a stand-by here. The choice itself isn't overwritten, as the check after Retry
  // shows.
  await expect(currency(page, 'Malaysian Ringgit')).toBeChecked();
  await page.unroute('**/GetCurrencyCode');
  await button(page, 'Retry').click();
  await expect(currency(page, 'US Dollar')).toBeChecked();
});

test('the language holds everywhere, after the next start too', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await openProfile(page, 'Settings');
  await button(page, 'Language').click();
  await page.getByRole('radio', { name: '中文' }).click();
  await button(page, '隐私政策').click();
  // The policy is shown in a frame, whose content page.getByText alone would not find.
  await expect(page.frameLocator('iframe').getByText('个人资料处理声明')).toBeVisible();
  // Stands for the next start of the app, which must come up in Chinese without being asked.
  await page.reload();
  await expect(page.getByRole('tab', { name: '主页' })).toBeVisible();
});

test('the fingerprint switch decides how the next sign-in goes', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await openProfile(page, 'Settings');
  // This press turns the switch on and the one further down turns it off again, so one test sees
  // both ways of signing in.
  await page.getByRole('switch', { name: 'Fingerprint Login' }).click();
  await button(page, 'Logout').click();
  await button(page, 'Fingerprint').click();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await openProfile(page, 'Settings');
  await page.getByRole('switch', { name: 'Fingerprint Login' }).click();
  await button(page, 'Logout').click();
  // Waits for the sign-in page first; without that, the missing Fingerprint button could be judged
  // on the page being left.
  await expect(button(page, 'Login')).toBeVisible();
  await expect(button(page, 'Fingerprint')).toBeHidden();
});

test('the member code runs out, and a press brings another', async ({ page }) => {
  // Installed before the app starts its timers, so that they obey the test. The clock still runs
  // on by itself, hence the pattern for 01:50 to 01:59 instead of an exact time.
  await page.clock.install();
  await signIn(page, await newGuest(page.request));
  await openProfile(page);
  await button(page, 'My QR').click();
  await expect(page.getByText('QR Code expires in')).toContainText(/01:5\d/);
  // Two full minutes, more than the 01:59 that can be left at most.
  await page.clock.runFor(120_000);
  await expect(page.getByText('QR Code has expired.')).toBeVisible();
  await button(page, 'Refresh').click();
  await page.clock.runFor(1000);
  await expect(page.getByText('QR Code expires in')).toBeVisible();
});

test('a deleted account is gone from the phone and can never sign in again', async ({ page }) => {
  const guest = await newGuest(page.request);
  await signIn(page, guest);
  await openProfile(page, 'Personal Info');
  await button(page, 'Delete Account').click();
  const dialog = page.getByRole('alertdialog');
  // Fails the first attempt only. The same dialog has to return to its question after the error,
  // so that the second Confirm gets through.
  await page.route('**/deleteProfile', (route) => route.abort(), { times: 1 });
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toContainText('Failed!');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toContainText('Your account has been deleted.');
  await dialog.getByRole('button', { name: 'OK' }).click();

  // Nothing of the account may stay on the phone. After a mere logout, by contrast, the address
  // remains in this field.
  await expect(page.getByLabel('Phone Number/ Email Address')).toHaveValue('');
  await enterCredentials(page, guest.email, guest.password);
  await expect(page.getByText('Your sign-in details are incorrect.')).toBeVisible();
});

test('a deletion without an answer is told as soon as the app can ask, after a restart too', async ({
  page,
}) => {
  await signIn(page, await newGuest(page.request));
  await openProfile(page, 'Personal Info');
  await button(page, 'Delete Account').click();
  // The deletion reaches the server and only its answer is lost, so the app can't tell at first
  // whether the account still exists.
  await loseAnswer(page, 'deleteProfile');
  await page.route('**/retrieveSessionInfo', (route) => route.abort());
  // The app asks this after the unanswered deletion. Waiting for it keeps the reload from coming
  // before the deletion was sent.
  const question = page.waitForRequest('**/retrieveSessionInfo');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await question;
  // The restart comes while the outcome is still open, so the app must remember that it owes the
  // guest an answer.
  await page.reload();
  await expect(page.getByText('Your account has been deleted.')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByLabel('Phone Number/ Email Address')).toHaveValue('');
});
