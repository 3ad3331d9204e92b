// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * A white radius of 8 is enough to back the whole mark, which reaches about 6 above the centre and
 * 5.5 below, yet stays hidden behind the radius 12 disc. Enlarging the mark past that radius would
 * expose the background.
 */
export const QuestionFill30Icon = createIcon('QuestionFill30Icon', 30, 30, [{"type":"circle","cx":15,"cy":15,"r":8,"fill":"white"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM12.31 10.67A3 3 0 0 0 12 12A.5 .5 0 0 0 13 12A2 2 0 0 1 16.96 11.61A2 2 0 0 1 16.4 13.42Q16.24 13.57 15.96 13.84Q15.52 14.26 15.35 14.45Q15.04 14.78 14.87 15.08Q14.67 15.43 14.58 15.84Q14.5 16.25 14.5 16.8A.5 .5 0 0 0 15.5 16.8Q15.5 16.35 15.56 16.05Q15.62 15.79 15.74 15.57Q15.85 15.37 16.08 15.13Q16.23 14.96 16.65 14.56Q16.94 14.29 17.1 14.13A3 3 0 0 0 13.33 9.5A3 3 0 0 0 12.31 10.67ZM14.25 19.75A.75 .75 0 0 1 15.75 19.75A.75 .75 0 0 1 14.25 19.75Z","fillRule":"evenodd"}]);
