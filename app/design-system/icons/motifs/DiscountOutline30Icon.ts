// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ringed percent sign on 30 units. The outer circles both wind clockwise, so only an
 * even-odd fill leaves a 1-unit ring; a nonzero fill would paint a solid disc.
 */
export const DiscountOutline30Icon = createIcon('DiscountOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM9.48 11.64A2.16 2.16 0 0 1 13.8 11.64A2.16 2.16 0 0 1 9.48 11.64ZM10.48 11.64A1.16 1.16 0 0 1 12.8 11.64A1.16 1.16 0 0 1 10.48 11.64ZM11.67 19.03L19.03 11.67A.5 .5 0 0 0 18.33 10.97L10.97 18.33A.5 .5 0 0 0 11.67 19.03ZM18.36 16.2A2.16 2.16 0 0 0 18.36 20.52A2.16 2.16 0 0 0 18.36 16.2ZM17.54 17.54A1.16 1.16 0 0 0 19.18 19.18A1.16 1.16 0 0 0 17.54 17.54Z');
