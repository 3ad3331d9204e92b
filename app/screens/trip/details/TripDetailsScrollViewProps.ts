import type { ReactNode } from 'react';

export interface TripDetailsScrollViewProps {
  isRefreshing: boolean;
  /** Called after pull-to-refresh, which is disabled without this callback. */
  onRefresh: (() => void) | undefined;
  scrollIsOnTop: boolean;
  onScrollIsOnTop: (isOnTop: boolean) => void;
  /** `backgroundColor` is behind the content, `topColor` above it while it is pulled down. */
  backgroundColor?: string;
  topColor?: string;
  children: ReactNode;
}
