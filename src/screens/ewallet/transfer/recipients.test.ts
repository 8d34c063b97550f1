/*
 * Checks the pure helpers that prepare contact numbers, filter users by name and pick a picture.
 */
import { Images } from '../../../theme/images';
import { avatarOf, numbersOf, usersNamed } from './recipients';

it('asks about the first number of each contact that has a name and a number', () => {
  const contacts = [
    { givenName: 'Mei', phoneNumbers: ['012-555 01', '03 555'] },
    { givenName: '', phoneNumbers: ['1'] },
    { givenName: 'Tom', phoneNumbers: [] },
    { givenName: 'Ana', phoneNumbers: ['+60 13'] },
  ];
  expect(numbersOf(contacts)).toBe('012-555 01,+60 13');
});

it('finds users by any part of their name', () => {
  // The second user has no name: it must not break the search, and matches only an empty text.
  const users = [{ id: '1', name: 'HANA SATO' }, { id: '2' }];
  expect(usersNamed(users, 'sat')).toEqual([users[0]]);
  expect(usersNamed(users, '')).toEqual(users);
});

it('shows a picture without its written line breaks, and a placeholder for none', () => {
  // The doubled backslashes put a written-out \n and \t into the text, not real control
  // characters.
  expect(avatarOf({ id: '1', picture: 'iVBORw0\\nKGgoAA\\t' })).toEqual({
    uri: 'data:image/png;base64,iVBORw0KGgoAA',
  });
  // Ten characters are still too few, as a picture needs more than ten.
  expect(avatarOf({ id: '1', picture: '1234567890' })).toBe(Images.dummyProfile);
});
