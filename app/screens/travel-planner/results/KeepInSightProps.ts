import type { ReactNode } from 'react';

export interface KeepInSightProps {
  /** Changes with the list's entries. */
  entries: readonly unknown[];
  /** The list's element that scrolls. */
  getScroller: () => unknown;
  /** The list. */
  children: ReactNode;
}
