/* What placeholder pages are put together from. */

export const SITE = 'https://www.resort.example/';
export const PICTURE = 'https://images.resort.example/placeholder.jpg';
/** A picture within the text itself: one clear pixel. */
const INLINE_ICON =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==';
export const TEXT = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.';

/**
 * Calls `create` anew for each position, from 0 on, so objects made in it are separate. A count of
 * 0 gives an empty list.
 */
export const repeat = <Item>(count: number, create: (at: number) => Item) =>
  Array.from({ length: count }, (_, at) => create(at));

/** `type` tells the form of the content. */
export const section = <Content>(type: string, title: string, content: Content, id?: number) => ({
  ...(id !== undefined && { id }),
  type,
  title,
  content,
});

export const questions = () =>
  ['123', '124'].map((id) => ({ id, question: 'Lorem ipsum dolor sit amet?', answer: TEXT }));

/**
 * The text goes in unescaped: callers rely on it to pass tags such as a line break.
 */
export const paragraph = (text = TEXT) => `<p style="font-size: 17px">${text}</p>`;
export const HEART = '<FavouriteIcon></FavouriteIcon>';
/**
 * `beside` is markup that follows the title within the same container; left out, it adds nothing.
 */
export const heading = (text: string, beside = '') =>
  `<div class="headerContainer"><div class="headerClassStyles">${text}</div>${beside}</div>`;
/**
 * The text is wrapped by `paragraph`, so it may hold tags too. The icon is an address or inline
 * picture data, whatever an image source takes.
 */
export const iconRow = (text: string, icon = PICTURE) =>
  `<div style="flex-direction: row"><img src="${icon}" />${paragraph(text)}</div>`;
export const inlineIconRow = (text: string) => iconRow(text, INLINE_ICON);
