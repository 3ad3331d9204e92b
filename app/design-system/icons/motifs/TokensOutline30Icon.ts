// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Resizing the small circle at 23 23 means changing its radius 2.5 arc in both ring contours as
 * well as the 1.5 hole, to keep one-unit lines.
 */
export const TokensOutline30Icon = createIcon('TokensOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 25.05 21.56A2.5 2.5 0 0 1 21.56 25.05A12 12 0 0 1 3 15ZM26 15A11 11 0 0 1 24.3 20.87A2.5 2.5 0 0 0 20.87 24.3A11 11 0 0 1 4 15A11 11 0 0 1 26 15ZM10.5 15A4.5 4.5 0 0 1 19.5 15A4.5 4.5 0 0 1 10.5 15ZM11.5 15A3.5 3.5 0 0 1 18.5 15A3.5 3.5 0 0 1 11.5 15ZM23 21.5A1.5 1.5 0 0 0 23 24.5A1.5 1.5 0 0 0 23 21.5Z');
