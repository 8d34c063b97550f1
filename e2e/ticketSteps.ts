import { expect, type Page } from '@playwright/test';
import { button } from './checkoutSteps';
import { newGuest, signIn } from './support';

export const alert = (page: Page) => page.getByRole('alertdialog');
export const summary = (page: Page) => page.getByRole('heading', { name: 'Summary' });

export async function openCategory(page: Page, category: string) {
  await page.getByRole('tab', { name: 'Booking' }).click();
  await button(page, category).last().click();
}

/** Signs a guest of this journey's own in, at the list of a category. */
export async function openList(page: Page, category: string, like = 'AISHA', changes = {}) {
  await signIn(page, await newGuest(page.request, like, changes));
  await openCategory(page, category);
}

export async function raise(page: Page, ticket: string, count: number) {
  for (let left = count; left > 0; left -= 1) await button(page, `${ticket} +1`).click();
}

export async function chooseTime(page: Page, time: string) {
  await button(page, /^Select$/).click();
  await page.getByText(time, { exact: true }).click();
}

/** The booking bar takes a second press for a double tap until half a second has passed. */
export const bookAgain = (page: Page, bar: string) =>
  expect(async () => {
    await page.getByText(bar).click({ timeout: 500 });
    await expect(summary(page)).toBeVisible({ timeout: 3000 });
  }).toPass();
