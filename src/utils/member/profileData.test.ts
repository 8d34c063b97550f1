import { formatProfileData, getMobileDetail } from './profileData';

it.each([
  ['+60123456789', '+60', '123456789'],
  ['+18095551234', '+1809', '5551234'],
  ['+12025551234', '+1', '2025551234'],
  ['0123456789', undefined, undefined],
])('splits %s', (full, countryCode, number) => {
  expect(getMobileDetail(full)).toEqual({ full, ...(countryCode ? { countryCode, number } : {}) });
});

it('reads the marked telephone and address', () => {
  const profile = formatProfileData({
    CUSTOMERPROFILE: {
      CustomerName: 'Mei [Tan]',
      PreferredLanguage: 'EN',
      Telephones: {
        Telephone: [
          { TelNumber: ['+6011111111'], BestNumberFlag: ['0'] },
          { TelNumber: ['+60122222222'], BestNumberFlag: ['1'] },
        ],
      },
      Addresses: { Address: [{ City: ['Ipoh'], PostCode: ['30000'], CorrespondenceFlag: ['1'] }] },
    },
  });
  expect(profile).toMatchObject({
    customerName: 'Mei [Tan]',
    preferredLanguage: 'en',
    DISABLE_CHECKIN: false,
    telephoneNumber: { countryCode: '+60', number: '122222222' },
    address: { address1: '', city: 'Ipoh', postalCode: '30000' },
  });
});

it('leaves telephone and address empty without entries', () => {
  const profile = formatProfileData({ CUSTOMERPROFILE: { Telephones: {}, Addresses: {} } });
  expect(profile).toMatchObject({ telephoneNumber: { full: '' }, address: { city: '' } });
  expect(formatProfileData(undefined)).toEqual({});
});
