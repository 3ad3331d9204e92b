import type { ReactNode } from 'react';

export interface KeepInSightProps {
  /** Changes with the list's entries. */
  entries: readonly unknown[];
  /** Returns the element that scrolls. */
  getScroller: () => unknown;
  children: ReactNode;
}
