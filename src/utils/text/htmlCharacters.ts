const CHARACTERS: Record<string, string> = { amp: '&', gt: '>', lt: '<', quot: '"', apos: "'" };

/** Decodes HTML character references once; the booking engine may wrap the text in a one-element list. */
export function filterCharacters(textOrList: string | readonly string[]) {
  const text = typeof textOrList === 'string' ? textOrList : (textOrList[0] ?? '');
  return text.replace(/&(amp|gt|lt|quot|apos);/g, (_reference, name: string) => CHARACTERS[name]);
}
