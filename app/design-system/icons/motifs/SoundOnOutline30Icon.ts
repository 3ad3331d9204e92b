// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The contour mirrors about y 15, so 7.47 pairs with 22.53; cone and box are separate holes with a
 * one-unit wall between them.
 */
export const SoundOnOutline30Icon = createIcon('SoundOnOutline30Icon', 30, 30, 'M4.5 12.25A1.75 1.75 0 0 1 6.25 10.5H9.5L10.5 10.11L19.64 6.53A1 1 0 0 1 21 7.47V22.53A1 1 0 0 1 19.64 23.47L10.5 19.89L9.5 19.5H6.25A1.75 1.75 0 0 1 4.5 17.75V12.25ZM10.5 18.82L20 22.53V7.47L10.5 11.18V18.82ZM9.5 11.5V18.5H6.25A.75 .75 0 0 1 5.5 17.75V12.25A.75 .75 0 0 1 6.25 11.5H9.5Z');
