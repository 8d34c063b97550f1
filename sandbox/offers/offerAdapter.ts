/*
 * Answers the app's calls about offers and vouchers by turning catalogue entries and held vouchers
 * into records with the service's field names. Listing and redeeming both start from `offersOf`,
 * which leaves out events the member already has a voucher for. `IssueVoucher` checks the refusals
 * first, then takes the points, then issues; the new vouchers carry the event, so the same offer
 * is gone from the next call. What was issued shows up in the inquiries, which read the same lists
 * through `vouchersOf`.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Adapter, type Answer, type Call, ok, type Procedure, refuse } from '../adapter';
import { changePoints, type Member } from '../members/members';
import { type Benefit, type Offer, offers } from './catalogue';
import {
  dayAndTime,
  endOfDay,
  issueVouchers,
  offersOf,
  resetVouchers,
  voucherRecord,
  vouchersOf,
} from './vouchers';

type Fields = Record<string, unknown>;

/**
 * `more` is spread last, so a field it works out for the member replaces one of the same name
 * above.
 */
const entitlement = (member: Member, offer: Offer): Fields => ({
  EventTypeCode: offer.type,
  CategoryId: offer.category,
  AdditionalInfo: offer.info[0],
  ChAdditionalInfo: offer.info[1],
  Description: offer.title[0],
  ChDescription: offer.title[1],
  BenefitSelection: offer.choice ? 'Y' : 'N',
  NoOfBEnefitSelection: String(offer.choice ?? 0),
  EndDate: dayAndTime(endOfDay(offer.days)),
  EndDateInFormat: endOfDay(offer.days).toISOString(),
  EventCode: offer.event,
  ImageFileName: offer.picture,
  ...offer.more?.(member),
});

const benefitRecord = ({ event }: Offer, { code, text, condition }: Benefit): Fields => ({
  PromotionBenefitCode: code,
  EventCode: event,
  PromotionBenefitDesc: text[0],
  PromotionBenefitChDesc: text[1],
  Condition: condition[0],
  ConditionCh: condition[1],
  VoucherValidity: '30 DAYS FROM THE DATE OF ISSUANCE',
});

/** The service's XML as records: every value in a list of its own, unless it is one already. */
const inLists = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map((item) => inLists(item as Fields)) : [value],
    ]),
  );

const FindEntitlementsMobile: Procedure = ({ member, params }) => {
  const found = offersOf(member);
  if (found.length === 0) return ok();
  // Benefits belong to events, which offers may share.
  const events = found.filter(
    ({ event }, index) => found.findIndex((other) => other.event === event) === index,
  );
  // Each offer gets its entry in PEList, but of offers that share an event just the first gives
  // its benefits to PBList, or they would be listed twice.
  const lists = {
    PEList: [{ Response: found.map((offer) => inLists(entitlement(member, offer))) }],
    PBList: [
      {
        Response: events.flatMap((offer) =>
          (offer.benefits ?? []).map((benefit) => inLists(benefitRecord(offer, benefit))),
        ),
      },
    ],
  };
  return ok(params.earnVP ? { FindEarnNRedeemEntitlements: lists } : { FindPromotionEntitlements: lists });
};

/** Several vouchers come in a list, a single one comes as it is, and without any the element is empty. */
function voucherInquiry(member: Member, isUsed: boolean) {
  const records = vouchersOf(member)
    .filter((voucher) => voucher.isUsed === isUsed)
    .map(voucherRecord);
  const VoucherInquiry = records.length ? { EVoucher: records.length === 1 ? records[0] : records } : '';
  return { Inquiry: { EVoucherInquiry: { VoucherInquiry } } };
}

/**
 * The first reason that applies is the one told. The pair's order matters: `IssueVoucher` picks
 * the text by index, 0 for English and 1 for Chinese.
 */
function refusalOf(member: Member, offer: Offer | undefined): [english: string, chinese: string] | undefined {
  if (!offer) return ['This offer has been redeemed already.', '此优惠已兑换。'];
  // Days count from today: 0 still runs until tonight, -1 ended last night.
  if (offer.days < 0) return ['This offer has expired.', '此优惠已过期。'];
  if (offer.isGone) return ['All vouchers of this offer have been given away.', '此优惠的礼券已全部派完。'];
  const { isActive, EarnPointValue, EarnedPoints } = offer.more?.(member) ?? {};
  // Compared as numbers, because as texts '90' would not be less than '200'. Earning exactly the
  // required points is enough.
  if (offer.type === 'EarnVP' && (!isActive || Number(EarnedPoints) < Number(EarnPointValue)))
    return ['You have not earned enough points for this offer yet.', '您赚取的积分尚不足以兑换此优惠。'];
  if (member.points < (offer.price ?? 0)) return ['You do not have enough points.', '您的积分不足。'];
  return undefined;
}

const issueAnswer = (code: string, description: string): Answer => {
  const inData = (text: string) => ({ xmlns: '', CDATA: text });
  const Status = { StatusCode: inData(code), StatusDescription: inData(description) };
  return { success: true, IssueVoucherResponse: { IssueVoucherResult: { IssueVoucher: { Status } } } };
};

const IssueVoucher: Procedure = ({ member, params, language }) => {
  const offer = offersOf(member).find(({ event }) => event === params.eventCode);
  const refusal = refusalOf(member, offer);
  // `refusalOf` has a reason whenever the offer is missing; testing `offer` again just lets the
  // compiler know that it exists below.
  if (refusal || !offer) return issueAnswer('1', refusal?.[language === 'zh' ? 1 : 0] ?? '');
  // Comes after all refusals, so a refused call costs nothing. A price of 50 is passed on as -50,
  // and a free offer skips this step.
  if (offer.price) changePoints(member, -offer.price, offer.title[0]);
  // 'A,B' becomes ['A', 'B']. If no code in the list belongs to the offer, `issueVouchers` gives
  // the first benefits instead.
  issueVouchers(member, offer, (params.strPBCodeList ?? '').split(','));
  return issueAnswer('0', 'OK');
};

/**
 * The path is built from the catalogue's entry, not from the name in the call, so a name that no
 * offer has is refused before the disk is touched.
 */
const DownloadImageFileByFileName = ({ params }: Call): Answer => {
  const picture = offers.find(({ picture }) => picture === params.fileName)?.picture;
  if (!picture) return refuse('No such picture', '找不到图片');
  const file = readFileSync(join(__dirname, '../pictures/offers', picture));
  return ok(undefined, { imageString: file.toString('base64') });
};

/** The voucher service: what a member may redeem, has redeemed and has used. */
export const offerAdapter: Adapter = {
  name: 'offerWalletAdapter',
  procedures: {
    FindEntitlementsMobile,
    EVoucherInquiry: ({ member }) => ({
      success: true,
      EVoucherInquiryResponse: voucherInquiry(member, false),
    }),
    // Unlike the inquiry above, which succeeds with an empty element, the history refuses when
    // nothing has been used.
    EVoucherInquiryHistory: ({ member }) =>
      vouchersOf(member).some(({ isUsed }) => isUsed)
        ? { success: true, EVoucherInquiryHistoryResponse: voucherInquiry(member, true) }
        : refuse('No record found', '找不到记录'),
    IssueVoucher,
    DownloadImageFileByFileName,
  },
  reset: resetVouchers,
};
