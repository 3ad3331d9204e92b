// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const GridFill24Icon = createIcon('GridFill24Icon', 24, 24, 'M4 3A1 1 0 0 0 3 4V9.74A1 1 0 0 0 4 10.74H9.74A1 1 0 0 0 10.74 9.74V4A1 1 0 0 0 9.74 3H4ZM14.26 3A1 1 0 0 0 13.26 4V9.74A1 1 0 0 0 14.26 10.74H20A1 1 0 0 0 21 9.74V4A1 1 0 0 0 20 3H14.26ZM3 14.26A1 1 0 0 1 4 13.26H9.74A1 1 0 0 1 10.74 14.26V20A1 1 0 0 1 9.74 21H4A1 1 0 0 1 3 20V14.26ZM14.26 13.26A1 1 0 0 0 13.26 14.26V20A1 1 0 0 0 14.26 21H20A1 1 0 0 0 21 20V14.26A1 1 0 0 0 20 13.26H14.26Z');
