// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Splits the headphones into a band and two cups, each with its own even-odd rule. A cup holds an
 * outer and an inset contour 1 unit apart, which even-odd filling turns into a hollow outline.
 */
export const HeadphonesOutline24Icon = createIcon('HeadphonesOutline24Icon', 24, 24, [{"type":"path","d":"M5.96 8.61A6.5 6.5 0 0 0 5.5 11H6.5A5.5 5.5 0 0 1 17.5 11H18.5A6.5 6.5 0 0 0 5.96 8.61Z","fillRule":"evenodd"},{"type":"path","d":"M3.73 11.73A2.5 2.5 0 0 0 3 13.5V17A2.5 2.5 0 0 0 5.5 19.5H8V11H5.5A2.5 2.5 0 0 0 3.73 11.73ZM4 13.5V17A1.5 1.5 0 0 0 5.5 18.5H7V12H5.5A1.5 1.5 0 0 0 4 13.5Z","fillRule":"evenodd"},{"type":"path","d":"M20.27 11.73A2.5 2.5 0 0 1 21 13.5V17A2.5 2.5 0 0 1 18.5 19.5H16V11H18.5A2.5 2.5 0 0 1 20.27 11.73ZM20 13.5V17A1.5 1.5 0 0 1 18.5 18.5H17V12H18.5A1.5 1.5 0 0 1 20 13.5Z","fillRule":"evenodd"}]);
