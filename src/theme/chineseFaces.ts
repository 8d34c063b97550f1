/** Phones choose the weight of their Chinese letters themselves. */
export const addChineseFaces = () => undefined;
