/*
 * Takes guests through online check-in, from the stay in My Trips to the room card. The front
 * desk's side is set with changeStay before the app asks for it and read back with readStay, so a
 * test sees both what the guest is shown and whether a room is held. A room is assigned before
 * payment, and the tests follow when it is kept and when it is given back. Later steps rely on the
 * state left by earlier ones, on the screen and at the desk.
 */
import { expect, test } from '@playwright/test';
import { AFTERNOON, agree, openStay, proceed } from './checkinSteps';
import { button, payWith } from './checkoutSteps';
import { changeStay, readStay } from './frontDesk';
import { newGuest, signIn } from './support';

test.describe.configure({ mode: 'parallel' });

test('two stays are checked in one after the other, each with its own charges', async ({ page }) => {
  const guest = await newGuest(page.request);
  await changeStay(page.request, guest, 'Valmora Grand', AFTERNOON);
  await changeStay(page.request, guest, 'Brennock Hotel', AFTERNOON);
  await signIn(page, guest);

  await openStay(page, 'Valmora Grand');
  await proceed(page);
  await expect(page.getByText('RM3.00/3VP')).toBeVisible();
  await agree(page, 'Valmora Points');
  await button(page, 'Pay & Check-in').click();
  await expect(page.getByText('Physical Key Card')).toBeVisible();
  // The room is read from the front desk, so the number on the card is compared with the one
  // really assigned.
  const grand = await readStay(page.request, guest, 'Valmora Grand');
  await expect(page.getByText(grand.room)).toBeVisible();
  await button(page, 'Back to Home').click();

  await openStay(page, 'Brennock Hotel');
  await proceed(page);
  await expect(page.getByText('RM0.00/0VP')).toBeVisible();
  // With nothing to pay there is no way of paying to choose: agree ticks the two boxes and
  // returns.
  await agree(page);
  await button(page, 'Check-in').click();
  await expect(page.getByText('Physical Key Card')).toBeVisible();
  await button(page, 'Back to Home').click();
  await button(page, 'My Trips').click();
  await expect(page.getByText('Checked-in')).toHaveCount(2);
});

test('a cancelled payment gives the room back, and the next one brings the guest in', async ({ page }) => {
  const guest = await newGuest(page.request, 'HANA');
  await changeStay(page.request, guest, 'Brennock Hotel', AFTERNOON);
  await signIn(page, guest);
  await openStay(page, 'Brennock Hotel');
  await proceed(page);
  await agree(page, 'Credit / Debit Card');
  await button(page, 'Pay & Check-in').click();
  await payWith(page, 'Cancel payment');
  await expect(page.getByText('Payment Cancelled')).toBeVisible();
  // An empty room number at the desk means that the cancelled payment has released the room, not
  // just closed the page.
  expect((await readStay(page.request, guest, 'Brennock Hotel')).room).toBe('');
  await button(page, 'OK').click();

  await proceed(page);
  await agree(page, 'Credit / Debit Card');
  // The hotel doesn't tell the room yet.
  await page.route('**/GetCheckedInFolioInfo', (route) => route.fulfill({ json: { success: false } }), {
    times: 1,
  });
  await button(page, 'Pay & Check-in').click();
  await payWith(page, 'Pay now');
  await expect(page.getByText('You have checked in')).toBeVisible();
  await button(page, 'OK').click();
  // The room was not told after paying, so the guest finds it through the stay, which must now
  // count as checked in.
  await button(page, /Brennock Hotel.*Checked-in/).click();
  await expect(page.getByText('Physical Key Card')).toBeVisible();
});

test('a guest who has paid keeps the room until it is ready, and pays once', async ({ page }) => {
  const guest = await newGuest(page.request, 'HANA');
  // The stay can be paid for, but its room may not be entered yet.
  await changeStay(page.request, guest, 'Brennock Hotel', { ...AFTERNOON, isRoomClean: false });
  await signIn(page, guest);
  await openStay(page, 'Brennock Hotel');
  await proceed(page);
  await agree(page, 'Credit / Debit Card');
  await button(page, 'Pay & Check-in').click();
  await payWith(page, 'Pay now');
  await expect(page.getByText('Your room is not ready yet')).toBeVisible();
  // Cancel leaves the wait for the room, not the stay: the payment stands and the room remains
  // assigned.
  await button(page, 'Cancel').click();
  await expect(page.getByText('This stay is paid for')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, 'Proceed to Check-in')).toBeVisible();
  await button(page, 'Back').click();
  const { room } = await readStay(page.request, guest, 'Brennock Hotel');
  expect(room).not.toBe('');

  // Housekeeping is done. The reload makes the app start anew, so what it knows of the payment
  // can't come from the open page.
  await changeStay(page.request, guest, 'Brennock Hotel', { isRoomClean: true });
  await page.reload();
  await openStay(page, 'Brennock Hotel');
  await proceed(page);
  await expect(page.getByText('This stay is paid for')).toBeVisible();
  await agree(page);
  await button(page, 'Check-in').click();
  await expect(page.getByText('Physical Key Card')).toBeVisible();
  // The same room as before the reload, not merely some room, must still be the guest's.
  expect((await readStay(page.request, guest, 'Brennock Hotel')).room).toBe(room);
});

test('a guest hears that no room is free, and gives back the one that comes later', async ({ page }) => {
  const guest = await newGuest(page.request, 'HANA');
  await changeStay(page.request, guest, 'Brennock Hotel', { ...AFTERNOON, isHotelFull: true });
  await signIn(page, guest);
  await openStay(page, 'Brennock Hotel');
  await proceed(page);
  await expect(page.getByText('no room of your type is ready')).toBeVisible();
  await button(page, 'OK').click();

  // Changes the desk alone. The app isn't reloaded, so pressing the button again has to ask for a
  // room anew.
  await changeStay(page.request, guest, 'Brennock Hotel', { isHotelFull: false });
  await proceed(page);
  await expect(page.getByText('Staying Guest(s)')).toBeVisible();
  // The room is already held while the guest reads this page, before anything is accepted or paid.
  expect((await readStay(page.request, guest, 'Brennock Hotel')).room).not.toBe('');
  await button(page, 'Back').click();
  await expect(button(page, 'Proceed to Check-in')).toBeVisible();
  // The page goes back without waiting for the room's release, so the desk is asked repeatedly
  // until the number is empty.
  await expect.poll(async () => (await readStay(page.request, guest, 'Brennock Hotel')).room).toBe('');
});
