import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).locator('visible=true');
export const gateway = (page: Page) => page.frameLocator('iframe[title="Payment gateway"]');

/** Fills what the summary asks for, and goes on to the payment. */
export async function checkOut(page: Page, payMode = 'Credit / Debit Card') {
  if (payMode) {
    await button(page, 'Select -').click();
    await page.getByText(payMode, { exact: true }).click();
  }
  const boxes = page.getByRole('checkbox').locator('visible=true');
  for (const box of [boxes.first(), boxes.last()]) await box.click({ position: { x: 8, y: 8 } });
  await button(page, 'Checkout').click();
}

/** Presses a button of the gateway's page, and sees that the gateway hears of it. */
export async function payWith(page: Page, name: string) {
  const choice = gateway(page).getByRole('button', { name });
  await choice.waitFor();
  // A press on a frame that is still fading in can go astray.
  await page.evaluate(() =>
    Promise.all(
      document
        .getAnimations()
        .filter(({ effect }) => effect?.getComputedTiming().iterations !== Number.POSITIVE_INFINITY)
        .map(({ finished }) => finished.catch(() => undefined)),
    ),
  );
  const isSent = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/gateway/pay'),
    { timeout: 10_000 },
  );
  await Promise.all([isSent, choice.click()]);
}

type Call = { adapter: string; procedure: string; params: Record<string, string> };

/** What the app has sent to the booking engine for this page's guest. */
export function recordCalls(page: Page) {
  const calls: Call[] = [];
  page.on('request', (request) => {
    const [, adapter, procedure] = request.url().match(/\/adapters\/(\w+)\/(\w+)/) ?? [];
    const params = new URLSearchParams(request.postData() ?? '').get('params');
    if (procedure && params) calls.push({ adapter, procedure, params: JSON.parse(params)[0] });
  });
  return calls;
}

/** Asks the booking engine as the page's guest. */
export async function askEngine(page: Page, calls: Call[], procedure: string, params: object) {
  const { sessionId } = calls.filter((call) => call.params.sessionId).at(-1)!.params;
  const token = await page.request.post('/token', { form: { scope: 'RegisteredClient' } });
  const { access_token } = await token.json();
  const answer = await page.request.post(`/adapters/v1_4NuvariAdapter/${procedure}`, {
    headers: { Authorization: `Bearer ${access_token}` },
    form: { params: JSON.stringify([{ ...params, sessionId, source: 'MOBILE' }]) },
  });
  return answer.json();
}

/** The guest's bookings with their references, as the trip data tells them. */
export async function bookedRooms(page: Page, calls: Call[]) {
  const { result } = await askEngine(page, calls, 'GetNuvariTicket', { language: '1' });
  return JSON.stringify(result);
}

export const shownReference = async (page: Page) =>
  (await page
    .getByText(/^\d{8}AD$/)
    .locator('visible=true')
    .textContent()) ?? '';

/** Carries the call out, and loses its answer. */
export const loseAnswer = (page: Page, procedure: string, times?: number) =>
  page.route(
    `**/${procedure}`,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times },
  );
