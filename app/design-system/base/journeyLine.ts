import { linePath } from './journeyRoute';

/** How the line of a progress is drawn. */
export const journeyLine = {
  d: linePath,
  fill: 'none',
  strokeWidth: 13.647,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Milliseconds before a progress begins to show. */
export const LINE_DELAY = 800;
