/*
 * Sample answers for paying a booking: a payment request that went through, one that was refused,
 * a status update and the currency details. `paymentAnswer` joins the request's fields with an
 * `outcome`, and both payment samples go through it, so they differ in their values and not in
 * their shape. The rows come from `sampleRow`, which takes single values by field name and, for
 * values that repeat, the value with the names of its fields.
 */
import { sampleAnswer, sampleRow, XML_INSTANCE } from './engineAnswer';

/**
 * Stands under `$` in the payment answers, but under `#` in the answer to the status update.
 */
const NAMESPACE = { xmlns: 'http://engine.resort.example/' };
const CONTRACT = { $: { 'xmlns:a': 'eComm.B2C.DataContract', 'xmlns:i': XML_INSTANCE } };

/**
 * Gives a list with one row, ready to be used as `dicReturnError`. The refusal has '-1' as its
 * return code and the other two samples have '0'; the error code can be '0' or empty when nothing
 * was refused, so it alone is a poor test.
 */
const outcome = (ErrorCode: string, ReturnCode: string, ErrorMessage = '') => [
  { ...CONTRACT, ...sampleRow('a:', { ErrorCode, ErrorMessage, ReturnCode }) },
];

/**
 * Wraps `detail` in a list itself but takes `dicReturnError` as it is, since `outcome` has made
 * the list already.
 */
const paymentAnswer = (detail: ReturnType<typeof sampleRow>, dicReturnError: ReturnType<typeof outcome>) => ({
  $: NAMESPACE,
  GetPaymentRequestDetail_MobileResult: [{ ...CONTRACT, ...detail }],
  dicReturnError,
});

/**
 * Field names in one string, empty in both payment answers. The refusal adds to this list the
 * names that lose their value there.
 */
const UNUSED = 'BackendURL Fixpaymentid LANG MPARAM1 Paymode Promocode Remark';
/**
 * Has a query already, so a further parameter must be added with `&`, as `ResponseURL` does.
 */
const CAPTURE_PAGE = 'https://engine.resort.example/capture?lang=en';

/** Of "nodeDoOtherPayment": the booking's reference, and what to pay. */
export const DO_OTHER_PAYMENT_JSON = {
  result: paymentAnswer(
    sampleRow(
      'a:',
      {
        AMOUNT: '100.00',
        Application: 'MB',
        MREF4: '1.0000',
        OTCID: '6114270',
        ProdDesc: 'Resort booking',
        RETURN_URL: CAPTURE_PAGE,
        ResponseURL: `${CAPTURE_PAGE}&name=Sample+Guest`,
        UserContact: '0100000042',
        Xfield1: '5',
        _PaymentURL: 'https://engine.resort.example/pay',
      },
      {
        '': UNUSED,
        '5=100.00': 'MREF1 MREF3',
        MYR: 'CURRENCYCODE Currency MREF5',
        '10042105AD': 'RefNo MERCHANT_TRANID',
        'guest@example.com': 'CUSTEMAIL UserEmail',
        'Sample Guest': 'CUSTNAME UserName',
      },
    ),
    outcome('0', '0'),
  ),
};

/** A refusal shows in `success`, and in the reference that is missing. */
export const DO_OTHER_PAYMENT_FAILED_JSON = {
  ...sampleAnswer(
    paymentAnswer(
      sampleRow(
        'a:',
        {},
        {
          '': `${UNUSED} Application CURRENCYCODE CUSTEMAIL CUSTNAME Currency MERCHANT_TRANID MREF1 MREF3 MREF4 MREF5
            ProdDesc RETURN_URL RefNo ResponseURL UserContact UserEmail UserName Xfield1 _PaymentURL`,
          '0': 'AMOUNT OTCID',
        },
      ),
      outcome(
        'er0000021',
        '-1',
        'Sorry, you have exceeded the maximum number of rooms/tickets allowed to be booked on the selected date',
      ),
    ),
    6669,
  ),
  success: false,
};

/** Of "nodeUpdateBookingStatus". */
export const UPDATE_BOOKING_STATUS_JSON = sampleAnswer(
  { '#': NAMESPACE, UpdateStatus_MResult: ['false'], dicReturnError: outcome('', '0') },
  5510,
);

/** Of "GetCurrencyCode". */
export const CURRENCY_DETAILS = {
  success: true,
  result: [
    sampleRow('a:', {
      DCID: '1',
      ErrorCode: '0',
      ErrorDescription: '',
      dcCode: 'MYR',
      dcMyrExchangeRate: '1.0000',
      dcRateQuoteID: '0',
      dclDisplayDesc: 'Malaysian Ringgit',
      paymentid: '2',
      DPMID: '1',
    }),
  ],
};
