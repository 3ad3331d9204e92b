// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PcFill30Icon = createIcon('PcFill30Icon', 30, 30, 'M4.88 5A1.88 1.88 0 0 0 3 6.88V19.08A1.88 1.88 0 0 0 4.88 20.96H14.5V25H9.94A.5 .5 0 0 0 9.94 26H20.06A.5 .5 0 0 0 20.06 25H15.5V20.96H25.13A1.87 1.87 0 0 0 27 19.08V6.88A1.87 1.87 0 0 0 25.13 5H4.88ZM25.56 17.6H4.44V18.86H25.56V17.6Z');
