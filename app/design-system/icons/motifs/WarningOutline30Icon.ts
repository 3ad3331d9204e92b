// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningOutline30Icon = createIcon('WarningOutline30Icon', 30, 30, 'M16.76 3.65L27.26 23.05A2 2 0 0 1 25.5 26H4.5A2 2 0 0 1 2.74 23.05L13.24 3.65A2 2 0 0 1 16.76 3.65ZM15.88 4.12L26.38 23.52A1 1 0 0 1 25.5 25H4.5A1 1 0 0 1 3.62 23.52L14.12 4.12A1 1 0 0 1 15.88 4.12ZM14.5 10A.5 .5 0 0 1 15.5 10V18A.5 .5 0 0 1 14.5 18V10ZM14.13 20.88A.87 .87 0 0 1 15.88 20.88A.87 .87 0 0 1 14.13 20.88Z');
