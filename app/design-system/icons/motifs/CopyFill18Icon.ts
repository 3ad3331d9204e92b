// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CopyFill18Icon = createIcon('CopyFill18Icon', 18, 18, 'M5.88 2.13A1.12 1.12 0 0 1 7.01 1H11.72A.38 .38 0 0 1 11.99 1.11L14.89 4.09A.37 .37 0 0 1 15 4.35V12.35A1.13 1.13 0 0 1 13.88 13.48H13.32V6.76L10.2 3.24H5.88V2.13ZM3.33 4.85A1.12 1.12 0 0 0 3 5.64V15.88A1.13 1.13 0 0 0 4.13 17H10.99A1.13 1.13 0 0 0 12.12 15.88V7.87A.38 .38 0 0 0 12.01 7.61L9.11 4.63A.37 .37 0 0 0 8.84 4.52H4.13A1.13 1.13 0 0 0 3.33 4.85Z');
