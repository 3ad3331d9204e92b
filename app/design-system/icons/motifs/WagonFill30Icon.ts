// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The outer windows are 7.5 wide and the middle one 7, which lets one-unit posts fit between x 3
 * and 27.
 */
export const WagonFill30Icon = createIcon('WagonFill30Icon', 30, 30, 'M15.38 7L11.32 3.62A.5 .5 0 0 0 10.68 4.38L13.82 7H3A1 1 0 0 0 2 8V21A1 1 0 0 0 3 22H27A1 1 0 0 0 28 21V8A1 1 0 0 0 27 7H15.38ZM10.5 11H3V16.5H10.5V11ZM11.5 11H18.5V16.5H11.5V11ZM27 11H19.5V16.5H27V11ZM4 23A.5 .5 0 0 0 4 24H26A.5 .5 0 0 0 26 23H4Z');
