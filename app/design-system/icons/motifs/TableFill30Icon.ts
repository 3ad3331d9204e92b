// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The support's outer curve starts at x 17, and its openings at 18 to 19 and from 20, so two
 * one-unit lines remain. The cup's inside and its handle hole are cut likewise.
 */
export const TableFill30Icon = createIcon('TableFill30Icon', 30, 30, 'M24.5 4A.5 .5 0 0 0 24 4.5V13H11A1.5 1.5 0 0 0 12.5 11.5V10.66A1.5 1.5 0 0 0 14.5 9.25A1.5 1.5 0 0 0 12.5 7.84V7.5H7V11.5A1.5 1.5 0 0 0 8.5 13H4.5A.5 .5 0 0 0 4 13.5V15.5A2.5 2.5 0 0 0 6.5 18H17A7.5 7.5 0 0 0 24 25.48V25.5A.5 .5 0 0 0 25 25.5V4.5A.5 .5 0 0 0 24.5 4ZM24 22.47V18H20A4.5 4.5 0 0 0 24 22.47ZM19 18H18A6.5 6.5 0 0 0 24 24.48V23.48A5.44 5.44 0 0 1 22.48 23.11A5.5 5.5 0 0 1 19 18ZM8 11.5V8.5H11.5V11.5A.5 .5 0 0 1 11 12H8.5A.5 .5 0 0 1 8 11.5ZM12.5 9.25A.5 .5 0 0 0 13.5 9.25A.5 .5 0 0 0 12.5 9.25Z');
