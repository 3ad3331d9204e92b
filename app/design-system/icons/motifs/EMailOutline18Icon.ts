// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an outlined envelope. The lower opening's edge detours around both corner creases, so they
 * stay joined to the border; the flap opening winds like the outline and needs an even-odd fill.
 */
export const EMailOutline18Icon = createIcon('EMailOutline18Icon', 18, 18, 'M1.38 3.82A2 2 0 0 0 1 5V13A2 2 0 0 0 3 15H15A2 2 0 0 0 17 13V5A2 2 0 0 0 15 3H3A2 2 0 0 0 1.38 3.82ZM10 8.65L15.21 4.02Q15.11 4 15 4H3Q2.89 4 2.79 4.02L8 8.65A1.5 1.5 0 0 0 10 8.65ZM2 5Q2 4.84 2.04 4.7L7.34 9.4A2.5 2.5 0 0 0 10.66 9.4L15.96 4.7Q16 4.84 16 5V13A1.15 1.15 0 0 1 16 13.06L13.26 8.73A.5 .5 0 0 0 12.42 9.27L15.37 13.93Q15.2 14 15 14H3Q2.8 14 2.63 13.93L5.58 9.27A.5 .5 0 0 0 4.74 8.73L2 13.06A1.12 1.12 0 0 1 2 13V5Z');
