// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed percent sign on 18 units. The two small rings sit 2.1 units either side of the
 * centre on both axes, at (6.9, 6.9) and (11.1, 11.1), with the slash between them.
 */
export const DiscountOutline18Icon = createIcon('DiscountOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5.55 6.9A1.35 1.35 0 0 1 8.25 6.9A1.35 1.35 0 0 1 5.55 6.9ZM11.59 7.11L7.11 11.59A.5 .5 0 0 1 6.41 10.89L10.89 6.41A.5 .5 0 0 1 11.59 7.11ZM6.55 6.9A.35 .35 0 0 1 7.25 6.9A.35 .35 0 0 1 6.55 6.9ZM10.15 10.14A1.35 1.35 0 0 0 12.05 12.06A1.35 1.35 0 0 0 10.15 10.14ZM11.1 10.75A.35 .35 0 0 0 11.1 11.45A.35 .35 0 0 0 11.1 10.75Z');
