// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a coin in two even-odd paths: a disc of radius 9 with the letters "kr" cut out, then a
 * 1-unit ring that retraces the rim down to radius 8.
 */
export const KronerFill24Icon = createIcon('KronerFill24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM8 9H9.2V11.82L11.6 9H13.1L10.85 11.63L13.4 15H11.9L10.02 12.52L9.2 13.48V15H8V9ZM15.27 10.65H14.15V15H15.27V13.05H15.28Q15.28 12.3 15.61 12.01Q15.92 11.72 16.63 11.81L16.77 10.69Q15.88 10.59 15.27 10.89V10.65Z","fillRule":"evenodd"},{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4Z","fillRule":"evenodd"}]);
