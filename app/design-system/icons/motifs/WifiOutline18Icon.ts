// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WifiOutline18Icon = createIcon('WifiOutline18Icon', 18, 18, 'M4.86 5.01A9 9 0 0 0 1.91 7.46A.5 .5 0 0 0 2.69 8.08A8 8 0 0 1 15.31 8.08A.5 .5 0 0 0 16.09 7.46A9 9 0 0 0 4.86 5.01ZM3.88 9A6.5 6.5 0 0 1 14.12 9A.5 .5 0 0 1 13.34 9.62A5.5 5.5 0 0 0 4.66 9.62A.5 .5 0 0 1 3.88 9ZM5.85 10.54A4 4 0 0 1 12.15 10.54A.5 .5 0 0 1 11.36 11.15A3 3 0 0 0 6.64 11.15A.5 .5 0 0 1 5.85 10.54ZM7.5 13A1.5 1.5 0 0 1 10.5 13A1.5 1.5 0 0 1 7.5 13ZM8.65 13.35A.5 .5 0 0 1 9.35 12.65A.5 .5 0 0 1 8.65 13.35Z');
