/*
 * Loads the options for the stay in the store, finds the earlier choice among them and writes the
 * new one back. load runs on mount and ends the loading state once the offer is set; without a
 * stay, or when the request fails, it closes the page instead. save stores the choice and closes
 * the page.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../../navigation/useClosePage';
import { systemAlert } from '../../../platform/systemAlert';
import { failureText } from '../../../services/hotelSystem/client';
import { GET_ROOM_FEATURE, SET_SPECIAL_REQUEST_DATA } from '../../../services/hotelSystem/rooms';
import type { RoomFeatureOption } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { findChosen, goneOptions, sortOptions } from './requestOptions';

const NOTHING: readonly RoomFeatureOption[] = [];

/** What the hotel offers for the stay on request, and the choice of one bed and one request. */
export function useRequests() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const [isLoading, setIsLoading] = useState(true);
  const [{ beds, requests }, setOffer] = useState({ beds: NOTHING, requests: NOTHING });
  const [bed, chooseBed] = useState<RoomFeatureOption>();
  const [request, chooseRequest] = useState<RoomFeatureOption>();

  // The store is read here without subscribing, so emptying the earlier choice further down
  // doesn't start another load.
  const load = useCallback(async () => {
    const { checkinRoomData: stay, specialRequestData: earlier } = store.getState().checkin;
    if (!stay) return closePage();
    const isCurrent = begin();
    try {
      const options = await GET_ROOM_FEATURE(stay);
      if (!isCurrent()) return;
      const offer = sortOptions(options, stay.PropertyCode);
      const gone = goneOptions(options, earlier);
      // One sold-out choice discards the whole earlier choice, even the part that is still
      // available: the store is emptied and neither bed nor request is preselected.
      if (gone.length > 0) SET_SPECIAL_REQUEST_DATA(dispatch, []);
      for (const _ of gone) systemAlert('', t('auth.went_wrong'));
      if (gone.length === 0) {
        // findChosen returns the object from the offer, not the stored one, as the switches
        // compare by identity.
        chooseBed(findChosen(offer.beds, earlier));
        chooseRequest(findChosen(offer.requests, earlier));
      }
      setOffer(offer);
      setIsLoading(false);
    } catch (error) {
      if (!isCurrent()) return;
      systemAlert('', failureText(error));
      closePage();
    }
  }, [begin, closePage, dispatch, t]);
  useEffect(() => void load(), [load]);

  // The bed comes before the request, and what isn't chosen is left out, so saving without a
  // choice stores an empty list.
  const save = () => {
    SET_SPECIAL_REQUEST_DATA(
      dispatch,
      [bed, request].filter((option) => option !== undefined),
    );
    closePage();
  };
  return { isLoading, beds, requests, bed, request, chooseBed, chooseRequest, save };
}
