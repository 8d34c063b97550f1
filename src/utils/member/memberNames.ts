/** A name as name fields keep it: plain letters and the signs that official documents use. iPhones type curly quotes. */
export const getFilteredName = (name: string) =>
  name
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/\s{2,}/g, ' ')
    .replace(/[^a-zA-Z @#^&*()_+=\-'"/~`]/g, '');

/* The member system writes a name as the first names followed by the surname in square brackets. */

export const getUserFirstName = (name: string) =>
  name
    .replace(/\[[^\]]*\]?/, '')
    .replace(/\s\s/g, ' ')
    .trim();

export const getUserLastName = (name: string) =>
  name.includes('[') ? name.slice(name.lastIndexOf('[') + 1).split(']')[0] : '';

/** The whole name as members see it. */
export const withoutBrackets = (name = '') => name.replace(/[[\]]/g, '').trim();
