/*
 * Books theme park tickets through the app's screens, from the list of parks to the cart and in
 * one case through payment. The helpers at the top walk the steps that the tests share: choosing a
 * park, then a promotion, then the number of tickets. The tests check totals in ringgit, points
 * and Singapore dollars, the limits on counts, and what the guest is told when a park can't be
 * booked. Two of them also record the app's calls, to check what was sent or booked beyond what
 * the screen shows.
 */
import { expect, type Page, test } from '@playwright/test';
import { bookedRooms, button, checkOut, payWith, recordCalls, shownReference } from './checkoutSteps';
import { expectTotal } from './hotelSteps';
import { newGuest, signIn } from './support';
import { alert, chooseTime, openList, raise, summary } from './ticketSteps';

// The tests of this file may run at the same time, which works because each one signs in a new
// guest and so has a cart of its own.
test.describe.configure({ mode: 'parallel' });

async function openPark(page: Page, park: string) {
  await button(page, new RegExp(`${park} Tickets from`)).click();
  await button(page, 'Confirm').click();
}

/** Goes on from the list of parks to the number of tickets of an outdoor promotion. */
async function openPromotion(page: Page, category: RegExp, promotion: string) {
  await openPark(page, 'Cloudridge Outdoor Park');
  await button(page, category).click();
  // The name is anchored at its start only, because the button's label goes on after it, with the
  // price for instance.
  await button(page, new RegExp(`^${promotion}`)).click();
  await button(page, 'Select your date').click();
}

/**
 * Playwright refuses to click when a text matches several elements, so the match is narrowed to
 * the one on show.
 */
const bookTickets = (page: Page) => page.getByText('Book ticket').locator('visible=true').click();

test('a combined ticket is booked with a time for each part', async ({ page }) => {
  const calls = recordCalls(page);
  await openList(page, 'Theme Parks');
  await button(page, /Cloudridge Outdoor Park/).click();
  // Backing out of the first choice must leave the list usable, since the next step opens the same
  // park again.
  await button(page, 'Cancel').click();
  await openPromotion(page, /Standard/, '1 Day 2 Park');
  await raise(page, 'Adult', 1);
  await raise(page, 'Child', 1);
  // Several buttons may read 14:00; the last one is moved to 18:00, and the booking is searched
  // for that time at the end.
  await button(page, '14:00').last().click();
  await page.getByText('18:00', { exact: true }).click();
  // A further ticket keeps the time that was chosen.
  await raise(page, 'Child', 1);
  await bookTickets(page);
  // One adult at 230 and two children at 190 make 610, so the child added after the time was
  // chosen is counted too.
  await expectTotal(page, 230 + 2 * 190, 'MYR');

  await checkOut(page);
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
  const booked = await bookedRooms(page, calls);
  expect(booked).toContain(await shownReference(page));
  expect(booked).toContain('T18:00:00');
});

test('annual passes are booked for their holders, whose details outlive a lost connection', async ({
  page,
}) => {
  const calls = recordCalls(page);
  await openList(page, 'Theme Parks');
  await openPromotion(page, /Malaysian/, 'Annual Pass');
  await raise(page, 'Adult', 2);
  await bookTickets(page);

  const field = (name: string) => page.getByRole('textbox', { name }).locator('visible=true');
  // The locator is looked up afresh at each use, so the loop can ask on every round whether the
  // button is there.
  const next = button(page, 'Next Pass Holder');
  for (const firstName of ['Mei Lin', 'Tomas']) {
    await field('First name').fill(firstName);
    await field('Last name').fill('Ong');
    await field('Email address').fill('ong@example.com');
    await field('Phone number').fill('+60 12 345 6789');
    await button(page, 'Select').click();
    await page.getByRole('option', { name: 'MALAYSIA' }).click();
    // The identity number is still empty here, so the way to the next holder must be barred. Where
    // the form has no such button, both checks are skipped.
    if (await next.isVisible()) await expect(next).toBeDisabled();
    await field('Malaysian NRIC or Passport No.').fill('900101145566');
    if (await next.isVisible()) await next.click();
  }

  // Only the first booking call is cut off; the retry below gets through to the server.
  await page.route('**/InsertOTPAnnualPassTicket', (route) => route.abort(), { times: 1 });
  await page.getByText('Book Now').locator('visible=true').click();
  await alert(page).getByRole('button').click();
  // The form must still hold the last holder's entries after the failure, as the retry sends them
  // without filling anything in again.
  await expect(field('First name')).toHaveValue('Tomas');
  // A press soon after the last one may be ignored, so pressing is repeated until the summary
  // shows. The short click timeout keeps a futile attempt from using up the test's time.
  await expect(async () => {
    await page.getByText('Book Now').locator('visible=true').click({ timeout: 500 });
    await expect(summary(page)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await expectTotal(page, 2 * 544, 'MYR');
  // The last call of this name is taken, so that the retried booking is read and not an earlier
  // attempt.
  const { params } = calls.findLast(({ procedure }) => procedure === 'InsertOTPAnnualPassTicket')!;
  expect(params).toMatchObject({
    tpschTime: expect.stringContaining('T10:00:00'),
    tpschDuration: '120',
    ppdValidNightQty: '365',
  });
});

test('points pay for the park that a content page is about', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await page.getByText('Skyhall Indoor Park').first().click();
  await page.getByText('Book Now').click();
  await page.getByRole('switch').click();
  await chooseTime(page, '10:00 AM');
  await button(page, 'Select your date').click();
  await raise(page, 'Adult', 1);
  await bookTickets(page);
  await expectTotal(page, 600, 'VP');
});

test('prices are those of the guest’s currency from the list to the cart', async ({ page }) => {
  // The script runs before the app's own on every load, so it has to be added before `openList`
  // opens the page.
  await page.addInitScript(() => localStorage.setItem('settings.preferredCurrency', 'SGD'));
  await openList(page, 'Theme Parks');
  await expect(button(page, /Cloudridge Outdoor Park Tickets from 45\.45.SGD/)).toBeVisible();
  await openPark(page, 'Cloudridge Outdoor Park');
  await button(page, /Standard/).click();
  await button(page, /^Day Pass.*45\.45.SGD/).click();
  await button(page, 'Select your date').click();
  await raise(page, 'Child', 2);
  await bookTickets(page);
  await expectTotal(page, 90.9, 'SGD');
});

test('promotions are priced in the points that were chosen after them', async ({ page }) => {
  await openList(page, 'Theme Parks');
  await openPark(page, 'Cloudridge Outdoor Park');
  await button(page, /Standard/).click();
  await button(page, /^Day Pass.*150\.00.MYR/).click();
  // The switch is pressed on the screen after the promotions, so the list must be priced anew on
  // the way back: 150.00 MYR becomes 1,200.00 VP.
  await page.getByRole('switch').locator('visible=true').click();
  await button(page, 'Back').click();
  await expect(button(page, /^Day Pass.*1,200\.00.VP/)).toBeVisible();
});

test('no more than ten tickets, nor more than a guest may buy', async ({ page }) => {
  await openList(page, 'Theme Parks');
  await openPark(page, 'Cloudridge Outdoor Park');
  await button(page, /Standard/).click();
  await button(page, /^Speed Pass/).click();
  await chooseTime(page, '10:00 AM');
  await button(page, 'Select your date').click();
  // Eleven presses leave the count at 10, as the counter stops there. The lower limit of 4 is told
  // only on booking, and the count stays at 10 after that refusal.
  await raise(page, 'Speed Pass', 11);
  const count = (number: string) => page.getByText(number, { exact: true }).locator('visible=true');
  await expect(count('10')).toBeVisible();
  await bookTickets(page);
  await expect(alert(page)).toContainText('at most 4');
  await alert(page).getByRole('button').click();
  await expect(count('10')).toBeVisible();
});

test('a park without days, or without seats, is said', async ({ page }) => {
  await openList(page, 'Theme Parks');
  await openPark(page, 'Snow World');
  await expect(alert(page)).toContainText('Something went wrong');
  await alert(page).getByRole('button').click();

  await openPark(page, 'Skyhall Indoor Park');
  const days = page.getByRole('button', { name: /^\d+ \w+ \d{4}$/, disabled: false }).locator('visible=true');
  // Six days ahead is counted from now but named in Malaysian time: at 20:00 UTC on 1 March it is
  // already 2 March there, so the wanted day is 8 March.
  const wanted = new Date(Date.now() + 6 * 24 * 3600_000);
  const date = wanted.toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Kuala_Lumpur',
  });
  // The anchor keeps 5 June from also matching 15 June or 25 June.
  const day = new RegExp(`^${date}`);
  // `count` below doesn't wait, so a day must be on show first; an empty calendar would give 0 and
  // turn the month needlessly.
  await expect(days.first()).toBeVisible();
  if (!(await button(page, day).count()))
    await button(page, /^\w+ \d{4}$/)
      .last()
      .click();
  await button(page, day).click();
  await chooseTime(page, '03:00 PM');
  await button(page, 'Select your date').click();
  await expect(page.getByText('SOLD OUT')).toHaveCount(3);
});
