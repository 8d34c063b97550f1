import type { Page } from '@playwright/test';
import { button } from './checkoutSteps';

/** The hotels' check-in time has come. */
export const AFTERNOON = { isAfterCheckInTime: true };

export async function openStay(page: Page, hotel: string) {
  await button(page, 'My Trips').click();
  // The hotels' system answers last.
  await button(page, new RegExp(`${hotel}.*Check-in now`)).click();
}

export const proceed = (page: Page) => button(page, 'Proceed to Check-in').click();

/** Accepts what has to be accepted, and chooses how to pay. */
export async function agree(page: Page, payBy?: string) {
  for (const box of [0, 1]) await page.getByRole('checkbox').locator('visible=true').nth(box).click();
  if (!payBy) return;
  await button(page, 'Select -').click();
  await page.getByText(payBy).click();
}
