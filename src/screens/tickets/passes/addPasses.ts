/*
 * Turns the chosen pass and its holders into one request to the booking engine. passAddition fixes
 * the exchange rate and returns a function; when that is run, addPasses reads the member from the
 * store, the ids from the first rate row and the holders through toGuest. Names and document
 * numbers lose their outer blanks on the way.
 */
import { InsertAnnualPassDetail } from '../../../api/bookingEngine/addTickets';
import { GetLanguageId, shortDay } from '../../../api/bookingEngine/client';
import type { Addition } from '../../../booking/addToCart';
import { engineMember } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { readEngineDate } from '../../../utils/dates/bookingDates';
import { readRate } from '../ticketRates';
import type { AnnualPassDetailParams } from './params';
import type { AnnualPassHolder } from './passHolder';

/** The engine wants every field, also those that the form doesn't ask for. */
const toGuest = ({ firstName, lastName, email, phoneNumber, NRICPassportNumber }: AnnualPassHolder) => ({
  title: '',
  state: '',
  religion: '',
  phonenum: phoneNumber,
  nationality: '0',
  nric: NRICPassportNumber.trim(),
  lastname: lastName.trim(),
  holderid: '',
  guardianphone: '',
  guardianln: '',
  guardianid: '',
  guardianic: '',
  guardianfn: '',
  guardiandob: '',
  firstname: firstName.trim(),
  email,
  dob: '',
  country: '',
});

/** What puts annual passes with their holders into the cart. Call it when the guest presses. */
export function passAddition(params: AnnualPassDetailParams, holders: AnnualPassHolder[]): Addition {
  // Taken now and not inside the returned function, so that each run of the same addition sends
  // the same rate.
  const { exchangerate } = store.getState().home;
  return () => addPasses(params, holders, exchangerate);
}

function addPasses(
  { productId, ticketAgeGroup, tpscTime, tpscDuration }: AnnualPassDetailParams,
  holders: AnnualPassHolder[],
  exchangerate: string,
) {
  // Unlike the exchange rate, the member is read when the addition runs, so the request carries
  // the session of that moment.
  const { memberid, device_id, ocuid, cardtypeid, cardtypecode, nationalityid, otcsmid } = engineMember(
    store.getState(),
  );
  // The first row stands for the pass. askForHolders keeps only the rows with the PPRDID of the
  // chosen rate, so a caller with unfiltered rows could book another pass.
  const read = (member: string) => readRate(ticketAgeGroup[0], member);
  // '2027-03-05T00:00:00' is sent as '05/03/2027'; a day that can't be read is sent as an empty
  // text.
  const day = readEngineDate(read('dtShowDate'));
  // The holders travel as JSON text in a single field, and ticketno is counted from the same list,
  // so the two agree. For prhmdpmid1 the first value that isn't empty is taken: a row with just
  // prhmPMID1 '2' gives '2', and a row with neither gives '1'.
  return InsertAnnualPassDetail({
    guestInfo: JSON.stringify(holders.map(toGuest)),
    memberid,
    device_id,
    ocuid,
    cardtypeid,
    cardtypecode,
    nationalityid,
    otcsmid,
    exchangerate,
    language: GetLanguageId(),
    ticketno: holders.length,
    pid: productId,
    tpschTime: tpscTime,
    tpschDuration: tpscDuration,
    dtShowDate: day ? shortDay(day) : '',

    ProductID: read('ProductID'),
    ppid: read('PPID'),
    otcsppid: read('PPID'),
    pprdid: read('PPRDID'),
    ptqmid: read('PTQMID'),
    tpschid: read('TPSCHID'),
    sschcode: read('sschCode'),
    tpadid: read('TPADID'),
    OriginalOTCSID: read('OriginalOTCSID'),
    sttlDisplayDesc: read('tpttlDisplayDesc'),
    ppdValidNightQty: read('ppdValidNightQty'),
    prhmTierseq: read('prhmTierSeq'),
    prhmrate1: read('prhmRate1'),
    prhmrate2: read('prhmRate2'),
    prhmrate3: read('prhmRate3'),
    // Rates name the way to pay by either word.
    prhmdpmid1: read('prhmDPMID1') || read('prhmPMID1') || '1',
    prhmdpmid2: read('prhmDPMID2'),
    prhmdpmid3: read('prhmDPMID3'),
    prhmdcid1: read('prhmDCID1'),
    prhmdcid2: read('prhmDCID2'),
    prhmdcid3: read('prhmDCID3'),

    otcid: '0',
    otcrefno: '1',
    dcratequoteid: '0',
    dapid: '0',
    baseotcsmid: '0',
    isvoucher: 'false',
    ducode: '',
  });
}
