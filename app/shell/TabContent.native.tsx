import type { ReactNode } from 'react';

/** Phones take the other tab's screen away themselves. */
export const TabContent = ({ children }: { children: ReactNode }) => children;
