// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws three carriages in a row, hence the width of 44 against a height of 18. The end cars
 * mirror each other, x 3 matching 40.99, and both gaps are 2.28, so moving one car upsets the
 * spacing.
 */
export const CapacityCarriageFill18Icon = createIcon('CapacityCarriageFill18Icon', 44, 18, [{"type":"path","d":"M9.69 5C8.77 5 8.32 5.3 7.71 5.82L4.6 8.6C3.53 9.5 3 10.32 3 11.3C3 12.95 4.29 14 6.04 14H14.28Q15.16 14 15.16 13.13V5.87Q15.16 5 14.28 5Z","fillRule":"evenodd"},{"type":"path","d":"M17.44 5.87A.87 .87 0 0 1 18.31 5H25.68A.87 .87 0 0 1 26.55 5.87V13.13A.87 .87 0 0 1 25.68 14H18.31A.87 .87 0 0 1 17.44 13.13Z","fillRule":"evenodd"},{"type":"path","d":"M34.3 5C35.22 5 35.67 5.3 36.28 5.82L39.39 8.6C40.46 9.5 40.99 10.32 40.99 11.3C40.99 12.95 39.7 14 37.95 14H29.71Q28.83 14 28.83 13.13V5.87Q28.83 5 29.71 5Z","fillRule":"evenodd"}]);
