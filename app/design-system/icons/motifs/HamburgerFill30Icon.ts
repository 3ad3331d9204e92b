// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HamburgerFill30Icon = createIcon('HamburgerFill30Icon', 30, 30, 'M6 7H24A1 1 0 0 1 24 9H6A1 1 0 0 1 6 7ZM6 14H24A1 1 0 0 1 24 16H6A1 1 0 0 1 6 14ZM24 21H6A1 1 0 0 0 6 23H24A1 1 0 0 0 24 21Z');
