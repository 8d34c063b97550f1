/*
 * Follows guests from the front page into offers, lists, the inbox and rewards, and back. Most
 * tests begin with openHome, which gives each its own guest, so that what one reads, deletes or
 * spends doesn't touch another. Tests of failures put a route before the request they want to
 * break, and take it away where a retry has to succeed.
 */
import { expect, type Locator, type Page, test } from '@playwright/test';
import { button } from './checkoutSteps';
import { newGuest, signIn } from './support';

/** Signs a guest of this journey's own in, on the finished front page. */
async function openHome(page: Page, like = 'AISHA', changes = {}) {
  // The heading comes with the page's content, so a test that withholds this content or covers the
  // page at sign-in has to call signIn itself.
  await signIn(page, await newGuest(page.request, like, changes));
  await expect(page.getByRole('heading', { name: 'Reasons to come up' })).toBeVisible();
}

/**
 * The name must match in full, and the first is taken where several cards bear it.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

async function openList(page: Page, section: string) {
  await page.getByRole('button', { name: `More >> ${section}` }).click();
  // Waiting for the way back keeps the next press from landing on the front page.
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
}

async function swipeLeft(page: Page, row: Locator) {
  const box = await row.boundingBox();
  if (!box) throw new Error('The row is not on the page');
  // Drags 110 pixels to the left, from 120 to 10 within the row, so the row must be wider than
  // 120. The steps give the page moves in between to follow, where a single jump might not count
  // as a swipe.
  await page.mouse.move(box.x + 120, box.y + 10);
  await page.mouse.down();
  await page.mouse.move(box.x + 10, box.y + 10, { steps: 8 });
  await page.mouse.up();
}

test('the front page has the cards, and the wallet bar serves the one in the middle', async ({ page }) => {
  await openHome(page);
  await expect(card(page, 'Valmora Points (VP) 12,500 VP AISHA RAHMAN')).toBeVisible();
  const topUp = page.getByRole('button', { name: 'Zin Top-Up' });
  // The points card is in the middle at first, and the wallet's button has nothing to serve until
  // the press below brings the wallet's card there.
  await expect(topUp).toBeDisabled();

  await page.getByText('350 ZC').click();
  await expect(topUp).toBeEnabled();
});

test('an offer leads to the stay search with its code', async ({ page }) => {
  await openHome(page);
  await openList(page, 'Reasons to come up');
  await card(page, '25% off, breakfast included').click();
  await page.getByText('Read more').click();
  await expect(page.frameLocator('iframe').getByText('Terms & Conditions')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByText('Book Now').click();
  // The code has travelled from the offer into the search without being typed.
  await expect(page.getByPlaceholder('Enter promo code')).toHaveValue('SUNNY25');
});

test('an offer’s rooms name their hotel, and all that is open follows a change of language', async ({
  page,
}) => {
  await openHome(page);
  await openList(page, 'Reasons to come up');
  await button(page, 'Wednesday night is on us').click();
  await page.getByText('Book Now').click();
  await button(page, 'Search').click();
  await expect(button(page, /^Tarrow Hotel Rate Calendar/)).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, /^Settings/).click();
  await button(page, 'Language').click();
  await page.getByRole('radio', { name: '中文' }).click();
  // The search and the offer were opened before the change and are still open under their tabs.
  // Both have to show the new language without being opened again, and so does the list behind the
  // offer.
  await page.getByRole('tab', { name: '预订' }).click();
  await expect(button(page, '搜索')).toBeVisible();
  await page.getByRole('tab', { name: '主页' }).click();
  await expect(page.getByRole('heading', { name: '周三这晚，我们请客' })).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByRole('heading', { name: '上山的理由' })).toBeVisible();
});

test('a list within a list opens its own page', async ({ page }) => {
  await openHome(page);
  await openList(page, 'Eat, drink, stay up late');
  await card(page, 'Roll up your sleeves').click();
  await expect(card(page, 'Noodle Workshop')).toBeVisible();
});

test('a members’ offer invites guests without a card to join', async ({ page }) => {
  await openHome(page, 'BEN');
  await card(page, 'A table in the clouds').click();
  await page.getByText('Book Now').click();
  const invitation = page.getByRole('alertdialog', { name: 'Not a member yet?' });
  // Declining must leave the guest on the offer, not send them away from it.
  await invitation.getByRole('button', { name: 'Cancel' }).click();
  await expect(invitation).toBeHidden();
  await expect(page.getByText('Book Now')).toBeVisible();
});

test('what was read or deleted in the inbox stays so', async ({ page }) => {
  await openHome(page);
  // An impatient press selects no texts, which the swipe below would drag along.
  await card(page, 'Inbox').dblclick();
  const survey = page.getByText('How was your stay?', { exact: true });
  await survey.click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /stay-survey\.html\?mid=CS\d{10}J$/);
  await page.getByRole('button', { name: 'Close' }).click();

  const coaster = page.getByText('The coaster takes a day off', { exact: true });
  // The swipe uncovers the button that deletes the message.
  await swipeLeft(page, coaster);
  await page.getByRole('button', { name: 'Delete' }).last().click();
  await expect(coaster).toBeHidden();

  // Listening starts before the press, so that a quick answer isn't missed.
  const refreshed = page.waitForResponse(/retrieveInboxMessages/);
  await page.getByRole('button', { name: 'Refresh' }).click();
  const { result } = await (await refreshed).json();
  // The engine's own list proves that the changes reached it: the coaster is gone, and only the
  // survey, which was opened, stands at 2.
  expect(result.map(({ _id, status }: Record<string, string>) => `${_id} ${status}`)).toEqual([
    'lights-opening 1',
    'digital-key 1',
    'stay-survey 2',
  ]);
  await expect(survey).toBeVisible();
  await expect(coaster).toBeHidden();
});

test('the front page does without the wallet and opens it on another try', async ({ page }) => {
  // Has to come before sign-in, during which the front page first asks for the wallet.
  await page.route('**/eWalletAdapterDEV/Auth', (route) => route.abort());
  await openHome(page);
  await expect(page.getByText("We'll be back shortly")).toBeVisible();

  // With the route still there, the retry would fail like the first try.
  await page.unroute('**/eWalletAdapterDEV/Auth');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Zin QR' })).toBeEnabled();
});

test('missing content is said, and the way back stays open', async ({ page }) => {
  const missing = { status: 404, body: 'Not found' };
  await page.route('**/home-screen.mobile.json', (route) => route.fulfill(missing));
  // openHome would wait in vain here, as its heading is part of the missing content. The points
  // show that the rest of the page still came.
  await signIn(page, await newGuest(page.request));
  await expect(page.getByText('12,500 VP')).toBeVisible();
  await page.unroute('**/home-screen.mobile.json');
  await page.getByRole('button', { name: 'Retry' }).click();

  // Now a single card's page is missing while the front page is whole, so closing the alert has to
  // lead back there.
  await page.route('**/skyhall.mobile.json', (route) => route.fulfill(missing));
  await card(page, 'Skyhall Indoor Park').click();
  const alert = page.getByRole('alertdialog', { name: 'Oops!' });
  await alert.getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Reasons to come up' })).toBeVisible();
});

test('an engine that lost the connection leaves the page ready for another try', async ({ page }) => {
  await openHome(page);
  // Cuts the connection only for the list of shows, which the booking asks for.
  await page.route('**/nodeGetShowList', (route) => route.abort());
  await card(page, 'Lights of the North').click();
  await page.getByText('Book Now').click();
  await page.getByRole('alertdialog', { name: 'Shows & Events' }).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Book Now')).toBeVisible();
});

test('the notice after sign-in shows once', async ({ page }) => {
  // The engine's real answer passes through with its status and headers. Only the flag for the
  // notice is switched on.
  await page.route('**/nodeInitAPI', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.apistatus.postLoginNotification.active = true;
    await route.fulfill({ response, json: answer });
  });
  await signIn(page, await newGuest(page.request));
  const notice = page.locator('iframe[src$="notice.html"]');
  await expect(notice.contentFrame().getByText('Beware of online survey scams')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();

  await page.reload();
  // The route outlives the reload, so the flag would still be on if asked for again. Waiting for
  // the heading matters, because a notice counts as hidden on a page that is still empty.
  await expect(page.getByRole('heading', { name: 'Reasons to come up' })).toBeVisible();
  await expect(notice).toBeHidden();
});

test('the keyboard can’t reach the tab below the open one', async ({ page }) => {
  await openHome(page);
  await page.getByRole('tab', { name: 'Booking' }).press('Enter');
  // The other tab has to be open before the check below means anything.
  await expect(page.getByRole('button', { name: 'MyCart' })).toBeVisible();
  // A hidden element takes no focus.
  await expect(page.getByText('12,500 VP')).toBeHidden();
});

test('members without a wallet see spent points leave their card', async ({ page }) => {
  await openHome(page, 'ELENA', { isAwayAtStart: false });
  await expect(page.getByText('3,200 VP')).toBeVisible();
  await card(page, 'My Rewards').click();
  await page.getByRole('button', { name: /^Available/ }).click();
  await page.getByRole('button', { name: /^Concert seat for 250 points/ }).click();
  await page.getByRole('button', { name: 'Redeem' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  // Going back by the tab loads nothing anew, so the card itself has to follow the redemption:
  // 3,200 - 250 = 2,950.
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByText('2,950 VP')).toBeVisible();
});
