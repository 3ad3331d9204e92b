import type { ReactNode } from 'react';

export interface KeyboardReachProps {
  /** Called when an element inside gets the keyboard focus. */
  onReach: () => void;
  children: ReactNode;
}
