/*
 * Checks for which profiles requiredProfileUpdate asks for an update, and that its return value
 * agrees with whether an alert was shown.
 */
import { systemAlert } from '../platform/systemAlert';
import { requiredProfileUpdate } from './bookingPrompts';

jest.mock('../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/**
 * Meets every condition, so each row below fails only by what it changes. Without `editableFields`
 * the function would return false before looking at the rest.
 */
const complete = {
  editableFields: ['email'],
  email: 'a@example.com',
  emailVerified: 2,
  firstName: 'Mei',
  lastName: 'Tan',
  dob: '19900101',
  nationality: 'MALAYSIA',
  nricPassport: 'A12345',
  country: 'MALAYSIA',
};

it.each([
  ['a complete profile', complete, false, false],
  ['a rewards-card holder', { ...complete, email: '', linkedKRX: 1 }, false, false],
  ['a room without a date of birth', { ...complete, dob: '' }, false, true],
  ['a ticket without a date of birth', { ...complete, dob: '' }, true, false],
  ['a ticket with an unverified address', { ...complete, emailVerified: 1 }, true, true],
])('%s', (_case, profile, forBooking, isAsked) => {
  // The rows share one mock, so calls from an earlier row would spoil the count.
  jest.mocked(systemAlert).mockClear();
  expect(requiredProfileUpdate(profile, forBooking)).toBe(isAsked);
  expect(systemAlert).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});
