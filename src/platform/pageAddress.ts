/** Where a web page of the operator is to be loaded from. */
export const pageAddress = (url: string) => url;
