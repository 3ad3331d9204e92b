// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The white radius 9 circle stays inside the radius 12 disc, so it appears only through the
 * tick-shaped hole cut there.
 */
export const SuccessFill30Icon = createIcon('SuccessFill30Icon', 30, 30, [{"type":"circle","cx":15,"cy":15,"r":9,"fill":"white"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM9.35 14.65L13 18.29L20.65 10.65A.5 .5 0 0 1 21.35 11.35L13.35 19.35A.5 .5 0 0 1 12.65 19.35L8.65 15.35A.5 .5 0 0 1 9.35 14.65Z","fillRule":"evenodd"}]);
