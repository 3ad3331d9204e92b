// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed percent sign on 24 units; the slash and small rings use the same coordinates as
 * the cutouts in DiscountFill24Icon, so the two signs coincide.
 */
export const DiscountOutline24Icon = createIcon('DiscountOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM7 10A2 2 0 0 1 11 10A2 2 0 0 1 7 10ZM14.65 8.45L8.25 14.85A.5 .5 0 0 0 8.95 15.55L15.35 9.15A.5 .5 0 0 0 14.65 8.45ZM8 10A1 1 0 0 1 10 10A1 1 0 0 1 8 10ZM14.6 12A2 2 0 0 0 14.6 16A2 2 0 0 0 14.6 12ZM14.6 13A1 1 0 0 0 14.6 15A1 1 0 0 0 14.6 13Z');
