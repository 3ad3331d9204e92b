// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DiscountFill24Icon = createIcon('DiscountFill24Icon', 24, 24, [{"type":"path","d":"M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM9.48 11.1A1.62 1.62 0 0 1 9.48 7.86A1.62 1.62 0 0 1 9.48 11.1ZM9.63 15.07L15.07 9.63A.5 .5 0 0 0 14.37 8.93L8.93 14.37A.5 .5 0 0 0 9.63 15.07ZM13.37 13.37A1.62 1.62 0 0 0 15.67 15.67A1.62 1.62 0 0 0 13.37 13.37Z","fillRule":"evenodd"},{"type":"path","d":"M8.86 9.48A.62 .62 0 0 0 10.1 9.48A.62 .62 0 0 0 8.86 9.48ZM13.9 14.52A.62 .62 0 0 1 15.14 14.52A.62 .62 0 0 1 13.9 14.52Z","fillRule":"evenodd"}]);
