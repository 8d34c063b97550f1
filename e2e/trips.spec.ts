/*
 * Looks at the My Trips list twice over: filtered and opened at a ticket, then with a fresh hotel
 * booking in it. Both tests start in openTrips, which signs in a guest made for that test, so they
 * can run side by side. The second one visits the list before it books, so a list kept unchanged
 * from that visit would fail it.
 */
import { expect, type Page, test } from '@playwright/test';
import { button, checkOut } from './checkoutSteps';
import { bookRoom, chooseTwoNights, openHotel, openRoom } from './hotelSteps';
import { newGuest, signIn } from './support';

test.describe.configure({ mode: 'parallel' });

async function openTrips(page: Page, like = 'AISHA') {
  await signIn(page, await newGuest(page.request, like));
  await button(page, 'My Trips').click();
}

test('the trips of every kind stand in one list, and a ticket shows its code', async ({ page }) => {
  await openTrips(page);
  await expect(button(page, 'Skyhall Indoor Park').first()).toBeVisible();
  await page.getByRole('checkbox', { name: 'Show & Events' }).click();
  await expect(button(page, 'Skyhall Indoor Park')).toHaveCount(0);

  // The seat is known once the theatre has answered.
  await button(page, /Lights of the North.*G1/).click();
  await expect(page.getByText('Reference Number')).toBeVisible();
  await expect(page.getByText('G1', { exact: true })).toBeVisible();
});

test('a room booked in the app joins the trips that were looked at before', async ({ page }) => {
  await openTrips(page);
  // A locator is looked up anew at each use, so this one serves before and after the booking. The
  // visible filter leaves out matches that are in the page but not displayed.
  const stays = page.getByText('Serin Ostrel').locator('visible=true');
  await expect(page.getByText('Brennock Hotel')).toBeVisible();
  await expect(stays).toHaveCount(0);
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Booking' }).click();
  await button(page, 'Hotels').last().click();
  await page.getByRole('switch').click();
  // The app knows it only by the name that the engine gives.
  await openHotel(page, 'Serin Ostrel');
  await openRoom(page, /Serin Ostrel.*Superior Room.*Room only/);
  await chooseTwoNights(page);
  await bookRoom(page);
  await checkOut(page, '');
  await button(page, 'Go to My Trips').click();
  await expect(stays).toHaveCount(1);
});
