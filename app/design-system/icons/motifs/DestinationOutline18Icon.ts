// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an 18-unit map pin from an outer teardrop, a copy inset by 1 unit, and circles of radius
 * 3.5 and 2.5; all wind clockwise, so the hollows need an even-odd fill.
 */
export const DestinationOutline18Icon = createIcon('DestinationOutline18Icon', 18, 18, 'M2.5 7.5A6.5 6.5 0 0 1 15.5 7.5C15.5 11.07 12.19 14.84 9 17.11C5.82 14.84 2.5 11.07 2.5 7.5ZM3.99 9.81Q3.5 8.59 3.5 7.5A5.5 5.5 0 0 1 14.5 7.5Q14.5 8.59 14.01 9.81Q13.53 10.98 12.64 12.2Q11.8 13.34 10.67 14.43A20.33 20.33 0 0 1 9 15.87A20.17 20.17 0 0 1 7.33 14.43Q6.2 13.34 5.36 12.2Q4.47 10.98 3.99 9.81ZM5.5 7A3.5 3.5 0 0 1 12.5 7A3.5 3.5 0 0 1 5.5 7ZM6.5 7A2.5 2.5 0 0 1 11.5 7A2.5 2.5 0 0 1 6.5 7Z');
