import { useEffect } from 'react';
import { findCheckInContent } from '../../../constants/hotelKeyCards';
import { goBack } from '../../../navigation/goTo';

/** The pictures and texts of a hotel. Its name must be one of ours: the page closes at any other. */
export function useHotelContent(hotelName = '') {
  const content = findCheckInContent(hotelName);
  const isUnknown = !content;
  useEffect(() => {
    if (isUnknown) goBack();
  }, [isUnknown]);
  return content;
}
