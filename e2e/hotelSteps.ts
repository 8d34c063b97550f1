import { expect, type Page } from '@playwright/test';
import { newGuest, signIn } from './support';

/** Signs a guest of this journey's own in, at the search for a stay. */
export async function openStaySearch(page: Page, like = 'AISHA', changes = {}) {
  await signIn(page, await newGuest(page.request, like, changes));
  await page.getByRole('tab', { name: 'Booking' }).click();
  await page.getByRole('button', { name: 'Hotels' }).last().click();
  await expect(page.getByRole('button', { name: 'Search' })).toBeVisible();
}

/** Goes on from the search to a hotel's rooms. */
export async function openHotel(page: Page, hotel: string) {
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('button', { name: `${hotel} Rooms from` }).click();
  await expect(page.getByRole('button', { name: 'Filters' })).toBeVisible();
}

/** Opens the room whose card holds these words. */
export async function openRoom(page: Page, words: string | RegExp) {
  await page.getByRole('button', { name: words }).first().click();
  await expect(page.getByText('Book this room')).toBeVisible();
}

/** A day of the rate calendar, with its price unless the night can't be booked. */
async function readNights(page: Page) {
  const days = page.getByRole('button', { name: /^\d+ \w+ \d{4}, / }).locator('visible=true');
  const labels = await days.evaluateAll((buttons) => buttons.map((button) => button.ariaLabel ?? ''));
  return labels.map((label) => {
    const [name, price] = label.split(', ');
    return { name, price: Number(price.replaceAll(',', '')) };
  });
}

/**
 * Chooses two nights of next month that can be booked, on a rate calendar, and tells what they cost.
 * Which nights are free depends on the day on which the journey runs.
 */
export async function chooseTwoNights(page: Page) {
  await page
    .getByRole('button', { name: /^\w+ \d{4}$/ })
    .locator('visible=true')
    .last()
    .click();
  let nights: Awaited<ReturnType<typeof readNights>> = [];
  await expect(async () => {
    nights = await readNights(page);
    expect(nights.filter(({ price }) => price > 0).length).toBeGreaterThan(5);
  }).toPass();
  const first = nights.findIndex(({ price }, index) => price > 0 && nights[index + 1]?.price > 0);
  for (const { name } of [nights[first], nights[first + 2]])
    await page
      .getByRole('button', { name: new RegExp(`^${name},`) })
      .locator('visible=true')
      .click();
  return nights[first].price + nights[first + 1].price;
}

export const bookRoom = (page: Page) => page.getByText('Book this room').locator('visible=true').click();

/** Compares the total of the cart, with or without commas between its thousands. */
export async function expectTotal(page: Page, amount: number, unit: string) {
  const total = page.getByText('Grand Total').locator('..');
  await expect
    .poll(async () => (await total.innerText()).replaceAll(',', ''))
    .toContain(`${amount.toFixed(2)} ${unit}`);
}
