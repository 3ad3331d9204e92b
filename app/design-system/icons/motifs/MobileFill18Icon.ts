// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const MobileFill18Icon = createIcon('MobileFill18Icon', 18, 18, 'M5 3.13A1.12 1.12 0 0 1 6.13 2H11.88A1.13 1.13 0 0 1 13 3.13V14.88A1.13 1.13 0 0 1 11.88 16H6.13A1.13 1.13 0 0 1 5 14.88V3.13ZM12.2 3.68H5.8V12.64H12.2V3.68ZM8.36 14.32A.64 .64 0 0 1 9.64 14.32A.64 .64 0 0 1 8.36 14.32Z');
