import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { UPDATE_PROFILE } from './updateProfile';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockResolvedValue({ success: true });

it("sends the profile form's fields under the service's names", async () => {
  const same = { oneId: '1', mobile: '+60123', firstName: 'MEI', lastName: 'ONG', nricPassport: 'P1' };
  const place = { nationality: 'CHINA', country: 'MALAYSIA' };
  await UPDATE_PROFILE({ ...same, ...place, DOB: '19900517', stateRegion: 'JOHOR' });
  expect(send).toHaveBeenCalledWith('updateProfile', {
    ...same,
    ...place,
    dob: '19900517',
    state: 'JOHOR',
  });
});
