import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { GetImageFileByFileName } from '../api';

/** An offer's picture as the store holds it. */
export function useStoredPicture(fileName?: string) {
  const picture = useAppSelector(({ membership }) =>
    membership.imageData.find((image) => image.fileName === fileName),
  );
  return picture && { uri: `data:image/jpeg;base64,${picture.imageString}` };
}

/** The same, fetched once when the store lacks it, and again after a reload has emptied the store. */
export function useOfferPicture(fileName = '') {
  const dispatch = useAppDispatch();
  const picture = useStoredPicture(fileName);
  const isWanted = !!fileName && !picture;
  useEffect(() => {
    if (isWanted) void GetImageFileByFileName(dispatch, fileName);
  }, [isWanted, fileName, dispatch]);
  return picture;
}
