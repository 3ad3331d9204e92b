// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const StopwatchFill18Icon = createIcon('StopwatchFill18Icon', 18, 18, 'M10.68 1H7.32A.5 .5 0 0 0 7.32 2H8.5V4.12A6.5 6.5 0 0 0 9 17.1A6.5 6.5 0 0 0 9.5 4.12V2H10.68A.5 .5 0 0 0 10.68 1ZM13.69 4.16L14.65 5.21A.5 .5 0 0 1 13.91 5.89L12.95 4.84A.5 .5 0 0 1 13.69 4.16ZM9.5 7.5V10.65A.5 .5 0 0 1 8.5 10.65V7.5A.5 .5 0 0 1 9.5 7.5Z');
