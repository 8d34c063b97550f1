/*
 * Keeps the main guest and the sharer in the store, filled by the hotel's answers or by what the
 * guest enters. When the refresh flag goes up, a load asks whether the member has a room already;
 * if not, it fetches the registered guests, makes the member the main guest where the rows allow
 * it, and looks up the sharer by card number. Searches and edits write through the same function
 * as the load. Requests can overlap, so each kind has its own marker that tells an outdated answer
 * from the latest.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GUEST_TYPE } from '../../../constants/checkinCodes';
import { systemAlert } from '../../../platform/systemAlert';
import { isUnanswered } from '../../../services/hotelSystem/client';
import {
  GET_CHECKIN_STATUS,
  GET_GUEST_DETAIL,
  GET_GUEST_INFO,
  type PmsGuestRow,
  SET_GUEST_INFO,
  SET_IS_MAIN_GUEST,
} from '../../../services/hotelSystem/guests';
import { guestOfMember, hotelIdOf, NO_GUEST } from '../../../services/hotelSystem/memberGuest';
import { SET_REFRESH_PAGE } from '../../../services/hotelSystem/reservation';
import type { CheckinGuest } from '../../../store/checkinRecords';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { isValidMobile } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { guestOfCard, isOldEnough, twoGuests } from './guestRows';
import { tellFailure } from './tellFailure';

/**
 * Positions in the pair that twoGuests gives, and in the list that is stored.
 */
const MAIN = 0;
const SHARER = 1;
export type GuestIndex = typeof MAIN | typeof SHARER;

/**
 * For code that runs after an await: the guests of the last render may be out of date by then.
 */
const presentGuests = () => twoGuests(store.getState().checkin.guestInfo);

/** The guests of the stay that is being checked in, and what can be changed about them. */
export function useGuests() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const guests = twoGuests(useAppSelector(({ checkin }) => checkin.guestInfo));
  /** The member has a room here already, or the hotel refused the guests: the main guest is someone else. */
  const [needsMainGuest, setNeedsMainGuest] = useState(false);
  // Kept apart from needsMainGuest, which a refusal by the hotel raises too: only a room of the
  // member's own bars the member's number in a search.
  const [hasOtherRoom, setHasOtherRoom] = useState(false);
  const hasMainGuest = useAppSelector(({ checkin }) => checkin.isMainGuest);
  const [searching, setSearching] = useState<GuestIndex>();
  // One marker per row, so that a search for the sharer doesn't outdate a running one for the main
  // guest.
  const beginLoad = useLatestOnly();
  const beginMainSearch = useLatestOnly();
  const beginSharerSearch = useLatestOnly();
  /** Who shares the room is the guest's word: it counts more than the hotel's that was asked for before. */
  const beginSharerChoice = useLatestOnly();

  // Replaces one guest and takes the other from the store as it is now, so that two lookups ending
  // one after the other don't undo each other. Touching the sharer also outdates the choice that a
  // running load holds, and the load then leaves the sharer alone.
  function put(index: GuestIndex, guest: CheckinGuest) {
    if (index === SHARER) beginSharerChoice();
    const [main, sharer] = presentGuests();
    SET_GUEST_INFO(dispatch, index === MAIN ? [guest, sharer] : [main, guest]);
  }

  /** Leaves the number that was searched for, so that the guest sees which one it was. */
  function empty(index: GuestIndex, user_id = '') {
    put(index, { ...NO_GUEST, user_id });
    if (index === MAIN) SET_IS_MAIN_GUEST(dispatch, false);
  }

  // Makes the member the main guest. A member who is already the sharer, is barred from check-in
  // or is too young gets an alert, and the guests stay as they were.
  function selectMember() {
    const { user } = store.getState();
    const [held, sharer] = presentGuests();
    const guest = guestOfMember(user);
    if (sharer.user_id === guest.user_id && sharer.id_no === guest.id_no)
      return systemAlert(t('check_in_duplicated_user_error1'), t('check_in_duplicated_user_error2'));
    if (isTrue(user.customerdetails.DISABLE_CHECKIN))
      return systemAlert(t('alert_error_text'), t('check_in_krx_card_type_error2'));
    if (!isOldEnough(guest.dob))
      return systemAlert(t('alert_error_text'), t('check_in_krx_age_limit_error2'));
    // A number that was typed stays when the guests are loaded again.
    const { countryCode, mobile_number, phoneErrorMessage } = held;
    // False for another guest, and spreading false adds nothing: the typed number survives only if
    // the member was in this row before.
    const typed = held.user_id === guest.user_id && { countryCode, mobile_number, phoneErrorMessage };
    put(MAIN, { ...guest, ...typed });
    SET_IS_MAIN_GUEST(dispatch, true);
  }

  // Finds a member by number and puts the result into the row. A refused or failed search leaves
  // only the number there, and for the main guest it also lowers the main guest flag.
  async function lookUp(index: GuestIndex, memberId: string, contactNumber?: string) {
    const other = presentGuests()[index === MAIN ? SHARER : MAIN];
    // A row with a bare number and no id_no doesn't count as a duplicate, so a number that failed
    // in one row can still be searched for in the other.
    if (other.user_id === memberId && other.id_no)
      return systemAlert(t('check_in_duplicated_user_error1'), t('check_in_duplicated_user_error2'));
    const isCurrent = index === MAIN ? beginMainSearch() : beginSharerSearch();
    // Holds one row only. If the main guest (0) is being searched for and a search for the sharer
    // (1) starts, it becomes 1; the end of the first search then finds 1, not 0, and leaves it.
    setSearching(index);
    const refuse = (title: string, message: string) => {
      empty(index, memberId);
      systemAlert(title, message);
    };
    try {
      const member = await GET_GUEST_DETAIL(memberId);
      if (!isCurrent()) return;
      // Card type and age are checked for the main guest only; a sharer is taken over without
      // them.
      if (index === MAIN && member.isCheckInDisabled)
        refuse(t('alert_error_text'), t('check_in_krx_card_type_error1'));
      else if (index === MAIN && !isOldEnough(member.dateOfBirth))
        refuse(t('alert_error_text'), t('check_in_krx_age_limit_error1'));
      else {
        put(index, guestOfCard(memberId, member, contactNumber));
        if (index === MAIN) SET_IS_MAIN_GUEST(dispatch, true);
      }
    } catch (error) {
      if (!isCurrent()) return;
      empty(index, memberId);
      // Only a request without an answer gets a retry. It repeats the same search, contact number
      // included.
      tellFailure(error, isUnanswered(error) ? () => lookUp(index, memberId, contactNumber) : undefined);
    }
    // The other guest may still be looked up.
    setSearching((shown) => (shown === index ? undefined : shown));
  }

  /** Takes over whom the hotel has registered for the stay. */
  function takeOver(rows: PmsGuestRow[], isSharerOpen: () => boolean) {
    const { user } = store.getState();
    // A main guest without a rewards card has no number there.
    const ownNumbers = [hotelIdOf(user), user.customerdetails.customerID || ''];
    // Empty numbers match each other: if customerID is empty, the list holds '', and an MG row
    // without a number counts as the member's. With a customerID and a hotel id, such a row
    // doesn't.
    const isOwn = ({ GuestType, KRXNumber }: PmsGuestRow) =>
      GuestType === GUEST_TYPE.OG || (GuestType === GUEST_TYPE.MG && ownNumbers.includes(KRXNumber || ''));
    if (rows.length === 0 || rows.some(isOwn)) selectMember();
    else if (!presentGuests()[MAIN].user_id)
      systemAlert(t('err_check_in_ineligible1'), t('err_check_in_ineligible2'));
    // If several rows are of type TW, the last one counts.
    const sharer = rows.findLast(({ GuestType }) => GuestType === GUEST_TYPE.TW);
    // Who has no rewards card can't be looked up.
    if (sharer?.KRXNumber && isSharerOpen()) void lookUp(SHARER, sharer.KRXNumber, sharer.ContactNumber);
  }

  async function load() {
    // Lowered first, because the effect below runs only when the flag changes: left up, the next
    // request to refresh would go unnoticed.
    SET_REFRESH_PAGE(dispatch, false);
    const { checkinRoomData: stay, updateGuestError } = store.getState().checkin;
    if (!stay) return;
    // Whoever was named since the refusal stays.
    if (updateGuestError) return setNeedsMainGuest(true);
    const isCurrent = beginLoad();
    // Taken before the first await, so that a sharer who is named or removed while the hotel
    // answers outdates it.
    const isSharerOpen = beginSharerChoice();
    try {
      const ownId = hotelIdOf(store.getState().user);
      const { isCheckedIn } = await GET_CHECKIN_STATUS(ownId, stay.PropertyCode);
      if (!isCurrent()) return;
      const [main] = presentGuests();
      setNeedsMainGuest(isCheckedIn);
      setHasOtherRoom(isCheckedIn);
      // The member can't be the main guest of a second room, so the flag stays up only for someone
      // else who was fully found: a main guest with an id_no and another number than the member's.
      if (isCheckedIn) return SET_IS_MAIN_GUEST(dispatch, main.id_no !== '' && main.user_id !== ownId);
      // A refusal counts as no registered guests, and takeOver then selects the member. Without an
      // answer the error goes on to the outer catch, which offers to load again.
      const rows = await GET_GUEST_INFO(stay).catch((error) => {
        // Whoever is registered would be replaced by the member.
        if (isUnanswered(error)) throw error;
        return [];
      });
      if (isCurrent()) takeOver(rows, isSharerOpen);
    } catch (error) {
      if (isCurrent()) tellFailure(error, load);
    }
  }

  // Lets the effect call the load of the latest render while it depends on the flag alone.
  const loadGuests = useEffectEvent(load);
  const shouldLoad = useAppSelector(({ checkin }) => checkin.refreshPage);
  useEffect(() => {
    if (shouldLoad) void loadGuests();
  }, [shouldLoad]);

  const search = (index: GuestIndex, memberId: string) => {
    if (!memberId) return;
    // Counts as a choice even if the search is then refused, so a running load won't put the
    // hotel's sharer over it.
    if (index === SHARER) beginSharerChoice();
    const isOwn = memberId === hotelIdOf(store.getState().user);
    // With a room already, the member is refused in both rows. Otherwise the own number selects
    // the member as main guest without a request, while in the sharer's row it is looked up like
    // any other.
    if (isOwn && hasOtherRoom) systemAlert(t('guest_prior_checkin1'), t('guest_prior_checkin2'));
    else if (isOwn && index === MAIN) selectMember();
    else void lookUp(index, memberId);
  };

  const changeMobile = (index: GuestIndex, typed: string) => {
    const guest = guests[index];
    // Spaces are dropped before the number is stored: '9123 4567' becomes '91234567'. The check
    // puts the country code in front, and an empty number fails even if a code is chosen.
    const mobile_number = typed.replace(/\s/g, '');
    const isValid = mobile_number !== '' && isValidMobile((guest.countryCode ?? '') + mobile_number);
    put(index, { ...guest, mobile_number, phoneErrorMessage: isValid ? null : t('err_invalid_phone_no') });
  };

  const change = (
    index: GuestIndex,
    fields: Partial<Pick<CheckinGuest, 'countryCode' | 'acknowledgedVaxDeclaration'>>,
  ) => put(index, { ...guests[index], ...fields });

  const clear = (index: GuestIndex) => empty(index);

  return {
    guests,
    needsMainGuest,
    hasMainGuest,
    searching,
    search,
    selectMember,
    changeMobile,
    change,
    clear,
  };
}
