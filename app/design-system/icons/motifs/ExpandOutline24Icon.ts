// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two outward corner arrows with 1-unit lines. Several short arcs round each outer corner,
 * and the second arrow repeats the first turned about (12, 12).
 */
export const ExpandOutline24Icon = createIcon('ExpandOutline24Icon', 24, 24, 'M20.5 3H14.5A.5 .5 0 0 0 14.5 4H19.29L13.15 10.15A.5 .5 0 0 0 13.85 10.85L20 4.71V9.5A.5 .5 0 0 0 21 9.5V3.5A.5 .5 0 0 0 20.86 3.15A.53 .53 0 0 0 20.85 3.15A.5 .5 0 0 0 20.5 3ZM3.5 21H9.5A.5 .5 0 0 0 9.5 20H4.71L10.85 13.85A.5 .5 0 0 0 10.15 13.15L4 19.29V14.5A.5 .5 0 0 0 3 14.5V20.5A.5 .5 0 0 0 3.14 20.85A.54 .54 0 0 0 3.15 20.85A.5 .5 0 0 0 3.5 21Z');
