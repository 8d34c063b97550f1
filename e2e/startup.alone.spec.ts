/*
 * Checks what a visitor meets while the app starts: the welcome and its language, the splash of a
 * slow start, and the messages that stop it. Several tests change the sandbox's switches before
 * they open the page, and these are put back after each test.
 */
import { expect, test } from '@playwright/test';
import release from '../src/config/release.json';
import { turnSwitches } from './support';

// This runs after a failed test too, so a refusal left on can't stop the start of the next one.
test.afterEach(({ request }) =>
  turnSwitches(request, { maintenance: false, supportedVersions: [release.version], delay: 0 }),
);

test('a first visit is welcomed once, then signs in', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Welcome to the new')).toBeVisible();
  await expect(page.getByText('Welcome to the new')).toBeHidden({ timeout: 10_000 });
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();

  await page.reload();
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
  await expect(page.getByText('Welcome to the new')).toBeHidden();
});

test('a Chinese phone is welcomed in Chinese and stays so', async ({ browser, baseURL }) => {
  // A page made from the browser takes no settings from the `page` fixture, so the locale and base
  // address are given here, and the test closes it itself.
  const page = await browser.newPage({ locale: 'zh-CN', baseURL });
  await page.goto('/');
  await expect(page.getByText('欢迎使用全新的')).toBeVisible();
  await expect(page.getByRole('button', { name: '登录', exact: true })).toBeVisible({ timeout: 20_000 });
  await page.close();
});

test('a slow start shows the splash', async ({ page, request }) => {
  await turnSwitches(request, { delay: 1_500 });
  await page.goto('/');
  await expect(page.getByText(/App version/)).toBeVisible();
  // This passes only while the start is still delayed, so it has to come before the wait for the
  // same text to appear.
  await expect(page.getByText('Welcome to the new')).toBeHidden();
  await expect(page.getByText('Welcome to the new')).toBeVisible();
});

const refusals = [
  { cause: 'maintenance', switches: { maintenance: true }, text: 'Scheduled maintenance in progress' },
  {
    cause: 'an old version',
    switches: { supportedVersions: ['9.9.9'] },
    text: /A new version of the .* app is available/,
  },
];
for (const { cause, switches, text } of refusals) {
  test(`${cause} stops the start`, async ({ page, request }) => {
    await turnSwitches(request, switches);
    await page.goto('/');
    await expect(page.getByText(text)).toBeVisible();
  });
}

test('Refresh starts the app once the connection is back', async ({ page }) => {
  const backEnd = /\/(token|adapters)\b/;
  await page.route(backEnd, (route) => route.abort('internetdisconnected'));
  await page.goto('/');
  await expect(page.getByText(/can't connect to the server/)).toBeVisible();

  const refresh = page.getByRole('button', { name: 'Refresh' });
  // The wait is set up before the press, so a quick failure isn't missed. Without it, the message
  // left from the first attempt would satisfy the checks below before the second had failed.
  const isRefused = page.waitForEvent('requestfailed');
  await refresh.click();
  await isRefused;
  await expect(refresh).toBeEnabled();
  await expect(page.getByText(/can't connect to the server/)).toBeVisible();

  await page.unroute(backEnd);
  await refresh.click();
  await expect(page.getByText('Welcome to the new')).toBeVisible();
});
