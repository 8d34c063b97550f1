/*
 * Builds the recorded profile of one member as a single row, not a list of rows. The names have no
 * prefix, yet each value of a row still stands in a one-element list, nested rows included: the
 * town is at `result.Addresses[0].Address[0].City[0]`. Address, identity document, telephone and
 * flags are rows from the same helper, placed inside the outer one. Three plain fields are added
 * beside the usual envelope.
 */
import { sampleAnswer, sampleRow } from './engineAnswer';

/**
 * Stands twice in the answer: in a list as `CustomerID`, and as the plain text `id` at the top.
 */
const CARD_ID = '10042';
/**
 * Shared by `ICPassportNo` and the identity document, so that the two agree.
 */
const IDENTITY_NUMBER = '900115-00-0042';

/**
 * Each entry becomes a row with `Name` and `Value`, such as BIZ with NA. `PDPS` is also a field of
 * the profile itself and is read from here, which keeps both the same.
 */
const FLAGS = {
  BIZ: 'NA',
  BNAT: 'MY',
  PDPS: 'Y00000',
  UGMA: 'NA',
  IND: '1. OTHERS',
  MUSL: 'NA',
  PCM: '1. E-MAIL',
  POSI: '2. STAFF',
};

/**
 * The profile of a card holder, from the member system. The profile that the app reads has the same names, but plain
 * texts at the top.
 */
export const SETTING_DETAILS = {
  ...sampleAnswer(
    sampleRow(
      '',
      {
        CustomerTitle: 'MR',
        ICPassportNo: IDENTITY_NUMBER,
        NotesComments: 'ONLINE APPLICATION',
        CustomerID: CARD_ID,
        Gender: 'M',
        PreferredLanguage: 'EN',
        CustomerCurrency: 'MYR',
        CustomerName: '[SAMPLE] GUEST',
        PDPS: FLAGS.PDPS,
        DateOfBirth: '15/01/1990',
        EmailAddress: 'guest@example.com',
        ICPassportCountry: 'MALAYSIA',
        ICPassportType: 'I',
        CustomerTypeCode: 'SSU',
        Addresses: {
          Address: [
            sampleRow('', {
              AddressDescription: 'HOME_APP',
              State: 'SELANGOR',
              Address1: '1 SAMPLE ROAD',
              Address2: 'SAMPLE GARDENS',
              Address3: '',
              City: 'SAMPLE TOWN',
              PostCode: '10000',
              Country: 'MALAYSIA',
              CorrespondenceFlag: '1',
            }),
          ],
        },
        PreferenceFlags: {
          PreferenceFlag: Object.entries(FLAGS).map(([Name, Value]) => sampleRow('', { Value, Name })),
        },
        IdentityDocuments: {
          IdentityDocument: [
            sampleRow('', {
              IdPriIdFlag: '1',
              IdDocNo: IDENTITY_NUMBER,
              IdIssAuth: 'MALAYSIA',
              IdTypeCode: 'IC',
            }),
          ],
        },
        Telephones: {
          Telephone: [
            sampleRow(
              '',
              { TelDescription: 'HP_APP', TelNumber: '+60100000042' },
              { '1': 'BestNumberFlag BestSMSNumberFlag' },
            ),
          ],
        },
      },
      {
        '': 'ErrorDescription BusinessEmployer',
        '0': `TelephoneStatus EmailStatus CompOverDraftLimit NotesCommentsBufferSize AddressStatus ReturnCode
          RecordActualFlag CustEntryDeposit PrincipalCustomerID ErrorCode`,
      },
    ),
    8772,
  ),
  msg: 'success',
  update_status: 1,
  id: CARD_ID,
};
