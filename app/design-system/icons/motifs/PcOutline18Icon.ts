// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PcOutline18Icon = createIcon('PcOutline18Icon', 18, 18, 'M1 4.13A1.12 1.12 0 0 1 2.13 3H15.88A1.13 1.13 0 0 1 17 4.13V11.76A1.13 1.13 0 0 1 15.88 12.88H9.5V15H12.3A.5 .5 0 0 1 12.3 16H5.7A.5 .5 0 0 1 5.7 15H8.5V12.88H2.13A1.12 1.12 0 0 1 1 11.76V4.13ZM16 10.2H2V4.13A.13 .13 0 0 1 2.13 4H15.88A.12 .12 0 0 1 16 4.13V10.2ZM15.88 11.88H2.13A.13 .13 0 0 1 2 11.76V11.2H16V11.76A.12 .12 0 0 1 15.88 11.88Z');
