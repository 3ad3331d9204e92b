// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HamburgerFill30Icon = createIcon('HamburgerFill30Icon', 30, 30, 'M5 7.5A1 1 0 0 1 6 6.5H24A1 1 0 0 1 24 8.5H6A1 1 0 0 1 5 7.5ZM5 15A1 1 0 0 1 6 14H24A1 1 0 0 1 24 16H6A1 1 0 0 1 5 15ZM6 21.5A1 1 0 0 0 6 23.5H24A1 1 0 0 0 24 21.5H6Z');
