/*
 * Checks the shape of the month grid for months that begin or end at awkward places, and that each
 * cell's date agrees with its day number.
 */
import { layOutMonth } from './monthGrid';

const JANUARY = 0;
const SEPTEMBER = 8;

// April 2023 has six blanks before its 30 days, and 36 cells need six rows; February 2026 fills 28
// cells with none left over.
it.each([
  // month, year, Monday first, column of the 1st, rows
  ['begins on a Saturday, 30 days', 3, 2023, false, 6, 6],
  ['begins on a Sunday', SEPTEMBER, 2024, false, 0, 5],
  ['begins on a Sunday, weeks from Monday', SEPTEMBER, 2024, true, 6, 6],
  ['fills four rows exactly', 1, 2026, false, 0, 4],
  ['leap February', 1, 2024, false, 4, 5],
  ['ordinary January', JANUARY, 2025, false, 3, 5],
])('%s', (_, currentMonth, currentYear, startFromMonday, firstColumn, rows) => {
  const grid = layOutMonth({ currentMonth, currentYear }, startFromMonday);
  // Blanks are dropped, as their dates repeat the nearest real day.
  const days = grid.flat().filter((cell) => cell.day !== null);

  expect(days[0].column).toBe(firstColumn);
  expect(grid).toHaveLength(rows);
  expect(days.map((cell) => new Date(cell.date).getDate())).toEqual(days.map((cell) => cell.day));
  expect(days).toHaveLength(new Date(currentYear, currentMonth + 1, 0).getDate());
});
