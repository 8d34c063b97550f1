/** Phones select only the texts that are meant for it; `textSelection.web.ts` has browsers do the same. */
export {};
