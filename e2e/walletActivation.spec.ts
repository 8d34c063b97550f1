/*
 * Activates a wallet for a card holder and replaces a forgotten payment PIN. Both ways run through
 * the same pair of steps: enterCode types the one-time code, then choosePin sets the PIN. The code
 * is read outside the app with readCode, by email address in the first test and by mobile number
 * in the second.
 */
import { expect, type Page, test } from '@playwright/test';
import { newGuest, otherCode, readCode, signIn } from './support';
import { charge, shownCode } from './walletSteps';

/**
 * A string name matches any part of a button's name and ignores case, so 'Confirm' also finds
 * 'CONFIRM'. The first visible match is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).locator('visible=true').first().click();
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).locator('visible=true');

async function enterCode(page: Page, code: string) {
  await field(page, 'Enter OTP here').fill(code);
  await press(page, 'Verify');
}

async function choosePin(page: Page, pin: string) {
  await field(page, 'Enter new 6 to 8 digits PIN').fill(pin);
  await field(page, 'Confirm new 6 to 8 digits PIN').fill(pin);
  await press(page, 'CONFIRM');
}

test('a card holder activates the wallet, and finds it on the home screen', async ({ page }) => {
  const guest = await newGuest(page.request, 'JULIA');
  await signIn(page, guest);
  await page.getByRole('tab', { name: 'Profile' }).click();

  await press(page, 'Zin Activation');
  await press(page, 'ACCEPT');
  await page.getByRole('radio').first().click();
  await press(page, 'Confirm');
  const first = await readCode(page.request, guest.email);
  // A wrong code isn't refused when it is entered but after the PIN is chosen, so both steps have
  // to be done again.
  await enterCode(page, otherCode(first));
  await choosePin(page, '246802');
  await expect(page.getByRole('alertdialog')).toContainText('invalid or has expired');
  await press(page, 'OK');
  await press(page, 'Confirm');
  // The first code goes along so that it can be told apart from the new one.
  await enterCode(page, await readCode(page.request, guest.email, first));
  await choosePin(page, '246802');

  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Zin Activation' })).toBeHidden();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('button', { name: 'Zin QR' })).toBeEnabled();
});

test('a forgotten payment PIN is replaced, and the new one pays', async ({ page }) => {
  const guest = await newGuest(page.request);
  await signIn(page, guest);
  await press(page, 'Zin QR');
  await charge(page, await shownCode(page), '250');
  await press(page, 'Forgot PIN?');
  await page.getByRole('radio').first().click();
  await press(page, 'CONFIRM');
  await enterCode(page, await readCode(page.request, guest.mobile));
  await choosePin(page, '13572468');

  await press(page, 'Zin QR');
  // The new PIN needs a sum that asks for one. The earlier charge of 250 isn't resumed: this
  // payment has a code of its own.
  await charge(page, await shownCode(page), '260');
  await field(page, 'Enter your PIN').fill('13572468');
  await press(page, 'CONFIRM');
  await expect(page.getByRole('heading', { name: 'Quick Pay Successful' })).toBeVisible();
});
