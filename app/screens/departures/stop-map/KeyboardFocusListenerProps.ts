import type { ReactNode } from 'react';

export interface KeyboardFocusListenerProps {
  /** Called when an element inside gets the keyboard focus. */
  onKeyboardFocus: () => void;
  children: ReactNode;
}
