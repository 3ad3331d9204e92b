import type { SystemAlert } from './types';

/** A browser's own dialog names its buttons itself. */
export function showSystemAlert({ title, message, onYes, onNo }: SystemAlert): void {
  if (window.confirm(`${title}\n\n${message}`)) onYes();
  else onNo?.();
}
