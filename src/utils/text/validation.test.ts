import {
  isSingaporeanIC,
  isValidEmail,
  isValidEnhancedPassword,
  isValidMemberId,
  isValidMobile,
  isValidPassport,
  isValidWebURL,
} from './validation';

it.each([
  [
    isValidEmail,
    ['a.b@example.com', '"quoted part"@example.com', 'a@[192.168.0.1]'],
    ['a.@example.com', 'a@example', 'a b@example.com', `${'a'.repeat(90)}@example.com`, null],
  ],
  [
    isValidMobile,
    [`+${'1'.repeat(16)}`, '1234567'],
    [`+${'1'.repeat(17)}`, '123456', '+60 123456789', '012-3456789'],
  ],
  [isValidMemberId, ['12', '1'.repeat(20)], ['1', '1'.repeat(21), '12a']],
  [isSingaporeanIC, ['S1234567D', 't1234567d'], ['A1234567D', 'S123456D']],
  [isValidPassport, ['A1234', 'a'.repeat(30)], ['A123', 'a'.repeat(31), 'A 12345']],
  [
    isValidWebURL,
    ['example.com', 'https://www.example.com/a/b_c.html?x=1'],
    ['https://example.com:80', 'https://example.com/a#b', 'example', 'javascript:alert(1)'],
  ],
  [
    isValidEnhancedPassword,
    ['Abcdef1@', 'Abcdefghijkl1-2'],
    ['Abcdefghijkl1-23', 'Abcdef1 @', 'Abcdef1@!', 'Abcdef1_', 'abcdef1@', 'Abcdefg@'],
  ],
])('%p accepts whole texts of its form only', (accepts, valid, invalid) => {
  expect(valid.filter((text) => !accepts(text))).toEqual([]);
  expect(invalid.filter((text) => accepts(text))).toEqual([]);
});
