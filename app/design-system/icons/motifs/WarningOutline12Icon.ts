// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningOutline12Icon = createIcon('WarningOutline12Icon', 12, 12, 'M6.89 1.13L11.04 9.03A1 1 0 0 1 10.15 10.5H1.85A1 1 0 0 1 .96 9.03L5.11 1.13A1 1 0 0 1 6.89 1.13ZM6 1.6L10.15 9.5H1.85L6 1.6ZM5.5 4.5A.5 .5 0 0 1 6.5 4.5V6.5A.5 .5 0 0 1 5.5 6.5V4.5ZM5.5 8A.5 .5 0 0 1 6.5 8A.5 .5 0 0 1 5.5 8Z');
