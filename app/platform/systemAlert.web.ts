import type { SystemAlert } from './types';

/** Shows a question in the browser's own dialog, which labels its buttons itself. */
export function showSystemAlert({ title, message, onYes, onNo }: SystemAlert): void {
  if (window.confirm(`${title}\n\n${message}`)) onYes();
  else onNo?.();
}
