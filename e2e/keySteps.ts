/*
 * Takes a guest's page through the digital key: opening it, activating it with a scanned code and
 * unlocking the door. activateKey starts on a page that offers the activation or the scan and ends
 * where UNLOCK is shown, which is where openDoor begins.
 */
import { expect, type Page } from '@playwright/test';
import { showToCamera } from './camera';
import { button } from './checkoutSteps';

export const openKey = (page: Page) => button(page, 'Digital Key').first().click();

/** From the page that asks for it, with the hotel's code in front of the camera. */
export async function scanKeyCode(page: Page, camera: string, code: string) {
  // Shown before the scanner is opened, so that the code is there as soon as the camera is read.
  showToCamera(camera, code);
  await button(page, /^(Activate Digital Key|Scan QR Code)$/).click();
}

export async function activateKey(page: Page, camera: string, code: string) {
  await scanKeyCode(page, camera, code);
  await expect(page.getByText('Your digital key is activated')).toBeVisible();
  await button(page, 'CONTINUE').click();
  await expect(button(page, 'UNLOCK')).toBeVisible();
}

export async function openDoor(page: Page) {
  await button(page, 'UNLOCK').click();
  await expect(page.getByText('The door is open')).toBeVisible();
  await button(page, 'Close').click();
}
