/*
 * Drives the app in a browser through signing in, opening an account, resetting a password and
 * answering what the app asks after a sign-in. Each test makes a guest or a contact of its own, so
 * none relies on what another left behind. One-time codes are read through the test's request
 * object and typed with sendCode, and alerts are closed before a journey goes on. The steps within
 * a test build on each other: a form keeps what was typed earlier, and some tests end a session to
 * see what the next start shows.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { enterCredentials, newGuest, openApp, otherCode, readCode, signIn } from './support';

const NEW_PASSWORD = 'Mountain#42';

const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });
/**
 * A text matches any part of a button's name, in upper or lower case, and the click fails when two
 * buttons match. A name that is part of another one needs a regular expression or an exact
 * locator.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
/**
 * The label must match exactly, or "Password" would also find "Confirm Password", and "New
 * Password" would find "Confirm new password".
 */
const fill = (page: Page, label: string, text: string) =>
  page.getByRole('textbox', { name: label, exact: true }).fill(text);

/**
 * The dialog that comes last in the page is taken. The locator is looked up afresh each time, so
 * if another dialog were still open, the wait at the end would turn to that one and fail.
 */
async function closeAlert(page: Page) {
  const alert = page.getByRole('alertdialog').last();
  await alert.getByRole('button').first().click();
  await expect(alert).toBeHidden();
}

/**
 * Tests in different workers can get here within the same millisecond, so a random number below a
 * million follows the time.
 */
const uniqueEmail = () => `guest.${Date.now()}.${Math.floor(Math.random() * 1e6)}@example.com`;

async function sendCode(page: Page, code: string) {
  await fill(page, 'Enter OTP here', code);
  await press(page, 'Verify');
}

/** Wrong codes until the page gives up. */
async function failThreeTimes(page: Page, request: APIRequestContext, contact: string) {
  // The real code is read first, so that the wrong one can be made to differ from it. A fixed
  // number could happen to be right.
  const wrong = otherCode(await readCode(request, contact));
  // Each refusal is awaited and closed before the next try, so that three separate answers are
  // seen. What the page does after the third is left to the caller to check.
  for (let attempt = 1; attempt <= 3; attempt += 1) {
    await sendCode(page, wrong);
    await expect(page.getByText('The OTP is invalid or has expired.')).toBeVisible();
    await closeAlert(page);
  }
}

test('signs in by number, e-mail or card, and again by itself after a reload', async ({ page, request }) => {
  const guest = await newGuest(request);
  await openApp(page);
  await enterCredentials(page, guest.mobile, 'Wrong-1234');
  await expect(page.getByText('Your sign-in details are incorrect.')).toBeVisible();
  await closeAlert(page);
  // The field keeps the number without its country code: +60123456789 comes back as 123456789. The
  // password alone is typed again afterwards.
  await expect(page.getByLabel('Phone Number/ Email Address')).toHaveValue(guest.mobile.replace('+60', ''));
  await fill(page, 'Password', guest.password);
  await page.keyboard.press('Enter');
  await expect(homeTab(page)).toBeVisible();

  // Nothing is typed after the reload, so the Home tab shows that the session was kept.
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('remembers the card number of the last sign-in, and says why a session has ended', async ({
  page,
  browser,
  request,
}) => {
  const guest = await newGuest(request);
  await openApp(page);
  await page.getByRole('tab', { name: 'Membership ID' }).click();
  // The x in front isn't part of the number. The sign-in must succeed all the same, and the field
  // must show the bare number at the end of the test.
  await fill(page, 'Membership ID', `x${guest.memberId}`);
  await fill(page, 'Password', guest.password);
  await press(page, 'Login');
  await expect(homeTab(page)).toBeVisible();

  // A page opened from the browser has a context of its own, with separate storage, and so acts as
  // a second phone. A page from the same context would share the first one's session.
  const otherPhone = await browser.newPage();
  await openApp(otherPhone);
  await enterCredentials(otherPhone, guest.email, guest.password);
  await expect(otherPhone.getByText('Your account is signed in on another device.')).toBeVisible();
  await press(otherPhone, 'Confirm');
  await expect(homeTab(otherPhone)).toBeVisible();
  await otherPhone.close();

  // The first phone learns that its session is over when it starts again, and the alert must give
  // the reason.
  await page.reload();
  await expect(page.getByText('your account was signed in on another device')).toBeVisible();
  await closeAlert(page);
  await expect(page.getByRole('textbox', { name: 'Membership ID' })).toHaveValue(guest.memberId);
});

test('signs in by fingerprint once the guest has allowed it', async ({ page, request }) => {
  const guest = await newGuest(request);
  await signIn(page, guest);
  // The switch for it is in the settings; the session ends as if it had expired.
  await page.evaluate(() => localStorage.setItem('settings.enabledBiometric', 'true'));
  // The context's browser can be null, hence the check below. This page too has separate storage,
  // so the setting just made doesn't reach it.
  const elsewhere = await page.context().browser()?.newPage();
  if (!elsewhere) throw new Error('No second page');
  await openApp(elsewhere);
  await enterCredentials(elsewhere, guest.email, guest.password);
  // No message is checked here: the click waits for the question about the other device, and its
  // answer takes the session away from the first page.
  await press(elsewhere, 'Confirm');
  await expect(homeTab(elsewhere)).toBeVisible();
  await elsewhere.close();
  await page.reload();
  await closeAlert(page);

  await press(page, 'Fingerprint');
  // Declining the fingerprint must leave the guest on the sign-in page, from where it can be tried
  // again.
  await press(page, 'Decline');
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
  await press(page, 'Fingerprint');
  // This answers the fingerprint. The second "Confirm" answers the question about the other
  // device, whose page was closed without signing out.
  await press(page, 'Confirm');
  await expect(page.getByText('Your account is signed in on another device.')).toBeVisible();
  await press(page, 'Confirm');
  await expect(homeTab(page)).toBeVisible();
});

test('answers in the shown language, and works again when the connection is back', async ({
  page,
  context,
  request,
}) => {
  const guest = await newGuest(request);
  await openApp(page, 'mandarin');
  await page.getByLabel('电话号码/电邮地址').fill(guest.email);
  await fill(page, '密码', 'Wrong-1234');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  // The refusal has to come in the language chosen at the start, not just the labels around it.
  await expect(page.getByText('您的登录资料不正确')).toBeVisible();
  await closeAlert(page);

  await fill(page, '密码', guest.password);
  // Losing the connection brings an alert by itself, before anything is pressed. The sign-in
  // attempt then brings a second one, so two are closed.
  await context.setOffline(true);
  await closeAlert(page);
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await closeAlert(page);
  await context.setOffline(false);
  // Nothing is typed again: the form must still hold the e-mail address and the password from
  // before the connection was lost.
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await expect(page.getByRole('tab', { name: '主页' })).toBeVisible();

  await page.getByRole('button', { name: '收件箱' }).click();
  await expect(page.getByText('过山车休息一天')).toBeVisible();
});

test('opens an online account and signs in with it', async ({ page, request }) => {
  const email = uniqueEmail();
  await openApp(page);
  await press(page, "Let's create one");
  await page.getByRole('link', { name: 'Personal Data Processing Statement' }).click();
  // Escape goes to the element that has the focus. Inside the iframe the key would reach the web
  // page instead of the app, so the focus is awaited first.
  await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.locator('iframe')).toBeHidden();
  await page.getByRole('checkbox').click();
  await press(page, 'Create Account');
  await expect(page.getByText('Please enter Phone Number/ Email Address to proceed')).toBeVisible();
  await closeAlert(page);

  // The sign-in form has a field with the same label, so the one that comes later in the page is
  // taken.
  await page.getByLabel('Phone Number/ Email Address').last().fill(email);
  // This password is too weak and also differs from its confirmation. The message about the
  // criteria is the one expected; the confirmation then stays as it is while the first field is
  // corrected.
  await fill(page, 'Password', 'tooeasy1');
  await fill(page, 'Confirm Password', NEW_PASSWORD);
  await press(page, 'Create Account');
  await expect(page.getByText('Password must meet below criteria:')).toBeVisible();
  await closeAlert(page);
  await fill(page, 'Password', NEW_PASSWORD);
  await press(page, 'Create Account');
  await expect(page.getByText('Verify your email')).toBeVisible();
  await expect(page.getByRole('button', { name: /Try again in/ })).toBeDisabled();

  // Read once and used for both attempts, so a wrong code must not use up the right one.
  const code = await readCode(request, email);
  await sendCode(page, otherCode(code));
  await expect(page.getByText('The OTP is invalid or has expired.')).toBeVisible();
  await closeAlert(page);
  await sendCode(page, code);
  await expect(page.getByText('Online Account created!')).toBeVisible();
  await press(page, 'Login Now');
  await enterCredentials(page, email, NEW_PASSWORD);
  // The app asks a new guest for more details first, on a page without tabs.
  await expect(page.getByRole('button', { name: 'Forgot password?' })).toBeHidden();
});

test('opens a rewards-card account, with the code sent to the chosen contact', async ({ page, request }) => {
  const email = uniqueEmail();
  // Nine digits: at 1700000123456 the last seven are 0123456, which gives 170123456. The number
  // comes round again after ten million milliseconds, not quite three hours.
  const mobile = `17${String(Date.now()).slice(-7)}`;
  const passport = `P${String(Date.now()).slice(-8)}`;
  await openApp(page);
  await press(page, "Let's create one");
  await press(page, 'Sign up for Valmora Rewards');
  await fill(page, 'Email Address', email);
  await fill(page, 'Phone Number', mobile);
  await fill(page, 'First Name', 'Mei 7 Lin');
  await fill(page, 'Last Name', 'Ong');
  await page.getByText('Nationality', { exact: true }).click();
  await page.getByText('ALGERIA', { exact: true }).click();
  await page.getByText('Country', { exact: true }).click();
  await page.getByText('MALAYSIA', { exact: true }).click();
  // These states belong to the country just chosen. Waiting for them makes sure that the choice
  // has taken effect before the form is filled further.
  await expect(page.getByText('W.PERSEKUTUAN')).toBeVisible();
  await fill(page, 'NRIC/ Passport', passport);
  await fill(page, 'Password', NEW_PASSWORD);
  await fill(page, 'Confirm Password', NEW_PASSWORD);
  // The list of boxes is taken at once, without waiting, so the form must be complete by now. The
  // click lands near the top left corner, since the middle of a box with a long text could hold a
  // link.
  for (const box of await page.getByRole('checkbox').all()) await box.click({ position: { x: 10, y: 10 } });
  await press(page, 'Create Account');
  await expect(page.getByText('Please enter Date of Birth to proceed')).toBeVisible();
  await closeAlert(page);
  await press(page, 'Date of Birth');
  // A date input takes its value as year-month-day, however the browser displays it.
  await page.locator('input[type=date]').fill('1990-05-17');
  await page.getByRole('dialog').getByRole('button').last().click();
  await press(page, 'Create Account');

  await expect(page.getByText('Authentication')).toBeVisible();
  // The button stays disabled until a contact is chosen. The last choice is the phone, so the code
  // is read for that number with +60 in front.
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await page.getByRole('radio').last().click();
  await press(page, 'Confirm');
  await expect(page.getByText('Verify your mobile')).toBeVisible();
  await sendCode(page, await readCode(request, `+60${mobile}`));
  await expect(page.getByText('Valmora Rewards account created!')).toBeVisible();
});

test('resets a forgotten password; three wrong codes close the page', async ({ page, request }) => {
  const guest = await newGuest(request, 'BEN');
  await openApp(page);
  await press(page, 'Forgot password?');
  await page.getByRole('tab', { name: 'Email', exact: true }).click();
  await fill(page, 'Email Address', `nobody.${guest.email}`);
  await press(page, 'Continue');
  await expect(page.getByText('No account is registered with these details.')).toBeVisible();
  await closeAlert(page);
  await fill(page, 'Email Address', guest.email);
  await press(page, 'Continue');
  await failThreeTimes(page, request, guest.email);
  await expect(page.getByText('Verify your email')).toBeHidden();

  // The code from the failed round is kept and handed to the second read, so that the new code can
  // be told from it.
  const former = await readCode(request, guest.email);
  await press(page, 'Continue');
  await sendCode(page, await readCode(request, guest.email, former));
  await expect(page.getByText('Enter new password')).toBeVisible();
  // The old password is tried first and must be refused, then the new one. The loop ends before
  // the check for the refusal, which must not come for the new password.
  for (const password of [guest.password, NEW_PASSWORD]) {
    await fill(page, 'New Password', password);
    await fill(page, 'Confirm new password', password);
    await press(page, 'Update Password');
    if (password === NEW_PASSWORD) break;
    await expect(
      page.getByText('You must not reuse your previous 3 passwords.', { exact: true }).last(),
    ).toBeVisible();
    await closeAlert(page);
  }
  await press(page, 'Login Now');
  await enterCredentials(page, guest.email, NEW_PASSWORD);
  await expect(homeTab(page)).toBeVisible();
});

test('takes a code though the phone has closed the app while it was fetched from the mail', async ({
  page,
  request,
}) => {
  const guest = await newGuest(request, 'BEN');
  const askForCode = async () => {
    await press(page, 'Forgot password?');
    await page.getByRole('tab', { name: 'Email', exact: true }).click();
    await fill(page, 'Email Address', guest.email);
    await press(page, 'Continue');
  };
  await openApp(page);
  await askForCode();
  const code = await readCode(request, guest.email);
  // Loading the start page again drops the open code page, as when a phone ends the app in the
  // background.
  await page.goto('/');
  await askForCode();
  // The second request comes too soon for a new code, so the app offers to enter the one already
  // sent. The code read before the restart must still work.
  await expect(page.getByText(/Please wait \d+ seconds/)).toBeVisible();
  await press(page, 'Enter OTP');
  await sendCode(page, code);
  await expect(page.getByText('Enter new password')).toBeVisible();
});

test('asks for the consent, then for a new password, and signs out after it', async ({ page, request }) => {
  const guest = await newGuest(request, 'DANIEL');
  await signIn(page, guest);
  // Declining the consent leads back to the sign-in page, so the guest has to sign in a second
  // time.
  await press(page, 'Decline');
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();

  // The server knows of the sign-out: it doesn't ask about another device.
  await enterCredentials(page, guest.email, guest.password);
  await press(page, 'Accept');
  await expect(page.getByText('Enter Your New Password')).toBeVisible();
  // The current password is refused here as well, by the same rule as when a forgotten one is
  // reset.
  await fill(page, 'New Password', guest.password);
  await press(page, 'Update');
  await expect(page.getByText('You must not reuse your previous 3 passwords.').last()).toBeVisible();
  await closeAlert(page);
  await fill(page, 'New Password', NEW_PASSWORD);
  await press(page, 'Update');
  await press(page, 'Login Again');
  await enterCredentials(page, guest.email, NEW_PASSWORD);
  await expect(homeTab(page)).toBeVisible();
  // Checked after the Home tab has appeared, as the request for a new password would not yet show
  // on a page that is still loading.
  await expect(page.getByText('Enter Your New Password')).toBeHidden();
});
