// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Puts a tinted disc beneath an even-odd face. The disc's radius of 7 falls midway between the
 * ring's 7.5 and 6.5, so the ring covers its edge and no gap shows between them.
 */
export const NeutralFill18Icon = createIcon('NeutralFill18Icon', 18, 18, [{"type":"path","d":"M2 9A7 7 0 0 1 16 9A7 7 0 0 1 2 9Z","fill":"#B2DFD7"},{"type":"path","d":"M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM5.33 6.63A1 1 0 0 0 6.67 6.63A.5 .5 0 0 1 7.33 7.37A2 2 0 0 1 4.67 7.37A.5 .5 0 0 1 5.33 6.63ZM12.67 6.63A1 1 0 0 1 11.33 6.63A.5 .5 0 0 0 10.67 7.37A2 2 0 0 0 13.33 7.37A.5 .5 0 0 0 12.67 6.63ZM6 12A.5 .5 0 0 1 6.5 11.5H11.5A.5 .5 0 0 1 11.5 12.5H6.5A.5 .5 0 0 1 6 12Z","fillRule":"evenodd"}]);
