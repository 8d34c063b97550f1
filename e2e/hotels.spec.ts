/*
 * Walks guests through hotel bookings in the browser, from the search for a stay to the cart. The
 * common path is to open the search, a hotel and a room, choose two nights and book;
 * chooseTwoNights hands back the price, and expectTotal compares it with the cart, so no price is
 * written down here. Other tests leave that path for points, promotion codes, packages, the rate
 * calendar or the resort's own date. Where a request has to fail or wait, the test routes it in
 * its own page, which touches no other test.
 */
import { expect, test } from '@playwright/test';
import { bookRoom, chooseTwoNights, expectTotal, openHotel, openRoom, openStaySearch } from './hotelSteps';

test('a room goes into the cart with its nights and their price', async ({ page }) => {
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  const total = await chooseTwoNights(page);
  await bookRoom(page);

  await expect(page.getByText('Summary', { exact: true })).toBeVisible();
  // The number stands beside its label, so the check reads the parent element that holds both.
  await expect(page.getByText('No. of Nights').locator('..')).toContainText('2');
  await expectTotal(page, total, 'MYR');
});

// Makes one test for each width. The width is part of the title because Playwright wants the
// titles within a file to differ.
for (const width of [320, 430]) {
  test(`the booking bar covers the page behind it, ${width} points wide`, async ({ page }) => {
    // So low that the room's picture reaches below the bar.
    await page.setViewportSize({ width, height: 360 });
    await openStaySearch(page);
    await openHotel(page, 'Valmora Cirrane Hotel');
    await openRoom(page, /Superior Room.*Room only/);
    // A strip at the left edge, from y = 308 down to 308 + 52 = 360, which is the lower end of the
    // viewport. It is only 4 wide, so that it shows the bar's ground and not its contents.
    const corner = { x: 0, y: 308, width: 4, height: 52 };
    // Takes a new screenshot on each call and has the page decode it, since the browser brings an
    // image decoder and a canvas with it.
    const darkest = async () => {
      const picture = (await page.screenshot({ clip: corner })).toString('base64');
      return page.evaluate(async (data) => {
        const image = new Image();
        image.src = `data:image/png;base64,${data}`;
        await image.decode();
        const context = new OffscreenCanvas(image.width, image.height).getContext('2d');
        context?.drawImage(image, 0, 0);
        // The smallest of all the bytes, with red, green, blue and alpha alike. An opaque pixel
        // has an alpha of 255 and so never lowers the result.
        return Math.min(...(context?.getImageData(0, 0, image.width, image.height).data ?? []));
      }, picture);
    };
    // Polling repeats the screenshot until the strip is light all over. A single pixel of the
    // picture showing through, with a red of 120 for instance, brings the minimum down to 120 and
    // the check goes on waiting.
    await expect.poll(darkest).toBeGreaterThan(235);
  });
}

test('points pay for a room once the switch is turned', async ({ page }) => {
  await openStaySearch(page);
  // Turned before a hotel is opened, so the price that chooseTwoNights reads further down is
  // already one in points.
  await page.getByRole('switch').click();
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  const total = await chooseTwoNights(page);
  await bookRoom(page);
  await expectTotal(page, total, 'VP');
});

test('guests without a rewards card are not offered points', async ({ page }) => {
  await openStaySearch(page, 'BEN');
  // Also passes when the switch isn't in the page at all.
  await expect(page.getByRole('switch')).toBeHidden();
});

test('the rate calendar books another room type and rate plan, whose first prices are lost', async ({
  page,
}) => {
  await openStaySearch(page);
  await openHotel(page, 'Tarrow Hotel');
  await page.getByRole('button', { name: /Rate Calendar/ }).click();
  // The list of rooms, which the calendar covers a moment later, has the same name on a card.
  await page.getByRole('button', { name: 'Superior Room', exact: true }).click();
  await page.getByRole('option', { name: 'Deluxe Room' }).click();
  await page.getByText('Room Only', { exact: true }).click();
  // Set between the two choices, so that the loss falls on the prices of the new rate plan. With
  // times: 1 the next request goes through again.
  await page.route('**/GetCalendarByPPID', (route) => route.abort(), { times: 1 });
  await page.getByRole('option', { name: 'Bed & Breakfast' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  // The chosen rate plan has to stand although its first prices never came; otherwise the booking
  // below would be for another one.
  await expect(page.getByText('Bed & Breakfast')).toBeVisible();
  const total = await chooseTwoNights(page);
  await bookRoom(page);
  // The visible=true filter drops hidden elements with the same text, which would count as further
  // matches and make the locator ambiguous.
  await expect(page.getByText('Deluxe Room', { exact: true }).locator('visible=true')).toBeVisible();
  await expectTotal(page, total, 'MYR');
});

test('a promotion code survives the switch for points, may be refused, and books its rooms', async ({
  page,
}) => {
  await openStaySearch(page);
  await page.getByRole('button', { name: 'Enter promo code' }).click();
  const field = page.getByRole('textbox', { name: 'Enter promo code' });
  await field.fill('club50');
  // The code is typed but not sent yet, which is when turning the switch could wipe the field.
  await page.getByRole('switch').click();
  await expect(field).toHaveValue('club50');
  await field.press('Enter');
  const refusal = page.getByText('This promotion is for Orlith Club members only.');
  await expect(refusal).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  // The first refusal must be gone before another code is tried, so that the next message surely
  // belongs to the next code.
  await expect(refusal).toBeHidden();

  await field.fill('sample42');
  await field.press('Enter');
  const voucher = page.getByText('Invalid Promo Code');
  await expect(voucher).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(voucher).toBeHidden();

  await field.fill('sunny25');
  await field.press('Enter');
  // Waiting for the list of rooms first gives the following line its meaning: the calendar would
  // count as hidden on a page that is still loading, too.
  await expect(page.getByRole('button', { name: 'Filters' })).toBeVisible();
  await expect(page.getByText('Rate Calendar')).toBeHidden();

  await openRoom(page, /25% OFF Superior Room/);
  const total = await chooseTwoNights(page);
  await bookRoom(page);
  // In VP, because the switch for points was turned before any code was sent.
  await expectTotal(page, total, 'VP');
});

test('the chosen days stay when the guest turns to points, and on the way back from a room', async ({
  page,
}) => {
  await openStaySearch(page);
  // Matches a month and its year, such as January 2031, but not a day such as 31 December 2030.
  // The last such button is taken, so that the test needs no month of its own and the chosen days
  // lie ahead.
  await page
    .getByRole('button', { name: /^\w+ \d{4}$/ })
    .last()
    .click();
  // The space after the number keeps day(1) from matching 10 to 19 as well.
  const day = (date: number) => page.getByRole('button', { name: new RegExp(`^${date} `) });
  await day(10).click();
  // One day alone is no stay yet; the search opens up once the second day is chosen.
  await expect(page.getByRole('button', { name: 'Search' })).toBeDisabled();
  await day(13).click();
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText(/^10 \w+ - 13 \w+ \d{4}$/)).toBeVisible();

  await page.getByRole('button', { name: 'Brennock Hotel Rooms from' }).click();
  // Which rooms are free depends on the day on which the journey runs.
  await page
    .getByRole('button', { name: /Room only/, disabled: false })
    .first()
    .click();
  await expect(page.getByText('Book this room')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).locator('visible=true').click();
  // Waits for the list of rooms between the two steps back, or the second press could still hit
  // the page that is being left.
  await expect(page.getByRole('button', { name: 'Filters' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).locator('visible=true').click();
  await expect(page.getByText(/^Check-in 10 /).locator('visible=true')).toBeVisible();
  await expect(page.getByText(/^Check-out 13 /).locator('visible=true')).toBeVisible();
});

test('the filter shows packages alone', async ({ page }) => {
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('checkbox', { name: 'Rooms' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  // A package must be in sight before the rooms are checked for absence, since an empty list would
  // pass that check as well.
  await expect(page.getByText('Theme park tickets for two').locator('visible=true')).toBeVisible();
  await expect(page.getByText('Room only').locator('visible=true')).toBeHidden();
});

test('a package asks for the day and times of its ticket', async ({ page }) => {
  await openStaySearch(page);
  await openHotel(page, 'Ambrel');
  await openRoom(page, /cinema and cable car/);
  await bookRoom(page);

  // Further dialogs may match the text, one around the other for example; last() takes the one
  // that comes latest in the document.
  const dialog = page.getByRole('dialog').filter({ hasText: 'Select Ticket(s) Date' }).last();
  await dialog.getByText(/^\d\d \w+ \d{4}$/).click();
  // Counting starts at 0, so this takes the second day on offer and really changes the date.
  await page.getByRole('option').nth(1).click();
  await dialog.getByText('10:00').click();
  await page.getByRole('option', { name: '17:00' }).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Summary', { exact: true })).toBeVisible();
});

test('a make-your-own-bed room is booked only by those who know it', async ({ page }) => {
  await openStaySearch(page);
  await openHotel(page, 'Brennock Hotel');
  await openRoom(page, /Make-Your-Own-Bed/);
  await chooseTwoNights(page);
  await bookRoom(page);
  // Confirm must not be on offer until the box is ticked, so nobody can book this room without
  // having agreed.
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeHidden();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Summary', { exact: true })).toBeVisible();
});

test('a guest with an incomplete profile is asked to complete it first', async ({ page }) => {
  await openStaySearch(page, 'BEN', { isEmailVerified: false });
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  // No nights were chosen before this press: the profile is asked for first. Later then leads back
  // to the room and not on to the cart.
  await bookRoom(page);
  await page.getByRole('button', { name: 'Later' }).click();
  await expect(page.getByText('Book this room')).toBeVisible();
});

test('a search that takes long does not call the guest back from another tab', async ({ page }) => {
  await openStaySearch(page);
  // Will hold the promise's resolve function, so that the test decides when the search may go on.
  // The Promise constructor runs its callback at once, so the empty function is replaced before
  // anyone can call it.
  let answer = () => {};
  const isLeft = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/GetValidHotelList', async (route) => {
    await isLeft;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  // The wait begins before the request is let go; begun afterwards, it could miss a quick
  // response.
  const answered = page.waitForResponse('**/GetValidHotelList');
  answer();
  await answered;
  // The result has arrived by now, and the guest must still be on Home.
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  // The late result isn't thrown away either: it is there once the guest returns to the tab by
  // choice.
  await page.getByRole('tab', { name: 'Booking' }).click();
  await expect(page.getByText('Rooms from').first()).toBeVisible();
});

test.describe('a guest abroad, past midnight', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('books by the date of the resort', async ({ page }) => {
    const day = (name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
    // Eight in the morning there is midnight at the resort.
    await page.clock.install({ time: new Date('2030-12-31T07:59:00-08:00') });
    await openStaySearch(page);
    // At 07:59 in Los Angeles it is 23:59 at the resort, eight hours ahead of UTC, so 31 December
    // can still be chosen.
    await expect(day('31 December 2030')).toBeEnabled();
    // Goes from 23:59 to 00:01 at the resort, while the guest's own calendar still says 31
    // December. The clock also fires the timers that fall due on the way, so the open page can
    // turn to January without a reload.
    await page.clock.runFor(2 * 60_000);
    await expect(page.getByText('January 2031')).toBeVisible();
    await expect(day('1 January 2031')).toBeEnabled();
  });
});
