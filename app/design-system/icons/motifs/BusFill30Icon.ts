// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bus facing right, its front corner rounder (3.5) than the rear (1.5). Hubs must stay
 * centred on the wheel bulges, at 8.5,21.5 and 21.5,21.5.
 */
export const BusFill30Icon = createIcon('BusFill30Icon', 30, 30, 'M2 8.5A1.5 1.5 0 0 1 3.5 7H24.5A3.5 3.5 0 0 1 28 10.5V20.5A1.5 1.5 0 0 1 26.5 22H23.95A2.5 2.5 0 0 1 19.05 22H10.95A2.5 2.5 0 0 1 6.05 22H3.5A1.5 1.5 0 0 1 2 20.5V8.5ZM3 10.5H7.5V16H3V10.5ZM13.5 10.5H8.5V16H13.5V10.5ZM14.5 10.5H19V16H14.5V10.5ZM23 10.5H27V17.5H25.5A2.5 2.5 0 0 1 23 15V10.5ZM7 21.5A1.5 1.5 0 0 1 10 21.5A1.5 1.5 0 0 1 7 21.5ZM21.5 20A1.5 1.5 0 0 0 21.5 23A1.5 1.5 0 0 0 21.5 20Z');
