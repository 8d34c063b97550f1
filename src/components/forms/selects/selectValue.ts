/** A choice that is a text, or a record that stands for its `value`. */
export type TextChoice = string | { value?: string };

/** What a pick hands to the screen. */
export const pickedValue = (choice: TextChoice): string =>
  typeof choice === 'string' ? choice : (choice.value ?? '');

/** Shown on the button: a picked text only once the screen passes it back as `value`. */
export const shownValue = (chosen: TextChoice | undefined, value?: string): string =>
  (typeof chosen === 'object' && chosen.value) || value || '';

/** The row of the text on the button, which a server may write in other letters. */
export const shownRow = (options: readonly TextChoice[], chosen: TextChoice | undefined, value?: string) => {
  const shown = shownValue(chosen, value).toLowerCase();
  return shown ? options.findIndex((option) => pickedValue(option).toLowerCase() === shown) : -1;
};
