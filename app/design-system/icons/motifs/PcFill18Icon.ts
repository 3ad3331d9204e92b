// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PcFill18Icon = createIcon('PcFill18Icon', 18, 18, 'M1.33 3.33A1.13 1.13 0 0 0 1 4.13V11.76A1.13 1.13 0 0 0 2.13 12.88H8.5V15H5.7A.5 .5 0 0 0 5.7 16H12.3A.5 .5 0 0 0 12.3 15H9.5V12.88H15.88A1.13 1.13 0 0 0 17 11.76V4.13A1.13 1.13 0 0 0 15.88 3H2.13A1.12 1.12 0 0 0 1.33 3.33ZM16.04 10.8H1.96V11.58H16.04V10.8Z');
