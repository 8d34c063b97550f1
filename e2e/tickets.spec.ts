/*
 * Books shows, nightlife, transport and dining tickets, alone or beside a hotel room, and follows
 * them into the cart. Most journeys sign in, open a category, pick a product and perhaps a time,
 * raise the counts and compare the cart's total with the expected sum. Others make a booking fail,
 * by a refusal, an expired cart or a lost answer, and check that the counts survive and nothing is
 * charged twice. Recorded calls let a test reuse the parameters the app sent or look up what was
 * really booked.
 */
import { expect, test } from '@playwright/test';
import {
  askEngine,
  bookedRooms,
  button,
  checkOut,
  gateway,
  loseAnswer,
  payWith,
  recordCalls,
  shownReference,
} from './checkoutSteps';
import { bookRoom, chooseTwoNights, expectTotal, openHotel, openRoom, openStaySearch } from './hotelSteps';
import { newGuest, signIn } from './support';
import { alert, bookAgain, chooseTime, openCategory, openList, raise, summary } from './ticketSteps';

test.describe.configure({ mode: 'parallel' });

test('a show with mixed seats is paid beside a hotel room, and booked', async ({ page }) => {
  // Recording starts before the first screen is opened, so that the calls made on the way are
  // there for `bookedRooms` at the end.
  const calls = recordCalls(page);
  await openStaySearch(page);
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  // The room's price is read from the screen and not fixed here, so the expected total follows
  // whatever the two nights cost.
  const room = await chooseTwoNights(page);
  await bookRoom(page);
  await expect(summary(page)).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();

  await openCategory(page, 'Shows & Events');
  await button(page, /The Magic Cabinet/).click();
  await button(page, 'Select your seats').click();
  await raise(page, 'PS2', 1);
  await raise(page, 'PS1', 2);
  await page.getByText('Book this show').click();
  await expect(summary(page)).toBeVisible();
  // Two PS1 seats at 78 and one PS2 at 48 add 204 to the price of the room. The same sum is
  // expected in the cart and at the gateway.
  const total = room + 2 * 78 + 48;
  await expectTotal(page, total, 'MYR');

  await checkOut(page);
  await expect(gateway(page).getByText(`MYR ${total.toFixed(2)}`)).toBeVisible();
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
  const booked = await bookedRooms(page, calls);
  expect(booked).toContain(await shownReference(page));
  expect(booked).toContain('The Magic Cabinet');
});

// Each total is for two tickets, so 36 for the cable car means 18 apiece. A product without `time`
// has no time to choose, and its test goes straight on.
for (const { category, product, time, ticket, total } of [
  { category: 'Nocta', product: /Nocta Friday Sessions/, ticket: 'Entry with one drink', total: 120 },
  {
    category: 'Vantrel',
    product: /Vantrel Cable Car/,
    time: '12:00 PM',
    ticket: 'Standard Gondola, Adult',
    total: 36,
  },
  {
    category: 'Dining & Lifestyle',
    product: /Hilltop Afternoon Tea/,
    time: '04:00 PM',
    ticket: 'Adult',
    total: 196,
  },
])
  test(`tickets of ${category} go into the cart for their day and time`, async ({ page }) => {
    await openList(page, category);
    await button(page, product).click();
    if (time) {
      // Checked before a time is chosen, this shows that the guest can't go on without one.
      await expect(button(page, 'Next')).toBeDisabled();
      await chooseTime(page, time);
    }
    await button(page, 'Next').click();
    await raise(page, ticket, 2);
    await page.getByText('Book ticket').click();
    await expect(summary(page)).toBeVisible();
    await expectTotal(page, total, 'MYR');
  });

test('a show with one day goes straight to its seats, and points pay for them', async ({ page }) => {
  await openList(page, 'Shows & Events');
  await page.getByRole('switch').click();
  await button(page, /One Night of Jazz.*1344\.00.VP/).click();
  // With a single day there is no screen for choosing one, so the seats are raised right after the
  // show is pressed.
  await raise(page, 'PS1', 1);
  await page.getByText('Book this show').click();
  await expectTotal(page, 1344, 'VP');
  await checkOut(page, '');
  await expect(page.getByText('Your purchase was successful!')).toBeVisible();
});

test('no more than six tickets, nor more than there are seats, go into one cart', async ({ page }) => {
  await openList(page, 'Nocta');
  await button(page, /Nocta Friday Sessions/).click();
  await button(page, 'Next').click();
  await raise(page, 'VIP table seat', 4);
  // Four seats are taken already, so the third press has no effect: the count stops at 2, and 4 +
  // 2 makes the six allowed.
  await raise(page, 'Entry with one drink', 3);
  await expect(page.getByText('2', { exact: true }).locator('visible=true')).toBeVisible();
  await page.getByText('Book ticket').click();
  // The sum is 1000 + 120 = 1120; a seventh ticket let through would make it 1180.
  await expectTotal(page, 4 * 250 + 2 * 60, 'MYR');
});

test('refused tickets leave the counts and what was in the cart', async ({ page }) => {
  await openList(page, 'Nocta');
  await button(page, /Nocta Friday Sessions/).click();
  await button(page, 'Next').click();
  await raise(page, 'Entry with one drink', 1);
  await page.getByText('Book ticket').click();
  // This first booking is what the refusal further down must leave untouched.
  await expectTotal(page, 60, 'MYR');
  await button(page, 'Back').click();

  await button(page, 'Nocta').click();
  await button(page, /Members’ Cellar/).click();
  await button(page, 'Next').click();
  await raise(page, 'Tasting', 2);
  await page.getByText('Book ticket').click();
  await expect(alert(page)).toContainText('The cellar is closed for a private party.');
  await alert(page).getByRole('button').click();
  // The count of 2 must survive the refusal, so the guest needn't enter it again.
  await expect(page.getByText('2', { exact: true }).locator('visible=true')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'MyCart').click();
  // Still 60, the one entry booked first: the refused tastings added nothing and removed nothing.
  await expectTotal(page, 60, 'MYR');
});

test('a cart that ran out is told once, and the next tickets go into a new one', async ({ page }) => {
  const calls = recordCalls(page);
  await openList(page, 'Nocta');
  await button(page, /Nocta Friday Sessions/).click();
  await button(page, 'Next').click();
  await raise(page, 'Entry with one drink', 1);
  await page.getByText('Book ticket').click();
  await expectTotal(page, 60, 'MYR');
  await button(page, 'Back').click();
  // The newest call that asked about the cart carries the parameters that name it, and they are
  // reused to remove that cart.
  const { params } = calls.findLast(({ procedure }) => procedure === 'GetValidTempCartTypeZ')!;
  // The cart is removed by a direct call and not through the app's screens, so the app learns of
  // it only at the next booking.
  await askEngine(page, calls, 'LogOutRemoveTempCart', params);

  await button(page, 'Vantrel').click();
  await button(page, /Express Coach/).click();
  await chooseTime(page, '08:30 AM');
  await button(page, 'Next').click();
  await raise(page, 'Adult', 2);
  await page.getByText('Book ticket').click();
  await expect(alert(page)).toContainText('Your cart has expired, please retry.');
  await alert(page).getByRole('button').click();
  // The expiry must be told only once, so this second booking has to reach the summary without
  // another alert.
  await bookAgain(page, 'Book ticket');
  // Only the two coach tickets at 25 are counted. Had the old entry come along, the total would be
  // 110.
  await expectTotal(page, 50, 'MYR');
});

test('a lost answer costs neither the counts nor a second price', async ({ page }) => {
  await openList(page, 'Shows & Events');
  await button(page, /The Magic Cabinet/).click();
  await button(page, 'Select your seats').click();
  await raise(page, 'PS1', 2);
  // The loss is arranged before the press, as the booking call may leave at once.
  await loseAnswer(page, 'NUVInsertMultProductValidTempCart', 1);
  await page.getByText('Book this show').click();
  await alert(page).getByRole('button', { name: 'Retry' }).click();
  await bookAgain(page, 'Book this show');
  // Two seats at 78 make 156; if the lost booking and its retry both counted, the total would be
  // 312.
  await expectTotal(page, 156, 'MYR');
});

test('a product without days is said, and its list stays', async ({ page }) => {
  await openList(page, 'Dining & Lifestyle');
  await button(page, /Mushroom Walk/).click();
  await expect(alert(page)).toContainText('Something went wrong');
  await alert(page).getByRole('button').click();
  // The list can't be priced in points, so the switch brings a refusal, and the products already
  // listed must remain.
  await page.getByRole('switch').click();
  await expect(alert(page)).toContainText('can’t be paid with points');
  await alert(page).getByRole('button').click();
  await expect(button(page, /Noodle Workshop/)).toBeVisible();
});

test('a tile and a content page of the front page lead to the tickets', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await button(page, 'Nocta Nightlife').click();
  await expect(button(page, /Rooftop Lounge/)).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('Lights of the North').first().click();
  await page.getByText('Book Now').click();
  await expect(button(page, 'Select your seats')).toBeVisible();

  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Back').click();
  await button(page, 'The Magic Cabinet').first().click();
  await page.getByText('Book Now').click();
  await expect(button(page, 'Select your seats')).toBeVisible();
  await expect(page.getByText('The Magic Cabinet').locator('visible=true')).toBeVisible();
  // The wait begins before the press, or a request sent at once would be missed.
  const rates = page.waitForRequest(/GetShowRate/i);
  await button(page, 'Select your seats').click();
  // The body is URL-encoded, so it is decoded before matching. The second value is left open at
  // its end: it has to begin with 103 but may go on.
  expect(decodeURIComponent((await rates).postData() ?? '')).toMatch(/"sid":"103","sschid":"103/);
  await expect(button(page, 'PS2 +1')).toBeVisible();
  // Two steps back must end on a screen that shows the cart button, which proves that the way out
  // of the content page's tickets isn't a dead end.
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await expect(button(page, 'MyCart')).toBeVisible();
});

test('a list that can’t be had in points leaves the screen above it alone', async ({ page }) => {
  await openList(page, 'Dining & Lifestyle');
  await button(page, /Noodle Workshop/).click();
  await button(page, 'Next').click();
  await expect(button(page, 'Adult +1')).toBeVisible();
  await button(page, 'Back').click();
  // The wait for the answer is set up before the switch is pressed, so that a fast one is caught.
  const refusal = page.waitForResponse(/GetAllThemeParkProduct_FB/);
  await page.getByRole('switch').locator('visible=true').click();
  // The answer has to arrive while the product's own screen is in front, since the test is about
  // what it does to that screen.
  await refusal;
  // The refusal is told only when the guest tries to go on in points. Switching back below must
  // make the same button lead to the tickets again.
  await button(page, 'Next').click();
  await expect(alert(page)).toContainText('can’t be paid with points');
  await alert(page).getByRole('button').click();
  await page.getByRole('switch').locator('visible=true').click();
  await button(page, 'Next').click();
  await expect(button(page, 'Adult +1')).toBeVisible();
});

test('tickets cost the same in the guest’s own currency from the list to the cart', async ({ page }) => {
  await signIn(page, await newGuest(page.request));
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Settings').click();
  await page.getByText('Currency').click();
  await page.getByText('Singapore Dollar').click();
  // The new currency is confirmed before the list is opened, so its prices are asked for in
  // Singapore dollars.
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await openCategory(page, 'Shows & Events');
  await button(page, /One Night of Jazz.*50\.91.SGD/).click();
  await raise(page, 'PS1', 2);
  await page.getByText('Book this show').click();
  // Twice the listed 50.91 is 101.82, so the cart must keep to the price in the list, with no
  // rounding of its own.
  await expectTotal(page, 101.82, 'SGD');
});
