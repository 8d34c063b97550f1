/** Hidden characters are drawn as dots, which are hard to see in the app's own typeface. */
export const hiddenText = { fontFamily: 'System', letterSpacing: 2 };
