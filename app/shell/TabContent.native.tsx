import type { ReactNode } from 'react';

/** Nothing to do: phones hide the other tab's screen themselves. */
export const TabContent = ({ children }: { children: ReactNode }) => children;
