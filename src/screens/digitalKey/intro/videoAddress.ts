/** The player of a YouTube video, which waits to be started. */
export const videoAddress = (id: string) =>
  `https://www.youtube.com/embed/${encodeURIComponent(id)}?modestbranding=1&playsinline=1`;
