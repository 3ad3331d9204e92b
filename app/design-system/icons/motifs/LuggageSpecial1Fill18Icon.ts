// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Packs a wheeled suitcase into one path: the outer contour takes in handle, case and wheels,
 * while the later subpaths mark the handle opening, two one-unit straps and the 0.5-radius wheel
 * hubs.
 */
export const LuggageSpecial1Fill18Icon = createIcon('LuggageSpecial1Fill18Icon', 18, 18, 'M6.5 3.25A1.25 1.25 0 0 1 7.75 2H10.25A1.25 1.25 0 0 1 11.5 3.25V4H14.75A1.25 1.25 0 0 1 16 5.25V12.75A1.25 1.25 0 0 1 14.75 14H14.41A1.5 1.5 0 0 1 13 16A1.5 1.5 0 0 1 11.59 14H6.41A1.5 1.5 0 0 1 5 16A1.5 1.5 0 0 1 3.59 14H3.25A1.25 1.25 0 0 1 2 12.75V5.25A1.25 1.25 0 0 1 3.25 4H6.5V3.25ZM7.5 4H10.5V3.25A.25 .25 0 0 0 10.25 3H7.75A.25 .25 0 0 0 7.5 3.25V4ZM5 13H6V5H5V13ZM13 5V13H12V5H13ZM5 14A.5 .5 0 0 0 5 15A.5 .5 0 0 0 5 14ZM12.5 14.5A.5 .5 0 0 1 13.5 14.5A.5 .5 0 0 1 12.5 14.5Z');
