import type { KeyboardEvent } from 'react';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** The walk begins with the chosen option. A long list holds others above it, which are out of sight. */
const firstInView = (options: HTMLElement[], list: HTMLElement) =>
  options.find((option) => option.ariaSelected === 'true') ??
  options.find((option) => option.getBoundingClientRect().top >= list.getBoundingClientRect().top);

function walkOptions(event: KeyboardEvent<HTMLElement>) {
  const step = STEPS[event.key];
  if (!step) return;
  event.preventDefault();
  const list = event.currentTarget;
  const options = Array.from(list.querySelectorAll<HTMLElement>('[role="option"]'));
  const focused = options.indexOf(document.activeElement as HTMLElement);
  const next = focused < 0 ? firstInView(options, list) : options[focused + step];
  next?.focus();
}

export const listbox = (label: string): object => ({
  role: 'listbox',
  'aria-label': label,
  onKeyDown: walkOptions,
});
