import type { ReactNode } from 'react';

export interface TripDetailsScrollViewProps {
  isRefreshing: boolean;
  /** Called when the content has been pulled down far enough; without it, it can't be pulled. */
  onRefresh: (() => void) | undefined;
  scrollIsOnTop: boolean;
  onScrollIsOnTop: (isOnTop: boolean) => void;
  /** Behind the content, and above it where it is pulled down. */
  backgroundColor?: string;
  topColor?: string;
  children: ReactNode;
}
