import type { KeepInSightProps } from './KeepInSightProps';

/** On phones, the list's `maintainVisibleContentPosition` does this. */
export const KeepInSight = ({ children }: KeepInSightProps) => children;
