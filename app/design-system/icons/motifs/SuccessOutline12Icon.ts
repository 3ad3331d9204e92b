// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SuccessOutline12Icon = createIcon('SuccessOutline12Icon', 12, 12, 'M1 6A5 5 0 0 1 11 6A5 5 0 0 1 1 6ZM2 6A4 4 0 0 1 10 6A4 4 0 0 1 2 6ZM4.35 5.4L5.5 6.54L7.65 4.4A.5 .5 0 0 1 8.35 5.1L5.85 7.6A.5 .5 0 0 1 5.15 7.6L3.65 6.1A.5 .5 0 0 1 4.35 5.4Z');
