// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DiscountOutline24Icon = createIcon('DiscountOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM7.86 9.48A1.62 1.62 0 0 1 11.1 9.48A1.62 1.62 0 0 1 7.86 9.48ZM9.63 15.07L15.07 9.63A.5 .5 0 0 0 14.37 8.93L8.93 14.37A.5 .5 0 0 0 9.63 15.07ZM8.86 9.48A.62 .62 0 0 1 10.1 9.48A.62 .62 0 0 1 8.86 9.48ZM13.37 13.37A1.62 1.62 0 0 0 15.67 15.67A1.62 1.62 0 0 0 13.37 13.37ZM14.52 13.9A.62 .62 0 0 0 14.52 15.14A.62 .62 0 0 0 14.52 13.9Z');
