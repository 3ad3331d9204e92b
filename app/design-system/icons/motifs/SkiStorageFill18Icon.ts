// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Two pointed skis between two poles, mirrored about x 9, so an edit on one side needs its twin at
 * 18 minus x. Each ski is split by a gap from y 9 to 10.
 */
export const SkiStorageFill18Icon = createIcon('SkiStorageFill18Icon', 18, 18, 'M8.5 9V4.5Q8.5 2.05 7 1Q5.5 2.05 5.5 4.5V9H8.5ZM9.5 9V4.5Q9.5 2.05 11 1Q12.5 2.05 12.5 4.5V9H9.5ZM3 6.5A.5 .5 0 0 1 3.5 6H4.5A.5 .5 0 0 1 4.5 7V14A.5 .5 0 0 1 4.5 15V15.5A.5 .5 0 0 1 3.5 15.5V15A.5 .5 0 0 1 3.5 14V7A.5 .5 0 0 1 3 6.5ZM15 6.5A.5 .5 0 0 0 14.5 6H13.5A.5 .5 0 0 0 13.5 7V14A.5 .5 0 0 0 13.5 15V15.5A.5 .5 0 0 0 14.5 15.5V15A.5 .5 0 0 0 14.5 14V7A.5 .5 0 0 0 15 6.5ZM5.5 10V15Q5.5 15.5 6 15.5H8Q8.5 15.5 8.5 15V10H5.5ZM12.5 10V15Q12.5 15.5 12 15.5H10Q9.5 15.5 9.5 15V10H12.5Z');
