import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../../navigation/useClosePage';
import { tellOfStay } from '../../../services/hotelSystem/tellOfStay';
import { store } from '../../../store/store';
import { useInFront } from '../../../utils/waiting/useInFront';

/** Where a check-in leads. */
export type CheckInEndings = {
  /** `hasRoom` tells that the store holds the room of the stay, to be shown. */
  checkedIn: (hasRoom: boolean) => void;
  /** The guest waits for the automatic check-in. */
  requested: () => void;
};

/** Who looks at another page when the check-in ends hears of it there, and is led nowhere. */
export function useEndings({ checkedIn, requested }: CheckInEndings): CheckInEndings {
  const { t } = useTranslation();
  const isInFront = useInFront();
  // With the page that led here: its way back would release the room.
  const closeCheckIn = useClosePage(2);

  const end = (lead: () => void, text: string) => {
    const stay = store.getState().checkin.checkinRoomData;
    if (isInFront() || !stay) return lead();
    closeCheckIn();
    tellOfStay(stay, text);
  };

  return {
    checkedIn: (hasRoom) => end(() => checkedIn(hasRoom), t('checked_in_without_room')),
    requested: () => end(requested, t('checkin_request_info1')),
  };
}
