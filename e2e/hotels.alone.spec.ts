/*
 * Drives the hotel booking journey while chosen server procedures fail, and checks that the guest
 * can carry on afterwards. A test walks the app up to a certain point, sets one failure through
 * turnSwitches, takes the step that meets it, and empties the failure list before it goes on. The
 * order matters: a switch turned too early would disturb the steps that only prepare the scene.
 */
import { expect, test } from '@playwright/test';
import { bookRoom, chooseTwoNights, expectTotal, openHotel, openRoom, openStaySearch } from './hotelSteps';
import { turnSwitches } from './support';

/**
 * Builds the whole switch body with a single entry, so turning on one failure replaces the list
 * instead of adding to it.
 */
const fail = (procedure: string, kind: 'error' | 'lost' | 'refusal') => ({
  failures: [{ adapter: 'v1_4NuvariAdapter', procedure, kind }],
});

// Runs after a failed test too, so a test that stops halfway doesn't leave its failure on for the
// next one.
test.afterEach(({ request }) => turnSwitches(request, { failures: [] }));

test('a search without a connection keeps the stay and works afterwards', async ({ page, request }) => {
  await openStaySearch(page);
  await turnSwitches(request, fail('GetValidHotelList', 'lost'));
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText('Something went wrong, please try again later.')).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  await turnSwitches(request, { failures: [] });
  // No dates are chosen again here: the hotel has to open with the stay that was there before the
  // search failed.
  await openHotel(page, 'Valmora Cirrane Hotel');
});

test('the rate calendar can be tried again', async ({ page, request }) => {
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await turnSwitches(request, fail('GetCalendarByPPID', 'error'));
  await page.getByRole('button', { name: /Rate Calendar/ }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  // Cleared before Retry is pressed, so that the second request gets its answer.
  await turnSwitches(request, { failures: [] });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Book this room')).toBeVisible();
});

test('a refused room leaves the cart as it was', async ({ page, request }) => {
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  // This total of the first booking is what the cart must still show at the end, after the second
  // booking was refused.
  const total = await chooseTwoNights(page);
  await bookRoom(page);
  await expectTotal(page, total, 'MYR');
  await page.getByRole('button', { name: 'Back' }).locator('visible=true').click();

  await openHotel(page, 'Meridel Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  await chooseTwoNights(page);
  // Turned only now, with the first room already in the cart, so the refusal strikes the second
  // booking alone.
  await turnSwitches(request, fail('NUVInsertMultProductValidTempCart', 'refusal'));
  await bookRoom(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await turnSwitches(request, { failures: [] });
  await page.getByRole('button', { name: 'MyCart' }).click();
  await expectTotal(page, total, 'MYR');
});

test('a cart that the engine has lost is told, and the next one works', async ({ page, request }) => {
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await page.getByRole('button', { name: /Rate Calendar/ }).click();
  await chooseTwoNights(page);
  await turnSwitches(request, fail('GetValidTempCartTypeZ', 'refusal'));
  await bookRoom(page);
  await expect(page.getByText('Your cart has expired, please retry.')).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await turnSwitches(request, { failures: [] });

  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  // The cart is later compared with this booking's price alone, so nothing of the lost cart may be
  // counted in.
  const total = await chooseTwoNights(page);
  await bookRoom(page);
  await expectTotal(page, total, 'MYR');
});
