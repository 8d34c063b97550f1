import { Images } from '../../theme/images';

/** A member's photo, which comes as the base64 text of a PNG; a placeholder for whoever has none. */
export const memberPhoto = (data?: string | null) =>
  data ? { uri: `data:image/png;base64,${data}` } : Images.dummyProfile;
