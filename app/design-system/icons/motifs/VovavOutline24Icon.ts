// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The outline maps onto itself by a half turn about 12 12, so 10.17 3.49 pairs with 13.83 20.51;
 * move such points together to keep it even.
 */
export const VovavOutline24Icon = createIcon('VovavOutline24Icon', 24, 24, 'M10.17 3.49L9.35 8.14H16.01L16.86 3.31A.5 .5 0 0 1 17.85 3.49L17.03 8.14H20.6A.5 .5 0 0 1 20.6 9.14H16.85L15.84 14.86H19.6A.5 .5 0 0 1 19.6 15.86H15.67L14.82 20.69A.5 .5 0 0 1 13.83 20.51L14.65 15.86H7.99L7.14 20.69A.5 .5 0 0 1 6.15 20.51L6.97 15.86H3.4A.5 .5 0 0 1 3.4 14.86H7.15L8.16 9.14H4.4A.5 .5 0 0 1 4.4 8.14H8.33L9.18 3.31A.5 .5 0 0 1 10.17 3.49ZM8.16 14.86H14.83L15.84 9.14H9.17L8.16 14.86Z');
