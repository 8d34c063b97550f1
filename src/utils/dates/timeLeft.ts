/** "01:58"; whole hours are not told. */
export function timeLeftUntil(endsAt: number, now = Date.now()) {
  const seconds = Math.floor((endsAt - now) / 1000);
  // The end itself gives an empty text, while the last half second still reads "00:00".
  if (endsAt <= now) return '';
  return [Math.floor(seconds / 60) % 60, seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
