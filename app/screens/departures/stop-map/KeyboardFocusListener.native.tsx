import type { KeyboardFocusListenerProps } from './KeyboardFocusListenerProps';

/** Not needed on phones. */
export const KeyboardFocusListener = ({ children }: KeyboardFocusListenerProps) => children;
