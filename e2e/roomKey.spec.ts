/*
 * Follows the digital key of a hotel room from the front desk to the door: activated, renewed,
 * taken back, shared, and met by a lock that fails. changeStay and readStay play the hotel, which
 * sets the state of a stay and knows its key code, while the page is the guest's phone. The code
 * passes from one to the other through the simulated camera named by CAMERA. A key can be
 * activated once the stay is checked in, either by the hotel directly or by the guest in the app.
 */
import { expect, type Page, test } from '@playwright/test';
import { showToCamera, withCamera } from './camera';
import { AFTERNOON, agree, openStay, proceed } from './checkinSteps';
import { button, gateway, payWith } from './checkoutSteps';
import { changeStay, readStay } from './frontDesk';
import { activateKey, openDoor, openKey, scanKeyCode } from './keySteps';
import { enterCredentials, newGuest, signIn } from './support';

// Lets the tests of this file run at the same time in several workers. They can, because each
// creates guests of its own.
test.describe.configure({ mode: 'parallel' });
// Side by side, each browser looks at a camera of its own.
const CAMERA = `room-key-${process.env.TEST_PARALLEL_INDEX}`;
// Playwright numbers the workers that run at the same time, so workers 0 and 1 look at room-key-0
// and room-key-1. With one shared name, a test could scan the code of another.
test.use(withCamera(CAMERA));

const alert = (page: Page) => page.getByRole('alertdialog');
const HOTEL = 'Brennock Hotel';

async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Logout').click();
}

/** As if the guest had gone to another app, or come back from there. */
const showApp = (page: Page, isShown: boolean) =>
  page.evaluate(
    (state) => {
      // The document's own visibilityState can't be assigned, so a property of the same name is
      // laid over it. It must be configurable, or the second call could not change it back.
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      // Setting the property tells nobody, so the event has to be sent by hand, and after the
      // change, since listeners read the new state.
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isShown ? 'visible' : 'hidden',
  );

/**
 * The stay is set before the sign-in, so the app finds it checked in from the start. Ends on the
 * key's page, not yet activated.
 */
async function openCheckedInStay(page: Page) {
  const guest = await newGuest(page.request);
  await changeStay(page.request, guest, HOTEL, { phase: 'checkedIn' });
  await signIn(page, guest);
  await openKey(page);
  return guest;
}

test('the hotel’s code brings a key that serves its own guest only, also without a connection', async ({
  page,
}) => {
  const neighbour = await newGuest(page.request);
  await changeStay(page.request, neighbour, HOTEL, { phase: 'checkedIn' });
  const guest = await openCheckedInStay(page);

  await scanKeyCode(page, CAMERA, (await readStay(page.request, neighbour, HOTEL)).keyCode);
  await expect(alert(page)).toContainText('This code belongs to another guest.');
  const { keyCode } = await readStay(page.request, guest, HOTEL);
  // The right code is held up before the alert is closed, since the scanner goes on after OK
  // without another press.
  showToCamera(CAMERA, keyCode);
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Your digital key is activated')).toBeVisible();
  await button(page, 'CONTINUE').click();
  await openDoor(page);

  await button(page, 'Back').click();

  await signOut(page);
  await enterCredentials(page, neighbour.email, neighbour.password);
  await openKey(page);
  // Same phone, other guest: the neighbour must be asked to activate a key and not be given the
  // one stored by the guest before.
  await expect(button(page, 'Activate Digital Key')).toBeVisible();
  await button(page, 'Back').click();
  await signOut(page);
  await enterCredentials(page, guest.email, guest.password);
  // Waits until the app is ready after the sign-in; only then may the connection be cut.
  await expect(button(page, 'Digital Key')).toBeVisible();
  // No call to the adapters gets through from here on, so the door has to open with what the phone
  // has kept.
  await page.route('**/adapters/**', (route) => route.abort());
  await openKey(page);
  await openDoor(page);
});

test('a longer stay renews the key, and the hotel can take it back', async ({ page }) => {
  const guest = await openCheckedInStay(page);
  await activateKey(page, CAMERA, (await readStay(page.request, guest, HOTEL)).keyCode);
  await button(page, 'Back').click();

  // Changed while the key's page is closed. Opening it again must bring the new time, and the key
  // has to work after that.
  await changeStay(page.request, guest, HOTEL, { checkOutTime: '15:30' });
  await openKey(page);
  await expect(alert(page)).toContainText('updated to 15:30');
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await openDoor(page);

  // The key is withdrawn while the app is in the background, so the return to it is the moment at
  // which the app must notice.
  await showApp(page, false);
  await changeStay(page.request, guest, HOTEL, { isKeyWithdrawn: true });
  await showApp(page, true);
  await expect(button(page, 'Check-in Now')).toBeVisible();
  // The key must have left the simulated lock's storage too and not just the screen. Polled,
  // because that may happen a little after the page has changed.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('simulatedLock.keys'))).toBe('[]');
});

test('a door that stays shut leaves a way on', async ({ page }) => {
  const guest = await openCheckedInStay(page);
  await activateKey(page, CAMERA, (await readStay(page.request, guest, HOTEL)).keyCode);
  // Brings up the controls of the simulated door, with which each of the following failures is
  // set.
  await button(page, 'Simulated door').click();

  await page.getByRole('switch', { name: 'Bluetooth', exact: true }).click();
  await button(page, 'UNLOCK').click();
  await expect(alert(page)).toContainText('turn on your bluetooth');
  // Has to put the cause right as well: the next attempt fails for the permission and no longer
  // for Bluetooth.
  await alert(page).getByRole('button', { name: 'Go to settings' }).click();

  await page.getByRole('switch', { name: 'Bluetooth permission' }).click();
  await button(page, 'UNLOCK').click();
  await expect(alert(page)).toContainText('allow the application to use Bluetooth');
  await alert(page).getByRole('button', { name: 'Go to settings' }).click();

  await page.getByRole('radio', { name: 'Next unlock times out' }).click();
  await button(page, 'UNLOCK').click();
  await expect(page.getByText('No answer from the door')).toBeVisible();
  // The message has to go away by itself, as nothing is pressed between the two checks.
  await expect(page.getByText('No answer from the door')).toBeHidden();

  await page.getByRole('radio', { name: 'Next unlock fails' }).click();
  await button(page, 'UNLOCK').click();
  await expect(alert(page)).toContainText('failed to unlock');
  await alert(page).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('please proceed to service counter')).toBeVisible();
  await alert(page).getByRole('button', { name: 'Close' }).click();
  // The two radio choices each hold for the next attempt only, so the door opens now without
  // anything being reset.
  await openDoor(page);
});

test.describe('with a phone that shows the time of another country', () => {
  // Auckland is four or five hours ahead of Kuala Lumpur, depending on the season, so any use of
  // the phone's own hour would show.
  test.use({ timezoneId: 'Pacific/Auckland' });

  test('whoever waits for the check-in can pay to get in earlier, for that stay alone', async ({ page }) => {
    const guest = await newGuest(page.request);
    await changeStay(page.request, guest, HOTEL, { isAfterCheckInTime: false });
    await changeStay(page.request, guest, 'Valmora Grand', { isAfterCheckInTime: false });
    // The en-CA format writes year, month and day in the order that the time below needs:
    // 2031-01-05 becomes 2031-01-05T10:00:00+08:00. The date is the one at the hotel, which the
    // phone may already have left behind.
    const today = new Intl.DateTimeFormat('en-CA', { timeZone: 'Asia/Kuala_Lumpur' }).format();
    await page.clock.install({ time: `${today}T10:00:00+08:00` });
    await signIn(page, guest);
    await openStay(page, HOTEL);
    await proceed(page);
    await agree(page);
    await page.getByRole('checkbox').locator('visible=true').nth(2).click();
    await button(page, 'Check-in').click();
    // From here on this stay waits for its check-in time, which is the state that the early
    // check-in further down starts from.
    await expect(page.getByText('You have requested for auto check-in')).toBeVisible();

    // Another stay's check-in begins and is left.
    await button(page, 'Back').click();
    await openStay(page, 'Valmora Grand');
    await expect(button(page, 'Proceed to Check-in')).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, /Valmora Grand/)).toBeVisible();
    // A wish that the hotel never hears of isn't charged.
    await button(page, new RegExp(`${HOTEL}.*Check-in now`)).click();
    await button(page, 'Special Request').click();
    await page.getByText('High floor').click();
    await button(page, 'Save').click();
    await button(page, 'Back').click();
    await expect(button(page, /Valmora Grand/)).toBeVisible();
    await button(page, 'Back').click();

    await openKey(page);
    await button(page, 'Check-in Now').click();
    await alert(page).getByRole('button', { name: 'Yes' }).click();
    await agree(page, 'Credit / Debit Card');
    await button(page, 'Pay & Check-in').click();
    // Waits until the payment page is ready, so that the reload falls in the middle of the
    // payment.
    await gateway(page).getByRole('button', { name: 'Pay now' }).waitFor();
    // The app is closed meanwhile.
    await page.reload();
    await expect(alert(page)).toContainText('early check-in was interrupted');
    await button(page, 'Go to My Trips').click();
    await button(page, new RegExp(`${HOTEL}.*Check-in now`)).click();
    await proceed(page);
    await agree(page, 'Credit / Debit Card');
    // The interrupted payment left the stay open, so the guest goes through the same steps again
    // and pays this time.
    await button(page, 'Pay & Check-in').click();
    await payWith(page, 'Pay now');
    await expect(page.getByText('Physical Key Card')).toBeVisible();
    expect((await readStay(page.request, guest, HOTEL)).phase).toBe('checkedIn');
    // The other stay's check-in was opened and left, so paying for this one must not have moved it
    // on.
    expect((await readStay(page.request, guest, 'Valmora Grand')).phase).toBe('reserved');
  });
});

test('whoever shares the room gets a key once the main guest has activated it', async ({ page, browser }) => {
  const [guest, sharer] = [await newGuest(page.request), await newGuest(page.request)];
  await changeStay(page.request, guest, HOTEL, AFTERNOON);
  await signIn(page, guest);
  await openStay(page, HOTEL);
  await button(page, /^Sharer/).click();
  // The main guest names the sharer by membership ID, which ties the second account to this stay
  // before the check-in is sent.
  await page.getByRole('textbox', { name: 'Membership ID' }).fill(sharer.memberId);
  await button(page, 'Search for Membership ID').click();
  await expect(page.getByText(sharer.memberId)).toBeVisible();
  await proceed(page);
  await agree(page);
  await button(page, 'Check-in').click();

  // A new context has its own cookies and storage, so this page acts as a second phone with
  // another guest signed in.
  const other = await (await browser.newContext()).newPage();
  await signIn(other, sharer);
  await openKey(other);
  await expect(other.getByText('activation by the main guest is required')).toBeVisible();

  await button(page, 'Digital Key').click();
  await activateKey(page, CAMERA, (await readStay(page.request, guest, HOTEL)).keyCode);
  // The sharer's page was opened before the activation, so it has to ask again to learn of it.
  await button(other, 'Refresh Now').click();
  await other.getByRole('checkbox').click();
  // The first attempt to fetch the key is lost. Closing the alert must leave the button ready for
  // another press.
  await other.route('**/GetMobileKey*', (route) => route.abort(), { times: 1 });
  await button(other, 'Retrieve your Digital key').click();
  await alert(other).getByRole('button', { name: 'OK' }).click();

  // The key is long on its way, and the page is closed and opened again meanwhile.
  let deliver = () => {};
  // Keeps the key's answer back until the test calls deliver.
  const isDelivered = new Promise<void>((then) => {
    deliver = then;
  });
  await other.route(
    '**/GetMobileKey*',
    async (route) => {
      // The request is passed on at once and only its response is held, so the server has handed
      // out the key while the phone still waits.
      const response = await route.fetch();
      await isDelivered;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  const handedOut = other.waitForRequest('**/GetMobileKey*');
  await button(other, 'Retrieve your Digital key').click();
  // The page may be left only when the request is on its way, or there would be no late answer to
  // wait for.
  await handedOut;
  await button(other, 'Back').click();
  const status = other.waitForResponse('**/GetCheckInStatus*');
  await openKey(other);
  // The reopened page gets its status first. The key then arrives afterwards, as the answer to a
  // request that the closed page had made, and must still open the door.
  await status;
  deliver();
  await openDoor(other);
});
