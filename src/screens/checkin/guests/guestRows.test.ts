/*
 * Checks how a card holder becomes a guest row and how rows become the text for the hotel. Nothing
 * but today's date is needed from outside.
 */
import dayjs from 'dayjs';
import { NO_GUEST } from '../../../services/hotelSystem/memberGuest';
import { guestListText, guestOfCard, isOldEnough, stayingGuests } from './guestRows';

/**
 * Counted from today, so the cases don't go stale. Negative days move the birthday ahead:
 * bornAgo(19, -1) turns 19 tomorrow.
 */
const bornAgo = (years: number, days = 0) =>
  dayjs().subtract(years, 'year').subtract(days, 'day').format('DD/MM/YYYY');

// Nineteen is reached on the birthday itself, and a blank date passes.
it.each([
  [bornAgo(19), true],
  [bornAgo(19, -1), false],
  [bornAgo(18, 30), false],
  ['31/12/1899', false],
  ['', true],
])('lets someone born on %s check in: %s', (dob, isAllowed) => expect(isOldEnough(dob)).toBe(isAllowed));

/**
 * The quotation marks in the name would break a text that was put together without escaping.
 */
const card = {
  customerName: 'Mei "Lin" [Ong]',
  icPassportNo: 'P1',
  dateOfBirth: '17/05/1990',
  customerTitle: 'MS',
  nationality: 'MALAYSIA',
  country: 'MALAYSIA',
  state: 'SELANGOR',
  isCheckInDisabled: false,
  isBarred: false,
};

// Without a telephone on the card, the hotel's number isn't used either.
it('takes the number that the hotel has before that of the card', () => {
  const numberOf = (telephone?: string, contact?: string) => {
    const { countryCode, mobile_number } = guestOfCard('7', { ...card, telephone }, contact);
    return [countryCode, mobile_number];
  };
  expect(numberOf('+60125550101')).toEqual(['+60', '125550101']);
  expect(numberOf('+60125550101', '+6581234567')).toEqual(['+65', '81234567']);
  expect(numberOf(undefined, '+6581234567')).toEqual(['', '']);
});

it('sends the guests who stay, and their names as they are', () => {
  const main = guestOfCard('7', { ...card, telephone: '+60125550101' });
  const sent = JSON.parse(guestListText(stayingGuests([main, NO_GUEST])));
  expect(sent).toEqual([
    {
      titleCode: 'MS',
      lastName: 'Ong',
      firstName: 'Mei "Lin"',
      krxId: '7',
      icPassportNo: 'P1',
      dob: '17/05/1990',
      contactNo: '+60125550101',
      countryName: 'MALAYSIA',
      stateName: 'SELANGOR',
      isCompSuspended: '',
      isBarred: 'false',
    },
  ]);
});
