// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Unlike the smaller sizes, the box joins the slash contour here, so the one-unit gap beside the
 * cone is a notch in it.
 */
export const SoundOffFill30Icon = createIcon('SoundOffFill30Icon', 30, 30, 'M23.12 3.67L20.53 6.67A1 1 0 0 0 19.61 6.6L10.5 10.5V18.29L9.5 19.45V10.5H6.25A1.75 1.75 0 0 0 4.5 12.25V17.75A1.75 1.75 0 0 0 6.25 19.5H9.45L4.12 25.67A.5 .5 0 0 0 4.88 26.33L10.7 19.59L23.88 4.33A.5 .5 0 0 0 23.12 3.67ZM21 9.19L11.66 20L19.61 23.4A1 1 0 0 0 21 22.48V9.19Z');
