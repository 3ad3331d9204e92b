// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionFill18Icon = createIcon('ChangeDirectionFill18Icon', 18, 18, 'M3.3 5.19L6.08 2.14A.75 .75 0 0 1 7.19 2.14L9.97 5.19A.75 .75 0 0 1 8.86 6.2L7.38 4.58V15.35A.75 .75 0 0 1 5.88 15.35V4.58L4.4 6.2A.75 .75 0 0 1 3.3 5.19ZM11.92 15.86A.76 .76 0 0 1 10.81 15.86L8.03 12.81A.75 .75 0 0 1 9.14 11.8L10.62 13.42V2.65A.75 .75 0 0 1 12.12 2.65V13.42L13.6 11.8A.75 .75 0 0 1 14.7 12.81L11.92 15.86Z');
