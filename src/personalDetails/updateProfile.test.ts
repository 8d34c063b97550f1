/*
 * Replaces the adapter's `sendRequest` with a spy that reports success, so the parameters of
 * `UPDATE_PROFILE` can be compared without a request going out.
 */
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { DETAIL_FIELDS, type Details } from './details';
import { UPDATE_PROFILE } from './updateProfile';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockResolvedValue({ success: true });

it("sends every detail under the service's name, and not the e-mail address", async () => {
  // Values such as "my dob" name their own field, so two values that change places are noticed.
  const details = Object.fromEntries(DETAIL_FIELDS.map((field) => [field, `my ${field}`])) as Details;
  const { dob: DOB, state: stateRegion, ...others } = details;
  const contacts = { oneId: '1', mobile: '+60123' };
  const form = { ...contacts, ...others, DOB, stateRegion, email: 'mei@example.com' };
  await UPDATE_PROFILE(form);
  expect(send).toHaveBeenCalledWith('updateProfile', { ...contacts, ...details });
});
