/*
 * Checks the password rules one by one and against the validator.
 */
import { isValidEnhancedPassword } from '../text/validation';
import { PASSWORD_RULES } from './passwordRules';

it.each([
  ['', 'xxxxx'],
  ['Abc12#x', 'x....'],
  ['Abcd 12#', '....x'],
  ['Abcdé12#', '....x'],
  ['abcd123#', '..x..'],
  ['ABCD1234', '...xx'],
  ['Abcd123#', '.....'],
])('judges "%s" rule by rule, as the whole check does', (password, verdict) => {
  // One sign per rule in list order: "Abc12#x" has seven characters and fails only the first.
  expect(PASSWORD_RULES.map(({ isMet }) => (isMet(password) ? '.' : 'x')).join('')).toBe(verdict);
  expect(isValidEnhancedPassword(password)).toBe(verdict === '.....');
});
