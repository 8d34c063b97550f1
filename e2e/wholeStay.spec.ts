/*
 * Follows one guest from booking to check-out, each step building on the state the one before has
 * left. Most steps go through the app, while changeStay and readStay reach the stay from the
 * hotel's side: they make it ready for check-in, supply the key code and confirm the end.
 */
import { expect, test } from '@playwright/test';
import { withCamera } from './camera';
import { AFTERNOON, agree, proceed } from './checkinSteps';
import { button, checkOut, payWith } from './checkoutSteps';
import { changeStay, readStay } from './frontDesk';
import { bookRoom, openHotel, openRoom } from './hotelSteps';
import { activateKey, openDoor, openKey } from './keySteps';
import { newGuest, signIn } from './support';
import { openCategory, raise, summary } from './ticketSteps';

/**
 * The same name must go to withCamera and to activateKey, so that the key code is shown to the
 * camera this browser uses.
 */
const CAMERA = 'whole-stay';
test.use(withCamera(CAMERA));

const HOTEL = 'Tarrow Hotel';
const SHOW = 'The Magic Cabinet';

test('a guest books a room and a show, checks in, opens the door and checks out', async ({ page }) => {
  const guest = await newGuest(page.request, 'BEN');
  await signIn(page, guest);
  await openCategory(page, 'Hotels');
  await openHotel(page, HOTEL);
  // The search begins with tonight.
  await openRoom(page, /Deluxe Room.*Room only/);
  await bookRoom(page);
  await expect(summary(page)).toBeVisible();
  // The room stays in the summary while the show is added, so one check-out and one payment cover
  // both.
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await openCategory(page, 'Shows & Events');
  await button(page, new RegExp(SHOW)).click();
  await button(page, 'Select your seats').click();
  await raise(page, 'PS1', 1);
  await page.getByText('Book this show').click();
  await expect(summary(page)).toBeVisible();
  await checkOut(page);
  await payWith(page, 'Pay now');

  await button(page, 'Go to My Trips').click();
  await expect(button(page, new RegExp(SHOW))).toBeVisible();
  await changeStay(page.request, guest, HOTEL, AFTERNOON);
  await button(page, new RegExp(`${HOTEL}.*Check-in now`)).click();
  await proceed(page);
  await agree(page);
  await button(page, 'Check-in').click();
  await button(page, 'Digital Key').click();
  await activateKey(page, CAMERA, (await readStay(page.request, guest, HOTEL)).keyCode);
  await openDoor(page);

  await button(page, 'Check-out').click();
  // The screen shows four digits that the guest has to type in, so they are read from the page at
  // this moment.
  const code = page.getByText(/^\d{4}$/);
  await page
    .getByRole('textbox', { name: 'Enter the code shown above.' })
    .fill((await code.textContent()) ?? '');
  await button(page, 'OK, Check-out now').click();
  await expect(page.getByText('we hope to see you again')).toBeVisible();
  // Polled, because the hotel's record may change a little later than the app's farewell appears.
  await expect.poll(async () => (await readStay(page.request, guest, HOTEL)).phase).toBe('checkedOut');
  await button(page, 'Back to Home').click();
  // With the stay over, the key screen offers a check-in again and raises no alert. The trips keep
  // the show and drop the hotel.
  await openKey(page);
  await expect(button(page, 'Check-in Now')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await button(page, 'Back').click();
  await button(page, 'My Trips').click();
  await expect(button(page, new RegExp(SHOW))).toBeVisible();
  await expect(page.getByText(HOTEL).locator('visible=true')).toHaveCount(0);
});
