import type { KeyboardReachProps } from './KeyboardReachProps';

/** Not needed on phones. */
export const KeyboardReach = ({ children }: KeyboardReachProps) => children;
