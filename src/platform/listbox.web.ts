/*
 * Lets the up and down arrow keys move the focus between the options of a list box, without
 * wrapping at its ends.
 */
import type { KeyboardEvent } from 'react';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

function walkOptions(event: KeyboardEvent<HTMLElement>) {
  const step = STEPS[event.key];
  if (!step) return;
  event.preventDefault();
  const options = Array.from(event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]'));
  const focused = options.indexOf(document.activeElement as HTMLElement);
  // With no option focused `indexOf` gives -1: ArrowDown then reaches the first (-1 + 1 = 0), and
  // ArrowUp, at -2, finds nothing.
  options[focused + step]?.focus();
}

export const listbox: object = { role: 'listbox', onKeyDown: walkOptions };
