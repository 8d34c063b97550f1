/*
 * Holds the guest's choice of a day for a package's ticket and, for a combined ticket, a time for
 * each part. Opening loads the dates and chooses the first one; choosing a date of a combined
 * ticket then loads that day's times and preselects the first of each part. Loads of dates and of
 * times draw on the same guard, so an answer that is no longer wanted changes nothing. The choice
 * is handed out as one value, ready to go along with the room.
 */
import { useState } from 'react';
import {
  GetRoomPackageComboItemsTime,
  GetRoomPackageSelectDate,
  type PackageTicketDateRecord,
} from '../../../api/bookingEngine/roomRates';
import type { Stay } from '../../../booking/stay';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { PickedTicket } from './addRoom';
import {
  type PackageTicket,
  readPackageTicket,
  readTicketPart,
  type TicketPart,
  ticketDay,
} from './packageTicket';

/** The times of a combined ticket on the chosen day. */
type SlotChoice =
  | { status: 'none' }
  | { status: 'loading' }
  | { status: 'failed' }
  | { status: 'ready'; parts: TicketPart[]; slotIds: string[] };

const payMode = () => paymentCurrency(store.getState()).dpmid;

/** The day of a package's ticket, and a time for each of its parts. The first ones are chosen from the start. */
export function usePackageTicket() {
  // Shared by both loads and by close, so that starting one outdates whichever was still running.
  const beginLoad = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [ticket, setTicket] = useState<PackageTicket>();
  const [date, setDate] = useState<PackageTicketDateRecord>();
  const [slots, setSlots] = useState<SlotChoice>({ status: 'none' });

  const loadSlots = async (chosen: PackageTicketDateRecord) => {
    const isWanted = beginLoad();
    setSlots({ status: 'loading' });
    try {
      const { success, result = [] } = await GetRoomPackageComboItemsTime({
        tpid: chosen['a:TPID'],
        sttCode: chosen['a:sttCode'],
        sschid: chosen['a:SSCHID'],
        showDate: ticketDay(chosen),
        dpmid: payMode(),
      });
      if (!isWanted()) return;
      if (!isTrue(success)) return setSlots({ status: 'failed' });
      const parts = result.map(readTicketPart);
      // slotIds runs parallel to parts: times [A, B] and [C] give [A, C]. A part without times
      // still takes a place, which keeps the indexes aligned for chooseSlot.
      setSlots({ status: 'ready', parts, slotIds: parts.map(({ times }) => times[0]?.id ?? '') });
    } catch {
      if (isWanted()) setSlots({ status: 'failed' });
    }
  };

  // open passes isCombo itself, because the ticket it has just set is not yet visible in this
  // closure.
  const chooseDate = (chosen: PackageTicketDateRecord, isCombo = ticket?.isCombo) => {
    setDate(chosen);
    if (isCombo) loadSlots(chosen);
    else setSlots({ status: 'none' });
  };

  const chooseSlot = (part: number, slotId: string) => {
    if (slots.status === 'ready')
      setSlots({ ...slots, slotIds: slots.slotIds.map((id, index) => (index === part ? slotId : id)) });
  };

  /** Fails when the package's dates can't be had. */
  const open = async (ppid: string, { start, end }: Stay) => {
    const isWanted = beginLoad();
    const answer = await answerInFront(() =>
      GetRoomPackageSelectDate({
        ppid,
        checkindate: start,
        checkoutdate: end ?? start,
        dpmid: payMode(),
      }),
    );
    if (!isWanted()) return;
    // An unsuccessful answer is read as undefined, on which readPackageTicket throws, so open
    // rejects. It throws on an empty list too, so dates[0] below exists.
    const loaded = readPackageTicket(isTrue(answer.success) ? answer.result?.[0] : undefined);
    setTicket(loaded);
    chooseDate(loaded.dates[0], loaded.isCombo);
  };

  const close = () => {
    // Called only to outdate a running load, which could otherwise bring the ticket back after
    // closing.
    beginLoad();
    setTicket(undefined);
  };

  const picked: PickedTicket | undefined = date && {
    sschid: date['a:SSCHID'],
    ppdProductID: date['a:ProductID'],
    slotIds: slots.status === 'ready' ? slots.slotIds : [],
  };

  return {
    ticket,
    date,
    slots,
    picked,
    open,
    close,
    chooseDate,
    chooseSlot,
    retrySlots: () => date && loadSlots(date),
  };
}
