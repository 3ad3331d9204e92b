// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Uses the same contour as MapFill18Icon plus a middle-panel subpath, which leaves one-unit ribs
 * centred on the folds at x=7 and 11.5.
 */
export const MapOutline18Icon = createIcon('MapOutline18Icon', 18, 18, 'M2.3 4.54A.5 .5 0 0 0 2 5V14.77A.5 .5 0 0 0 2.68 15.23L7 13.55L11.5 15.5L15.72 13.49A.5 .5 0 0 0 16 13.03V3.26A.5 .5 0 0 0 15.3 2.8L11.5 4.45L7 2.5L2.3 4.54ZM7.5 12.68L11 14.19V5.32L7.5 3.81V12.68ZM6.5 12.67V3.81L3 5.33V14.04L6.5 12.67ZM15 4.02L12 5.32V14.15L15 12.72V4.02Z');
