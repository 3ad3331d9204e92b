import type { KeepInSightProps } from './KeepInSightProps';

/** Phones do it themselves: see `maintainVisibleContentPosition`. */
export const KeepInSight = ({ children }: KeepInSightProps) => children;
