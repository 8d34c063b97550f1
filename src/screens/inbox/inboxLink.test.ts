/*
 * Checks which links a message may open and that the card id goes to the form host alone, not to
 * addresses that merely resemble it.
 */
import { inboxLink } from './inboxLink';

jest.mock('../../config/buildConfig', () => ({ BuildConfig: { WEB_FORM_HOST: 'forms.example.com' } }));

// The id is filled up to ten digits: 10045821 becomes 0010045821.
it.each([
  ['https://forms.example.com/stay', '10045821', 'https://forms.example.com/stay?mid=CS0010045821J'],
  ['https://forms.example.com/stay', null, 'https://forms.example.com/stay'],
  ['https://other.example.org/forms.example.com', '10045821', 'https://other.example.org/forms.example.com'],
  ['https://forms.example.com.evil.org/stay', '10045821', 'https://forms.example.com.evil.org/stay'],
  ['https://myforms.example.com/stay', '10045821', 'https://myforms.example.com/stay'],
  ['javascript:alert(1)', '10045821', ''],
  [undefined, '10045821', ''],
])('opens %s for the card %s as "%s"', (link, cardId, address) => {
  expect(inboxLink(link, cardId)).toBe(address);
});
