/*
 * Books a stay over a night on which the guest's clocks go forward, and compares the cart with the
 * prices on the calendar. From 4 to 6 September is only 47 hours there, so counting whole days of
 * 24 hours would give one night instead of two.
 */
import { expect, test } from '@playwright/test';
import { bookRoom, expectTotal, openHotel, openRoom, openStaySearch } from './hotelSteps';

test.use({ timezoneId: 'America/Santiago' });

test('a guest whose clocks change at midnight pays for every night', async ({ page }) => {
  // Where the guest is, 5 September 2027 begins at one o'clock.
  await page.clock.install({ time: new Date('2027-08-28T15:00:00-04:00') });
  const day = (date: number) =>
    page
      .getByRole('button', { name: new RegExp(`^${date} September 2027(,|$)`) })
      .locator('visible=true')
      .last();
  await openStaySearch(page);
  await page.getByRole('button', { name: 'September 2027' }).click();
  await day(4).click();
  await day(6).click();
  await openHotel(page, 'Valmora Cirrane Hotel');
  await openRoom(page, /Superior Room.*Room only/);

  let total = 0;
  // The 6th is the day of leaving and costs nothing. A label such as "4 September 2027, 1,234"
  // splits at comma and space, which keeps 1,234 whole.
  for (const date of [4, 5]) {
    await expect(day(date)).toHaveAccessibleName(/, [\d,]+$/);
    const label = await day(date).getAttribute('aria-label');
    total += Number(label?.split(', ')[1].replaceAll(',', ''));
  }
  await bookRoom(page);
  await expect(page.getByText('No. of Nights').locator('..')).toContainText('2');
  await expectTotal(page, total, 'MYR');
});
