// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The empty row between y 15 and y 16 parts the screen from its lower strip; the last subpath
 * opens the stand.
 */
export const PcFill24Icon = createIcon('PcFill24Icon', 24, 24, 'M3.5 4A1.5 1.5 0 0 0 2 5.5V15H22V5.5A1.5 1.5 0 0 0 20.5 4H3.5ZM22 16H2V16.5A1.5 1.5 0 0 0 3.5 18H9.86L9.2 20H8A.5 .5 0 0 0 8 21H16A.5 .5 0 0 0 16 20H14.8L14.14 18H20.5A1.5 1.5 0 0 0 22 16.5V16ZM13.8 20L13.14 18H10.86L10.2 20H13.8Z');
