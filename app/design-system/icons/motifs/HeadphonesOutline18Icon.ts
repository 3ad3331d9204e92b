// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws band and ear cups as one contour, then insets a second contour 1 unit inside each cup to
 * hollow it.
 */
export const HeadphonesOutline18Icon = createIcon('HeadphonesOutline18Icon', 18, 18, 'M4 7.5V8A2 2 0 0 0 2 10V12.5A2 2 0 0 0 4 14.5H6V8H5V7.5A4 4 0 0 1 13 7.5V8H12V14.5H14A2 2 0 0 0 16 12.5V10A2 2 0 0 0 14 8V7.5A5 5 0 0 0 4 7.5ZM3 10V12.5A1 1 0 0 0 4 13.5H5V9H4A1 1 0 0 0 3 10ZM15 12.5V10A1 1 0 0 0 14 9H13V13.5H14A1 1 0 0 0 15 12.5Z');
