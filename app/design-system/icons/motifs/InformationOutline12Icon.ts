// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const InformationOutline12Icon = createIcon('InformationOutline12Icon', 12, 12, 'M1 6A5 5 0 0 1 11 6A5 5 0 0 1 1 6ZM2 6A4 4 0 0 1 10 6A4 4 0 0 1 2 6ZM5.5 4A.5 .5 0 0 1 6.5 4A.5 .5 0 0 1 5.5 4ZM5.5 5.5A.5 .5 0 0 1 6.5 5.5V8A.5 .5 0 0 1 5.5 8V5.5Z');
