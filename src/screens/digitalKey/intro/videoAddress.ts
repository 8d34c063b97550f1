import { pageAddress } from '../../../platform/links/pageAddress';

/** The player of a YouTube video, which waits to be started. */
export const videoAddress = (id: string) =>
  pageAddress(`https://www.youtube.com/embed/${encodeURIComponent(id)}?modestbranding=1&playsinline=1`);
