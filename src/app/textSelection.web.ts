/*
 * A double click would select the texts of the page that it opens, and the next drag would move those instead
 * of a row. Fields must stay selectable: Chromium cuts off what replaces a text that it doesn't count as selected.
 */
const style = document.createElement('style');
style.textContent = `
  body { -webkit-user-select: none; user-select: none; }
  input, textarea { -webkit-user-select: text; user-select: text; }
`;
document.head.append(style);

export {};
