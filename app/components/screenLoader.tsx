import { type ReactNode, Suspense } from 'react';
import { ScreenView } from './layout/ScreenView';

/** Keeps what waits inside one screen: without it, a screen that loads would hide the whole app. */
export const screenLoader = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<ScreenView />}>{children}</Suspense>
);
