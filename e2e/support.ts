import { type APIRequestContext, expect, type Page } from '@playwright/test';

export type Guest = {
  name: string;
  mobile: string;
  email: string;
  memberId: string;
  password: string;
};

/**
 * A member of the journey's own, of the same kind as a seeded one: "AISHA" has a card, points and a wallet,
 * "BEN" an online account only; the sandbox's page says what the others are there for.
 */
export async function newGuest(request: APIRequestContext, like = 'AISHA', changes = {}): Promise<Guest> {
  const response = await request.post('/sandbox/members', { data: { like, ...changes } });
  expect(response.ok()).toBe(true);
  return response.json();
}

/** Opens the app past the welcome of the first launch. */
export async function openApp(page: Page, language: 'en' | 'mandarin' = 'en') {
  await page.addInitScript((code) => {
    localStorage.setItem('misc.isNotFirstLaunch', 'true');
    if (!localStorage.getItem('settings.preferredLanguage'))
      localStorage.setItem('settings.preferredLanguage', code);
  }, language);
  await page.goto('/');
}

/** Fills and sends the sign-in form. */
export async function enterCredentials(page: Page, identifier: string, password: string) {
  await page.getByLabel('Phone Number/ Email Address').fill(identifier);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

/** Opens the app and signs a guest in; the home tab is then in front. */
export async function signIn(page: Page, guest: Guest) {
  await openApp(page);
  await enterCredentials(page, guest.email, guest.password);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
}

type Message = { to: string; code: string; at: string };

const bare = (contact: string) => contact.replace(/[\s+]/g, '').toLowerCase();

/** The newest one-time code that was sent to a contact; `after` is a code that it must not be. */
export async function readCode(request: APIRequestContext, contact: string, after?: string) {
  let code: string | undefined;
  await expect(async () => {
    const messages: Message[] = await (await request.get('/sandbox/outbox')).json();
    code = messages.find(({ to }) => bare(to) === bare(contact))?.code;
    expect(code).toBeTruthy();
    expect(code).not.toBe(after);
  }).toPass({ timeout: 10_000 });
  return code as string;
}

/** A code that is surely wrong. */
export const otherCode = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

/** Turns the sandbox's switches. They hold for every journey, so only files named `*.alone.spec.ts` may. */
export async function turnSwitches(request: APIRequestContext, switches: Record<string, unknown>) {
  const response = await request.post('/sandbox/switches', { data: switches });
  expect(response.ok()).toBe(true);
}
