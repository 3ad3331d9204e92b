import type { ReactNode } from 'react';

export interface KeyboardReachProps {
  /** A keyboard has come to something in here. */
  onReach: () => void;
  children: ReactNode;
}
