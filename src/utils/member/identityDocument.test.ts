import { extractIdentityDocumentInfo } from './identityDocument';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 1) }));
afterEach(() => jest.useRealTimers());

it.each([
  ['050203145566', '050203-14-5566', new Date(2005, 1, 3)],
  ['240203145566', '240203-14-5566', new Date(1924, 1, 3)],
  ['901301145566', '901301145566', undefined],
  ['900231145566', '900231145566', undefined],
  ['900101-14-5566', '900101145566', undefined],
  ['A 123/45', 'A12345', undefined],
])('reads %s', (text, nricPassport, dobDate) => {
  expect(extractIdentityDocumentInfo(text)).toEqual({
    isMalaysianNRIC: Boolean(dobDate),
    nricPassport,
    ...(dobDate ? { dobDate } : {}),
  });
});
