// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Mixes two techniques: the padlock is an even-odd filled path with a single shackle of radii 3.75
 * and 2.75, while the keyhole is a stroked circle and a line below it, so stroke width affects
 * only the keyhole.
 */
export const PasswordOutline18Icon = createIcon('PasswordOutline18Icon', 18, 18, [{"type":"path","d":"M5.25 7.5V5.25A3.75 3.75 0 0 1 12.75 5.25V7.5H13.5A1.5 1.5 0 0 1 15 9V15A1.5 1.5 0 0 1 13.5 16.5H4.5A1.5 1.5 0 0 1 3 15V9A1.5 1.5 0 0 1 4.5 7.5H5.25ZM5.75 8.5H4.5A.5 .5 0 0 0 4 9V15A.5 .5 0 0 0 4.5 15.5H13.5A.5 .5 0 0 0 14 15V9A.5 .5 0 0 0 13.5 8.5H5.75ZM11.75 7.5H6.25V5.25A2.75 2.75 0 0 1 11.75 5.25V7.5Z","fillRule":"evenodd"},{"type":"path","d":"M8.25 11.28A.75 .75 0 0 1 9.75 11.28A.75 .75 0 0 1 8.25 11.28Z","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"path","d":"M9 12.53V14.28","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"}]);
