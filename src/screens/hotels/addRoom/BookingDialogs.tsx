/*
 * Shows the questions of a booking by the state that `useRoomBooking` holds, and passes the
 * answers back to it. Each dialog is mounted only while its question is open: the bed notice by
 * `myob.isVisible`, the ticket by there being one in `ticketChoice`.
 */
import { ModalAcknowledgeMakeYourOwnBed } from './ModalAcknowledgeMakeYourOwnBed';
import { PackageSelection } from './PackageSelection';
import type { useRoomBooking } from './useRoomBooking';

/** What a booking asks on its way to the cart. */
export function BookingDialogs({ booking }: { booking: ReturnType<typeof useRoomBooking> }) {
  const { myob, ticketChoice } = booking;
  return (
    <>
      {myob.isVisible && (
        <ModalAcknowledgeMakeYourOwnBed
          isAcknowledged={myob.isAcknowledged}
          onCheckboxChange={myob.toggle}
          onCancel={myob.cancel}
          onConfirm={myob.confirm}
        />
      )}
      {ticketChoice.ticket && (
        <PackageSelection
          ticket={ticketChoice.ticket}
          choice={ticketChoice}
          onPressConfirm={booking.confirmTicket}
          onPressCancel={ticketChoice.close}
        />
      )}
    </>
  );
}
