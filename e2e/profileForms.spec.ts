/*
 * Fills in the profile's forms and changes sign-in details, and checks that late, refused and lost
 * answers leave the right values behind. Details go out through updateProfile while the guest is
 * still moving between fields, without a button for saving, so the tests count or await its
 * responses before they go on or reload. The guests are new in each test, and a second one is
 * created where an address or number has to be taken already. Changes of sign-in details are
 * proved by signing in with them.
 */
import { expect, type Page, test } from '@playwright/test';
import { enterCredentials, newGuest, openApp, otherCode, readCode, signIn } from './support';

const NEW_PASSWORD = 'Mountain#42';

/**
 * A name given as a string matches any part and ignores case, so it also finds buttons with more
 * text. The first visible match is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).locator('visible=true').first().click();
/**
 * Exact, unlike press: New password would otherwise find Confirm new password as well.
 */
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).locator('visible=true');

/**
 * Chooses the alert by its words, so a different message makes the test fail, and waits until it
 * is gone before the page behind it is used again.
 */
async function closeAlert(page: Page, words: string) {
  const alert = page.getByRole('alertdialog').filter({ hasText: words });
  await alert.getByRole('button').first().click();
  await expect(alert).toBeHidden();
}

/** Opens the list that shows `present` and picks another entry. */
async function choose(page: Page, present: string, name: string) {
  // The button shows the present value, or the name of the field while nothing is chosen, such as
  // Nationality.
  await press(page, present);
  await page.getByRole('option', { name, exact: true }).click();
}

async function openPersonalInfo(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Personal Info');
}

test('a new guest completes the profile over a slow connection, and finds it kept', async ({ page }) => {
  const guest = await newGuest(page.request, 'CHLOE');
  await openApp(page);
  await enterCredentials(page, guest.email, guest.password);
  await press(page, 'Update Now');

  let answered = 0;
  await page.route('**/updateProfile', async (route) => {
    // The server handles the update at once; only its answer is held back for 700 ms, so that
    // older answers arrive while the guest types on.
    const answer = await route.fetch();
    await new Promise((then) => setTimeout(then, 700));
    await route.fulfill({ response: answer });
    // Raised once the answer has been handed to the page, so the count covers answers and not
    // requests.
    answered += 1;
  });
  await field(page, 'First Name').fill('Chloe Mei');
  await field(page, 'Last Name').fill('Tanaka');
  await choose(page, 'Nationality', 'Malaysia');
  await choose(page, 'Country', 'Malaysia');
  await choose(page, 'W.PERSEKUTUAN', 'JOHOR');
  // The last six digits of the clock keep the number from being one that another guest has. The
  // first six, 990305, are read as 5 March 1999, which fills in the date of birth expected below.
  await field(page, 'NRIC/ Passport').fill(`990305${String(Date.now()).slice(-6)}`);
  await expect(page.getByText('05/03/1999')).toBeVisible();
  await field(page, 'First Name').fill('Chloe Mei Lin');
  // Waits for at least three answers. By then a late one that still carries Chloe Mei has had its
  // chance to overwrite the longer name.
  await expect.poll(() => answered).toBeGreaterThan(2);
  // The field in use keeps what was typed, letter for letter, while the last name, already left,
  // shows the capitals in which it was stored.
  await expect(field(page, 'First Name')).toHaveValue('Chloe Mei Lin');
  await expect(field(page, 'Last Name')).toHaveValue('TANAKA');

  await press(page, 'Next');
  await press(page, 'Skip');
  await openPersonalInfo(page);
  await expect(field(page, 'First Name')).toHaveValue('CHLOE MEI LIN');
  await page.reload();
  await openPersonalInfo(page);
  await expect(field(page, 'First Name')).toHaveValue('CHLOE MEI LIN');
  await expect(page.getByRole('button', { name: 'JOHOR' })).toBeVisible();
  await expect(page.getByText('05/03/1999')).toBeVisible();
});

test('a refused detail says so at its field, and a lost one is sent again', async ({ page }) => {
  const nricPassport = `900101${String(Date.now()).slice(-6)}`;
  // This guest is never signed in and only takes the number, so that the next one is refused it.
  await newGuest(page.request, 'BEN', { nricPassport });
  const guest = await newGuest(page.request, 'BEN');
  await signIn(page, guest);
  await openPersonalInfo(page);
  await field(page, 'NRIC/ Passport').fill(nricPassport);
  // Moving on to another field is what sends the number.
  await field(page, 'Last Name').focus();
  await closeAlert(page, 'already registered');
  // The role alert doesn't cover alertdialog, so this is the note at the field, which must stay
  // after the dialog is closed.
  await expect(page.getByRole('alert')).toHaveText(/already registered/);

  // Leaving the last name sends an update as well. Its response is awaited so that the single
  // abort below strikes the change of state and not this one.
  const lastNameKept = page.waitForResponse('**/updateProfile');
  await field(page, 'Last Name').blur();
  await lastNameKept;
  await page.route('**/updateProfile', (route) => route.abort(), { times: 1 });
  await choose(page, 'SELANGOR', 'PERAK');
  // The aborted request has no response, so this waits for the one sent again once the alert is
  // closed. The guest doesn't choose PERAK a second time.
  const stateKept = page.waitForResponse('**/updateProfile');
  await closeAlert(page, 'Connection lost');
  await expect(page.getByRole('button', { name: 'PERAK' })).toBeVisible();
  // A reload before this response could cut the second attempt off.
  await stateKept;
  await page.reload();
  await openPersonalInfo(page);
  await expect(page.getByRole('button', { name: 'PERAK' })).toBeVisible();
});

test('a new e-mail address counts once its code is entered', async ({ page }) => {
  const guest = await newGuest(page.request, 'BEN');
  const taken = await newGuest(page.request, 'BEN');
  // Built on an address that is new itself, so it isn't taken either.
  const email = `new.${guest.email}`;
  await signIn(page, guest);
  await openPersonalInfo(page);
  await press(page, /^Email /);
  await expect(page.getByRole('button', { name: 'CONFIRM' })).toBeDisabled();
  await field(page, 'Email Address').fill(taken.email);
  await press(page, 'CONFIRM');
  await closeAlert(page, 'already registered');
  await field(page, 'Email Address').fill(email);
  await press(page, 'CONFIRM');

  const code = await readCode(page.request, email);
  // A wrong code comes first, to show that it doesn't use up the right one, which is entered next.
  await field(page, 'Enter OTP here').fill(otherCode(code));
  await press(page, 'Verify');
  await closeAlert(page, 'invalid or has expired');
  await field(page, 'Enter OTP here').fill(code);
  await press(page, 'Verify');
  // The address is shown masked. The n before the four asterisks is the first letter of the new
  // address, which begins with new.
  await expect(page.getByRole('button', { name: /^Email n\*{4}/ })).toBeVisible();

  await press(page, 'Logout');
  await expect(page.getByLabel('Phone Number/ Email Address')).toHaveValue(email);
  await enterCredentials(page, email, guest.password);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a changed password holds from the next sign-in on', async ({ page }) => {
  const guest = await newGuest(page.request, 'BEN');
  await signIn(page, guest);
  await openPersonalInfo(page);
  await press(page, /^Password /);
  await field(page, 'Old password').fill('Wrong-1234');
  await field(page, 'New password').fill(NEW_PASSWORD);
  await field(page, 'Confirm new password').fill(NEW_PASSWORD);
  await press(page, 'UPDATE PASSWORD');
  await closeAlert(page, 'current password is incorrect');
  // Only the old password is filled in again: both fields for the new one must have kept their
  // text through the refusal.
  await field(page, 'Old password').fill(guest.password);
  await press(page, 'UPDATE PASSWORD');
  await press(page, 'BACK TO PROFILE');

  await press(page, 'Logout');
  await enterCredentials(page, guest.email, NEW_PASSWORD);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a linked card with another number asks which one stays', async ({ page }) => {
  const guest = await newGuest(page.request, 'IVAN');
  await signIn(page, guest);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, /Link Card/);
  await press(page, 'Verify');
  await page.getByRole('radio').first().click();
  await press(page, 'Confirm');
  // The first way on offer was chosen above; the code is then read from the messages to the
  // guest's e-mail address.
  await field(page, 'Enter OTP here').fill(await readCode(page.request, guest.email));
  await press(page, 'Verify');

  // The guest's own number is offered, masked down to its last four digits, but the card's number
  // is the one already checked.
  await expect(page.getByRole('radio', { name: `+60****${guest.mobile.slice(-4)}` })).not.toBeChecked();
  const ofCard = page.getByRole('radio', { checked: true });
  // The test doesn't know the card's number beforehand, so it reads it from the checked choice and
  // looks for the same text in the profile later.
  const number = await ofCard.getAttribute('aria-label');
  expect(number).toMatch(/^\+60\*{4}\d{4}$/);
  await press(page, 'Confirm');
  await closeAlert(page, 'primary contact is updated');
  await press(page, 'BACK TO MY PROFILE');
  await press(page, 'Personal Info');
  await expect(page.getByRole('button', { name: `Mobile ${number}` })).toBeVisible();
});
