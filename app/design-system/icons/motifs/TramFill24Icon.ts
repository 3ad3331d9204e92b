// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The door reaches y 16 in a body that ends at 17. The rail starts at 19, so the gap under the
 * body is two units.
 */
export const TramFill24Icon = createIcon('TramFill24Icon', 24, 24, 'M6.73 3.5A.5 .5 0 0 1 7.23 3H11.73A.5 .5 0 0 1 11.73 4H10.55L12.23 6H18.22A2.5 2.5 0 0 1 20.67 7.98L21.95 13.98A2.5 2.5 0 0 1 19.5 17H3A1 1 0 0 1 2 16V7A1 1 0 0 1 3 6H10.93L9.25 4H7.23A.5 .5 0 0 1 6.73 3.5ZM19.76 8.5H16A1 1 0 0 0 15 9.5V13H20.71L19.76 8.5ZM3 9H9V13H3V9ZM13.5 9H10.5V16H13.5V9ZM2.5 19A.5 .5 0 0 0 2.5 20H19.5A.5 .5 0 0 0 19.5 19H2.5Z');
