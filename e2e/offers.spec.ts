/*
 * Follows a member's rewards from both sides: the wallet in the app, and the counter, kiosk and
 * slot machine that are played by sandbox pages or by codes held before a simulated camera. Each
 * test signs in a new guest, so that counts such as Available ( 15 ) start from a known state. The
 * camera is set once for the whole file, and showToCamera changes what it sees.
 */
import { expect, type Page, test } from '@playwright/test';
import { showToCamera, withCamera } from './camera';
import { button, loseAnswer } from './checkoutSteps';
import { newGuest, signIn } from './support';

test.use(withCamera('kiosk'));

async function openWallet(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'My Rewards').click();
}

test('a redeemed offer moves, also when its answer got lost', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await openWallet(page);
  await button(page, 'Available ( 15 )').click();
  await button(page, /^Free cable car ride/).click();
  await button(page, 'Redeem').click();
  // The s flag lets the dot match line breaks, so the heading and the message may stand on
  // separate lines.
  await expect(page.getByRole('alertdialog')).toContainText(/Error.*have been given away/s);
  await button(page, 'OK').click();

  await button(page, /^Afternoon tea on us/).click();
  // Set after the refused attempt, so that it strikes this redemption. The server does carry it
  // out and only the answer is lost, which is why the count of available offers still falls from
  // 15 to 14.
  await loseAnswer(page, 'IssueVoucher');
  await button(page, 'Redeem').click();
  await expect(page.getByRole('alertdialog')).toContainText(
    'Your redemption of “Afternoon tea on us” has had no confirmation yet.',
  );
  await button(page, 'My Rewards').last().click();
  await expect(button(page, 'Available ( 14 )')).toBeVisible();

  // A fresh start must show the same count, so the moved offer isn't just a state of the open
  // page.
  await page.reload();
  await openWallet(page);
  await expect(button(page, 'Available ( 14 )')).toBeVisible();
  await button(page, 'Redeemed ( 3 )').click();
  await button(page, /^Afternoon tea for one/).click();
  await expect(page.getByText(/^EV\d+$/)).toBeVisible();
});

test('the counter that reads the member code gives points and takes a voucher', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  // Plays the staff at the counter: posts one form and gives back the HTML, from which the next
  // form's values are taken.
  const counter = async (form: Record<string, string>) =>
    (await page.request.post('/sandbox/counter', { form })).text();

  await page.getByRole('tab', { name: 'Profile' }).click();
  // Listens before the press, so the response can't slip by. Reading the code from it saves
  // decoding the QR picture.
  const answer = page.waitForResponse('**/nodeGetCustomerQr');
  await button(page, 'My QR').click();
  const { QRClkInCode: code } = await (await answer).json();
  const served = await counter({ code });
  const id = served.match(/name="id" value="(\d+)"/)?.[1] ?? '';
  const barcode = served.match(/name="barcode" value="(\w+)"/)?.[1] ?? '';
  // Two visits for one member: the purchase brings the points, the barcode hands in the voucher.
  await counter({ id, goods: 'Lunch for two' });
  await counter({ id, barcode });

  await button(page, 'Back').click();
  await button(page, 'Account Details').click();
  await button(page, 'Transaction History').click();
  await expect(page.getByText('Lunch for two').locator('..')).toContainText('80');
  await button(page, 'Close').click();

  await openWallet(page);
  await expect(button(page, 'Utilized ( 3 )')).toBeVisible();
  await button(page, 'Available ( 15 )').click();
  await button(page, /^Earn 60 points today/).click();
  // The lunch shows 80 in the history, which is above the 60 points that this offer names, so it
  // can now be redeemed.
  await expect(button(page, 'Redeem')).toBeEnabled();
});

test('a scanned kiosk knows the member, and a slot machine only those of the casino', async ({ page }) => {
  const kiosk = await page.request.get('/sandbox/sign-in');
  // The kiosk's page prints its code as text between code tags; the camera then shows that code to
  // the app.
  showToCamera('kiosk', (await kiosk.text()).match(/<code>(.+)<\/code>/)?.[1] ?? '');
  await signIn(page, await newGuest(page.request));
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Scan QR Code').click();
  await expect(page.getByRole('alertdialog')).toContainText('Login Successful');
  await button(page, 'OK').click();
  // Asks the same kiosk once more: the greeting proves that the scan reached the kiosk and not
  // just the app.
  expect(await (await page.request.get(kiosk.url())).text()).toContain('Welcome, AISHA!');

  // The same camera now shows a machine instead of the kiosk. Being signed in isn't enough here,
  // so the new guest is turned away.
  showToCamera('kiosk', 'VALMORA-SLOT-0217');
  await button(page, 'Scan QR Code').click();
  await expect(page.getByRole('alertdialog')).toContainText('Clock in failed');
});
