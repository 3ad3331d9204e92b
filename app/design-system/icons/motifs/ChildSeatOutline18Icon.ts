// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a hollow seat over its frame, with a third subpath opening the seat. That opening ends at
 * y 9.5 against an outer edge at 10.5, giving a one-unit wall, and its opposite winding cuts it
 * under either fill rule.
 */
export const ChildSeatOutline18Icon = createIcon('ChildSeatOutline18Icon', 18, 18, 'M4.7 2.54A.4 .4 0 0 1 5.07 2H7.6A1.2 1.2 0 0 1 8.74 2.81L9.03 3.69A.8 .8 0 0 1 8.87 4.47L8.44 4.97A.4 .4 0 0 0 8.36 5.37L9.1 7.38A.3 .3 0 0 0 9.42 7.57L12.34 7.11A1 1 0 0 1 13.5 8.1V10.1A.4 .4 0 0 1 13.1 10.5H7.88A.4 .4 0 0 1 7.5 10.24L4.7 2.54ZM3.97 3.23L6.98 11.5H12.5A.5 .5 0 0 1 12.5 12.5H10.4V15H12.4A.5 .5 0 0 1 12.4 16H7.4A.5 .5 0 0 1 7.4 15H9.4V12.5H6.28L3.03 3.57A.5 .5 0 0 1 3.97 3.23ZM5.93 3L8.3 9.5H12.5V8.1L9.58 8.56A1.3 1.3 0 0 1 8.16 7.72L7.42 5.71A1.4 1.4 0 0 1 7.69 4.31L8.05 3.9L7.79 3.14A.2 .2 0 0 0 7.6 3H5.93Z');
