// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two thin opposed arrows with one-unit shafts; the half turn about 12,12 takes the left tip
 * 4.25,7.5 to 19.75,16.5.
 */
export const ChangeDirectionOutline24Icon = createIcon('ChangeDirectionOutline24Icon', 24, 24, 'M9.17 11.87L4.67 7.87L4.25 7.5L4.67 7.13L9.17 3.13A.5 .5 0 0 1 9.83 3.87L6.32 7H19A.5 .5 0 0 1 19 8H6.32L9.83 11.13A.5 .5 0 0 1 9.17 11.87ZM14.83 12.13L19.33 16.13L19.75 16.5L19.33 16.87L14.83 20.87A.5 .5 0 0 1 14.17 20.13L17.68 17H5A.5 .5 0 0 1 5 16H17.68L14.17 12.87A.5 .5 0 0 1 14.83 12.13Z');
