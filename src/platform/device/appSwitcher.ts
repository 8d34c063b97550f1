/** Android is told in its project, by `plugins/hiddenInSwitcher.js`; browsers have no such thing. */
export const hideInAppSwitcher = () => {};
