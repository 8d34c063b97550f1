/*
 * Checks that the cart stays right when answers are lost, held back or slow. The tests intercept
 * single server procedures by name, let the app go on meanwhile, and compare the cart's total with
 * what was booked. Two of them start with a ticket for 60 MYR and add a room to it; the third adds
 * and deletes a ticket alone.
 */
import { expect, type Page, test } from '@playwright/test';
import { button, loseAnswer } from './checkoutSteps';
import { bookRoom, chooseTwoNights, expectTotal, openHotel, openRoom } from './hotelSteps';
import { alert, openCategory, openList, raise, summary } from './ticketSteps';

test.describe.configure({ mode: 'parallel' });

/** Puts a ticket for 60 MYR into the cart, and goes on to a room. */
async function chooseRoomBesideTicket(page: Page) {
  await openList(page, 'Nocta');
  await button(page, /Nocta Friday Sessions/).click();
  await button(page, 'Next').click();
  await raise(page, 'Entry with one drink', 1);
  await page.getByText('Book ticket').click();
  await expectTotal(page, 60, 'MYR');
  await button(page, 'Back').click();
  await openCategory(page, 'Hotels');
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);
  // The price given back is the room's alone. With a room for 300 MYR the cart must come to 360.
  return chooseTwoNights(page);
}

test('after a lost answer the cart itself shows whether the room is in it', async ({ page }) => {
  const price = await chooseRoomBesideTicket(page);
  // The room was added though the app never heard so, which is why the total below includes it.
  await loseAnswer(page, 'NUVInsertMultProductValidTempCart', 1);
  await bookRoom(page);
  await expect(alert(page)).toContainText('Your cart shows whether your booking is in it.');
  await alert(page).getByRole('button').click();
  await expect(summary(page)).toBeVisible();
  await expectTotal(page, price + 60, 'MYR');
});

test('a guest who leaves while a room is being added hears that it is in the cart', async ({ page }) => {
  const price = await chooseRoomBesideTicket(page);
  let letGo = () => {};
  // The function given to a promise runs at once, so letGo already releases the answer by the time
  // it is called.
  const isHeld = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route('**/NUVInsertMultProductValidTempCart', async (route) => {
    // The server adds the room right away; its answer alone is held until letGo is called.
    const response = await route.fetch();
    await isHeld;
    await route.fulfill({ response });
  });
  // Starts to listen before the click that sends the request, or a quick request could be missed.
  const isSent = page.waitForRequest(/NUVInsertMultProductValidTempCart/);
  await bookRoom(page);
  await isSent;
  await button(page, 'Back').last().click();
  await expect(page.getByText('Book this room').locator('visible=true')).toBeHidden();
  letGo();
  await expect(alert(page)).toContainText('What you booked a moment ago is in your cart now.');
  await alert(page).getByRole('button').click();
  // Goes back a page at a time until the cart button shows. The short limits let a failed try be
  // repeated soon.
  await expect(async () => {
    await button(page, 'Back').last().click({ timeout: 500 });
    await expect(button(page, 'MyCart')).toBeVisible({ timeout: 1_000 });
  }).toPass();
  await button(page, 'MyCart').click();
  await expectTotal(page, price + 60, 'MYR');
});

test('on a slow line the cart shows what was asked for before it was opened', async ({ page }) => {
  // Holds the request itself for four seconds, so the server knows nothing of it when the cart is
  // opened.
  const delay = (procedure: string) =>
    page.route(`**/${procedure}`, async (route) => {
      await new Promise((resolve) => setTimeout(resolve, 4_000));
      await route.continue();
    });
  const openCart = async () => {
    await expect(async () => {
      await button(page, 'Back').last().click({ timeout: 500 });
      await expect(button(page, 'MyCart')).toBeVisible({ timeout: 500 });
    }).toPass();
    await button(page, 'MyCart').click();
  };
  await openList(page, 'Nocta');
  await button(page, /Nocta Friday Sessions/).click();
  await button(page, 'Next').click();
  await raise(page, 'Entry with one drink', 1);
  await delay('NUVInsertMultProductValidTempCart');
  await page.getByText('Book ticket').click();
  await openCart();
  await expectTotal(page, 60, 'MYR');
  await alert(page).getByRole('button').click();

  await delay('RemoveTempCartTypeZ');
  await button(page, /^Delete/).click();
  await openCart();
  await expect(page.getByText('Your cart is empty')).toBeVisible();
});
