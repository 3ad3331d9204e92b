// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Each bar is one unit high, y 10.3 to 11.3 and 18.7 to 19.7; moving one also means moving the
 * matching edge of the centre hole.
 */
export const VovavOutline30Icon = createIcon('VovavOutline30Icon', 30, 30, 'M12.63 4.09L11.54 10.3H20.12L21.25 3.91A.5 .5 0 0 1 22.23 4.09L21.14 10.3H26A.5 .5 0 0 1 26 11.3H20.96L19.66 18.7H25A.5 .5 0 0 1 25 19.7H19.48L18.35 26.09A.5 .5 0 0 1 17.37 25.91L18.46 19.7H9.88L8.75 26.09A.5 .5 0 0 1 7.77 25.91L8.86 19.7H4A.5 .5 0 0 1 4 18.7H9.04L10.34 11.3H5A.5 .5 0 0 1 5 10.3H10.52L11.65 3.91A.5 .5 0 0 1 12.63 4.09ZM10.06 18.7H18.64L19.94 11.3H11.36L10.06 18.7Z');
