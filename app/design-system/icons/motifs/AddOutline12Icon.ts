// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const AddOutline12Icon = createIcon('AddOutline12Icon', 12, 12, 'M1 6A5 5 0 0 1 11 6A5 5 0 0 1 1 6ZM2 6A4 4 0 0 1 10 6A4 4 0 0 1 2 6ZM6 3.5A.5 .5 0 0 1 6.5 4V5.5H8A.5 .5 0 0 1 8 6.5H6.5V8A.5 .5 0 0 1 5.5 8V6.5H4A.5 .5 0 0 1 4 5.5H5.5V4A.5 .5 0 0 1 6 3.5Z');
