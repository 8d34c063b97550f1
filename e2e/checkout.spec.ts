/*
 * Follows a room from the search through the cart and the payment gateway to the booking,
 * including payments that fail, stall or lose their answer. Most journeys use addRoom to fill the
 * cart, checkOut to reach the gateway and payWith to press a button there. Where the outcome
 * matters beyond the screen, recordCalls collects the app's calls, and bookedRooms uses them to
 * look up what was really booked. Routes that break a call are set right before the step they
 * concern, so that the earlier steps still work.
 */
import { expect, type Page, test } from '@playwright/test';
import {
  bookedRooms,
  button,
  checkOut,
  gateway,
  loseAnswer,
  payWith,
  recordCalls,
  shownReference,
} from './checkoutSteps';
import { bookRoom, chooseTwoNights, openHotel, openRoom, openStaySearch } from './hotelSteps';
import { enterCredentials, newGuest } from './support';

// Each journey has a guest of its own, so they need not wait for each other.
test.describe.configure({ mode: 'parallel' });

const alert = (page: Page) => page.getByRole('alertdialog');
const summary = (page: Page) => page.getByRole('heading', { name: 'Summary' });

/** From the search for a stay to the cart; gives the price. */
async function addRoom(page: Page, hotel = 'Valmora Cirrane Hotel') {
  // The page must already show the search for a stay. The total is awaited as well as the heading,
  // so the cart's contents have arrived when the price is given back.
  await openHotel(page, hotel);
  await openRoom(page, /Superior Room.*Room only/);
  const price = await chooseTwoNights(page);
  await bookRoom(page);
  await expect(summary(page)).toBeVisible();
  await expect(page.getByText('Grand Total')).toBeVisible();
  return price;
}

test('a room leaves the cart without the other, which is then paid and booked', async ({ page }) => {
  // Recording starts before the app opens, as bookedRooms needs the calls made along the way.
  const calls = recordCalls(page);
  await openStaySearch(page);
  await addRoom(page);
  await button(page, 'Back').click();
  // Replaces nothing: the first room is still in the cart. Its price is not kept, because the
  // remaining total must equal the second room's alone.
  const price = await addRoom(page, 'Meridel Hotel');
  await button(page, 'Delete Valmora Cirrane Hotel').click();
  await expect(page.getByText('Valmora Cirrane Hotel (Superior Room)')).toBeHidden();
  // The amount stands beside its label, so the label's parent is searched. A price of 250 is
  // looked for as "250.00 MYR"; the gateway writes the currency first.
  await expect(page.getByText('Grand Total').locator('..')).toContainText(`${price.toFixed(2)} MYR`);

  await button(page, 'Subtotal').click();
  await expect(page.getByText('Meridel Hotel-Superior Room')).toBeVisible();
  await button(page, 'Close').click();

  await checkOut(page);
  await expect(gateway(page).getByText(`MYR ${price.toFixed(2)}`)).toBeVisible();
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
  // The reference shown to the guest must be among the bookings on the server, which the success
  // page alone wouldn't prove.
  expect(await bookedRooms(page, calls)).toContain(await shownReference(page));

  await button(page, 'New booking').click();
  await button(page, 'MyCart').click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});

test('a guest who completes their details as the app asks can pay for the room', async ({ page }) => {
  await openStaySearch(page, 'BEN', { nricPassport: '' });
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  await chooseTwoNights(page);
  // This first try doesn't reach the cart: the empty identity number makes the app ask for the
  // details instead.
  await bookRoom(page);
  await button(page, 'Update Now').click();
  await button(page, 'Personal Info').click();
  // Listening starts before the field is filled and left, so that the answer to the save can't
  // slip by. Booking again before it arrived could meet the old, incomplete profile.
  const isSaved = page.waitForResponse(/updateProfile$/);
  await page.getByRole('textbox', { name: 'NRIC/ Passport' }).fill(`900305${String(Date.now()).slice(-6)}`);
  await page.getByRole('textbox', { name: 'NRIC/ Passport' }).blur();
  await isSaved;
  // The Booking tab still shows the room with its nights, so it is booked again without a new
  // search.
  await page.getByRole('tab', { name: 'Booking' }).click();
  await bookRoom(page);
  await expect(summary(page)).toBeVisible();
  await checkOut(page);
  await expect(gateway(page).getByRole('button', { name: 'Pay now' })).toBeVisible();
});

test('points pay without the gateway and leave the balance', async ({ page }) => {
  await openStaySearch(page);
  // The switch turns the search to prices in points, so the price given back by addRoom is in
  // points too.
  await page.getByRole('switch').click();
  const price = await addRoom(page);
  await expect(page.getByText('Please select your payment method')).toBeHidden();
  await checkOut(page, '');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  // The guest starts with 12,500 points. A room for 500 leaves "12,000 VP", with the comma that
  // the English format puts in.
  await expect(page.getByText(`${(12500 - price).toLocaleString('en')} VP`)).toBeVisible();
});

test('a guest without enough points is refused', async ({ page }) => {
  // Ten points are too few for the room, yet it can still be put into the cart; the refusal comes
  // at the checkout.
  await openStaySearch(page, 'AISHA', { points: 10 });
  await page.getByRole('switch').click();
  await addRoom(page);
  await checkOut(page, '');
  await expect(alert(page)).toContainText('You don’t have enough points for this booking.');
  await alert(page).getByRole('button', { name: 'Retry' }).click();
  await expect(button(page, 'MyCart')).toBeVisible();
});

// Each row makes one test: a word for its title, the button to press at the gateway, and the
// message the guest must see.
for (const [title, press, message] of [
  ['cancelled', 'Cancel payment', 'You have cancelled the booking.'],
  ['declined', 'Decline with this text', 'Insufficient funds: Payment failed'],
]) {
  test(`a ${title} payment books nothing`, async ({ page }) => {
    const calls = recordCalls(page);
    await openStaySearch(page);
    await addRoom(page);
    await checkOut(page, 'Maybank2u');
    await payWith(page, press);
    await expect(page.getByText('Your purchase was unsuccessful')).toBeVisible();
    await expect(page.getByText(message)).toBeVisible();
    // An unsuccessful payment has no reference on the screen to read, so it is taken from the
    // app's own report of the outcome. Without such a call the test fails here.
    const { refno } = calls.find(({ procedure }) => procedure === 'nodeUpdateBookingStatus')!.params;
    expect(await bookedRooms(page, calls)).not.toContain(refno);
  });
}

test('a guest whose gateway page doesn’t open hears that the payment failed', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  // The gateway's page fails to load once, before the guest could pay.
  await page.route('**/gateway/pay?*', (route) => route.abort(), { times: 1 });
  await checkOut(page);
  await expect(page.getByText('Payment failed, please proceed to make a new booking.')).toBeVisible();
});

test('a guest whose gateway page breaks off after paying has booked', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  await checkOut(page);
  // Set after the checkout, so the gateway has opened normally and it is the answer to the payment
  // that is lost. The app must find out by itself that the money was taken.
  await loseAnswer(page, 'gateway/pay', 1);
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
});

test('a guest who closes a gateway that doesn’t answer learns that the booking was paid', async ({
  page,
}) => {
  await openStaySearch(page);
  await addRoom(page);
  await checkOut(page);
  // No number is given here, unlike in the test before, so the gateway stays silent and the guest
  // has to close it.
  await loseAnswer(page, 'gateway/pay');
  await payWith(page, 'Pay now');
  await button(page, 'Close').last().click();
  // The longer limit leaves the app time to learn the outcome after the gateway is closed.
  await expect(page.getByText('Your purchase was successful!')).toBeVisible({ timeout: 30_000 });
});

test('a guest who closes the gateway without a connection is told to look before booking again', async ({
  page,
}) => {
  await openStaySearch(page);
  await addRoom(page);
  await checkOut(page);
  // The gateway must have loaded before the connection goes, or the test would be about a page
  // that doesn't open.
  await expect(gateway(page).getByRole('button', { name: 'Pay now' })).toBeVisible();
  await page.context().setOffline(true);
  // The alert about the connection lies over the gateway and has to go before the gateway can be
  // closed.
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await button(page, 'Close').last().click();
  // Without a connection the app can't know whether the payment was made, so it must claim neither
  // success nor failure.
  await expect(page.getByText('look in My Trips before you book again')).toBeVisible({ timeout: 30_000 });
});

test('a payment that takes too long is pending, and booked once it is made', async ({ page }) => {
  // The clock is replaced before the app opens, so that the timers the app sets can be moved on by
  // the test.
  await page.clock.install();
  const calls = recordCalls(page);
  await openStaySearch(page);
  await addRoom(page);
  await checkOut(page);
  await payWith(page, 'Let it wait');
  await expect(gateway(page).getByText('still working on this payment')).toBeVisible();
  // Six minutes pass at once: 360,000 milliseconds. The payment is still open at the gateway, so
  // the app stops waiting and calls it pending.
  await page.clock.fastForward(360_000);
  await expect(page.getByText('Your booking is accepted for processing')).toBeVisible();
  const reference = await shownReference(page);
  expect(await bookedRooms(page, calls)).not.toContain(reference);

  // A second page completes the payment outside the app, which has already stopped waiting for it.
  const bank = await page.context().newPage();
  await bank.goto('/gateway');
  // Several payments can be listed. The form right after the list that holds this reference
  // belongs to this one.
  await bank.locator(`dl:has-text("${reference}") + form`).getByRole('button', { name: 'Pay now' }).click();
  await expect(bank.getByText('Payment made')).toBeVisible();
  expect(await bookedRooms(page, calls)).toContain(reference);
});

test('ways to pay that never came are asked for again', async ({ page }) => {
  await openStaySearch(page);
  // The first request for the ways to pay fails; later ones go through.
  await page.route('**/nodeGetPayMode', (route) => route.abort(), { times: 1 });
  await addRoom(page);
  await alert(page).getByRole('button').click();
  await expect(alert(page)).toBeHidden();
  await button(page, 'Select -').click();
  // The entry that stands in for the missing list can itself be pressed, and that asks for the
  // list again.
  await page.getByText('Retrieving...', { exact: true }).click();
  await checkOut(page);
  await expect(gateway(page).getByRole('button', { name: 'Pay now' })).toBeVisible();
});

test('a connection lost before the payment is asked for keeps the cart', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  // The connection breaks before a payment has its number, so nothing has been started and the
  // cart has to survive.
  await page.route('**/nodeGetFixPaymentId', (route) => route.abort());
  await checkOut(page);
  await expect(alert(page)).toContainText('your request could not be processed');
  await alert(page).getByRole('button').click();
  await page.unroute('**/nodeGetFixPaymentId');
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'MyCart').click();
  // The cart is opened anew from the search, and what it still holds must be payable.
  await checkOut(page);
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
});

test('without a connection nothing leaves the cart', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  // Cuts off the app's server calls but not the pages themselves, so the failed deletion can be
  // shown.
  await page.route('**/adapters/**', (route) => route.abort());
  await button(page, /^Delete/).click();
  await expect(alert(page)).toContainText('Oops');
  await alert(page).getByRole('button').click();
  await page.unroute('**/adapters/**');
  // After the connection is back the cart is loaded again, and the room that was not deleted can
  // still be paid for.
  await button(page, 'Retry').click();
  await checkOut(page);
  await expect(gateway(page).getByRole('button', { name: 'Pay now' })).toBeVisible();
});

test('a cart whose payment has no answer is over, and its guest hears that nothing was charged', async ({
  page,
}) => {
  await openStaySearch(page);
  await addRoom(page);
  // The answer to the start of the payment is lost, so the gateway never opens. Unlike a failure
  // before that call, this ends the cart.
  await loseAnswer(page, 'nodeDoOtherPayment', 1);
  await checkOut(page);
  await expect(alert(page)).toContainText('Nothing was charged, but your cart is empty now.');
  await alert(page).getByRole('button').click();
  await expect(button(page, 'Search')).toBeVisible();
});

test('a guest whose app ends at the gateway hears at the next start that they have booked', async ({
  page,
}) => {
  await openStaySearch(page);
  await addRoom(page);
  await checkOut(page);
  // This route never answers, so the report of the outcome hangs. It stays in force after the
  // reload too.
  await page.route('**/nodeUpdateBookingStatus', () => {});
  await payWith(page, 'Pay now');
  // The gateway closes once the payment is done. Reloading sooner could end the app before the
  // guest had paid.
  await expect(page.locator('iframe[title="Payment gateway"]')).toBeHidden();
  await page.reload();
  await expect(alert(page)).toContainText(/Your purchase of [\d,.]+ MYR was successful/);
});

test('a payment that can’t be reported is pending, and booked', async ({ page }) => {
  // Before any request: the clock can't clear a timer that is older than itself.
  await page.clock.install();
  const calls = recordCalls(page);
  await openStaySearch(page);
  await addRoom(page);
  await loseAnswer(page, 'nodeUpdateBookingStatus');
  await checkOut(page);
  await payWith(page, 'Pay now');
  // The app's waiting is passed in steps of ten seconds. Answers from the server still need real
  // time, so the steps are repeated with a short look at the page after each.
  await expect(async () => {
    await page.clock.runFor(10_000);
    await expect(page.getByText('Your booking is accepted for processing')).toBeVisible({ timeout: 100 });
  }).toPass();
  // What the guest is told is pending is booked on the server, since only the report was lost and
  // not the payment.
  expect(await bookedRooms(page, calls)).toContain(await shownReference(page));
});

test('a suggestion opens on top of the cart, on the day that it was made for', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  const show = button(page, /^The Magic Cabinet/);
  // Picks the day out of the suggestion's text, such as "05 Mar". If there were none, the check
  // below would look for "undefined" and fail.
  const [day] = (await show.innerText()).match(/\d\d \w{3}/) ?? [];
  await show.click();
  await expect(page.getByText('Your selected date').locator('..')).toContainText(`${day}`);
  await expect(summary(page)).toBeHidden();
  await button(page, /^(Go back|Back)$/).click();
  await expect(summary(page)).toBeVisible();
  await expect(page.getByText('Grand Total')).toBeVisible();
});

test('an expired cart leads back to the calendar', async ({ page }) => {
  await openStaySearch(page);
  await addRoom(page);
  await page.route('**/GetValidTempCartTypeZ', async (route) => {
    // The real answer is fetched and then changed to a refusal with no rooms, so the rest of it
    // keeps its usual shape. The route is set once the cart is shown, so the first load was still
    // valid.
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), success: false, result: [] } });
  });
  await button(page, 'Subtotal').click();
  await button(page, 'Close').click();
  await expect(button(page, 'Search')).toBeVisible();
});

test('the next member on the phone finds nothing of the last one', async ({ page }) => {
  const next = await newGuest(page.request, 'BEN');
  await openStaySearch(page);
  // Points are switched on for the first member, so that there is more than a cart to be left
  // behind.
  await page.getByRole('switch').click();
  await addRoom(page);
  const message = 'Your session has expired. Please sign in again.';
  // Each call to the server now says that the session has expired, whichever one the app makes
  // next.
  await page.route('**/adapters/**', (route) =>
    route.fulfill({ json: { success: false, isSessionExpired: true, msg: message } }),
  );
  await button(page, /^Delete/).click();
  await expect(alert(page)).toContainText(message);
  await alert(page).getByRole('button').click();
  // Without this the next member's calls would be answered as expired as well.
  await page.unrouteAll();

  await enterCredentials(page, next.email, next.password);
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  // Neither a balance in points nor the first member's name may show to the next one.
  await expect(page.getByText(/ VP$|AISHA/)).toBeHidden();
  await page.getByRole('tab', { name: 'Booking' }).click();
  await button(page, 'MyCart').click();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});
