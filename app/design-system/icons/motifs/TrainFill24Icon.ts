// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The side windows leave a one-unit post at x 7 to 8. The front window's curved edge follows the
 * nose, so change them together.
 */
export const TrainFill24Icon = createIcon('TrainFill24Icon', 24, 24, 'M8.79 6H3A1 1 0 0 0 2 7V16A1 1 0 0 0 3 17H18.6A3.9 3.9 0 0 0 21 10.03L17.07 6.95A4.5 4.5 0 0 0 14.3 6H10.21L7.35 3.15A.5 .5 0 0 0 6.65 3.85L8.79 6ZM17.42 8.5H15A.5 .5 0 0 0 14.5 9V13H21.5Q21.49 12.64 21.38 12.28A2.9 2.9 0 0 0 20.39 10.81L17.42 8.5ZM3 9H7V13H3V9ZM12 9H8V13H12V9ZM2.5 18A.5 .5 0 0 0 2.5 19H18.5A.5 .5 0 0 0 18.5 18H2.5Z');
