import type { KeyboardReachProps } from './KeyboardReachProps';

/** Phones have fingers. */
export const KeyboardReach = ({ children }: KeyboardReachProps) => children;
