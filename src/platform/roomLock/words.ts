/** A module's own values for the words that the app compares with. */
export const readWords = <Module, Word extends keyof Module & string>(
  module: Module,
  words: readonly Word[],
) => Object.fromEntries(words.map((word) => [word, module[word]])) as Pick<Module, Word>;

/** For a module that has no values of its own. */
export const wordsAsValues = <Word extends string>(words: readonly Word[]) =>
  Object.fromEntries(words.map((word) => [word, word])) as { [Name in Word]: Name };
