/*
 * Checks what api.ts finally hands to the adapter, by spying on sendRequest beneath the whole
 * chain of calls. Nothing goes over the network, and the tests judge by the recorded fields.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import * as dialogs from '../../services/failureDialog';
import { transactionPaymentService, updatePaymentStatus, VerifyEcashPin } from './api';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const showFailureDialog = jest.spyOn(dialogs, 'showFailureDialog').mockReturnValue(undefined);
/**
 * The fields are the second argument of sendRequest; at(-1) picks the latest call, so it must be
 * read before the next one is made.
 */
const lastFields = () => send.mock.calls.at(-1)?.[1] as Record<string, unknown>;

// The reset also clears the count of calls, on which the PIN test relies.
beforeEach(() => void send.mockReset().mockResolvedValue({ success: true }));

it('reports a payment in the words of each system', async () => {
  const payment = {
    ccName: 'FARID',
    ccNo: '',
    bankName: 'Example Bank',
    paymentSuccess: '1',
    authorizationCode: '77',
  } as const;
  // These fields bear the same name in both reports. Bank, country and error do not: s_bankname,
  // s_country and error for the books, sBankName, sCountry and failureReason for the cashless
  // system.
  const shared = { ccName: 'FARID', ccNo: '', paymentSuccess: '1', authorizationCode: '77' };

  const charge = { transactionId: 'T1', referenceNo: 'FT1', amount: 1000, paymentPurpose: 'CMTS' } as const;
  await updatePaymentStatus(charge, payment);
  // toEqual compares the whole record: the missing error has to arrive as an empty text, and
  // loginSessionId is there although the functions of api.ts do not set it.
  expect(lastFields()).toEqual({
    ...charge,
    ...shared,
    s_bankname: 'Example Bank',
    s_country: 'MALAYSIA',
    error: '',
    loginSessionId: null,
  });

  const topUp = {
    transactionId: 'FT1',
    transactionToken: 'secret',
    ipayTransactionId: 'T1',
    cardId: '2003',
    topUpAmount: 1000,
  };
  await transactionPaymentService(topUp, payment);
  expect(lastFields()).toEqual({
    ...topUp,
    ...shared,
    sBankName: 'Example Bank',
    sCountry: 'MALAYSIA',
    failureReason: '',
    loginSessionId: null,
  });
});

it('sends a PIN as cipher text, and a blank one not at all', async () => {
  await VerifyEcashPin('2003', '2468');
  // Only the form is checked, 32 hex digits, so the PIN cannot have gone out as typed.
  expect(lastFields()).toMatchObject({ ecashPin: expect.stringMatching(/^[0-9a-f]{32}$/) });
  // For the blank PIN the encryption answers with a code other than 200, and VerifyEcashPin shows
  // its message and returns undefined. The one call counted below is that of the first PIN.
  expect(await VerifyEcashPin('2003', '  ')).toBeUndefined();
  expect(send).toHaveBeenCalledTimes(1);
  expect(showFailureDialog).toHaveBeenCalledWith('input is empty');
});
