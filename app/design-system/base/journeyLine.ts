import { linePath } from './journeyRoute';

/** SVG props of the progress line. */
export const journeyLine = {
  d: linePath,
  fill: 'none',
  strokeWidth: 13.647,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Milliseconds before progress is shown. */
export const LINE_DELAY = 800;
