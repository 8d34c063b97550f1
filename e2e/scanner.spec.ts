/*
 * Puts codes before the camera and presses the app's scan button, to check what each one brings
 * about. The three scans share one signed-in session: a kiosk code, the same code again, then a
 * slot machine's code.
 */
import { expect, type Page, test } from '@playwright/test';
import { showToCamera, withCamera } from './camera';
import { button } from './checkoutSteps';
import { newGuest, signIn } from './support';

const CAMERA = 'scanner';
test.use(withCamera(CAMERA));

async function scan(page: Page, code: string) {
  showToCamera(CAMERA, code);
  await button(page, 'Scan QR Code').click();
}

test('a scanned code signs the member in at a kiosk, once, or clocks in at a slot machine', async ({
  page,
}) => {
  const alert = page.getByRole('alertdialog');
  const kiosk = await page.request.get('/sandbox/sign-in');
  // The code is the last part of the address that the kiosk request ended at, redirects included:
  // a path ending in /x/abc gives abc.
  const code = kiosk.url().split('/').at(-1) ?? '';
  await signIn(page, await newGuest(page.request, 'GRACE'));
  await page.getByRole('tab', { name: 'Profile' }).click();

  await scan(page, code);
  await expect(alert).toContainText('Login Successful');
  await alert.getByRole('button', { name: 'OK' }).click();
  await scan(page, code);
  await expect(alert).toContainText('expired');
  await alert.getByRole('button', { name: 'OK' }).click();

  await scan(page, 'VALMORA-SLOT-0217');
  await expect(alert).toContainText('You have clocked in');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Scan QR Code')).toBeVisible();
});
