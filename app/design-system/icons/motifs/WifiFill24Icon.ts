// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WifiFill24Icon = createIcon('WifiFill24Icon', 24, 24, [{"type":"path","d":"M10 17A2 2 0 0 1 14 17A2 2 0 0 1 10 17Z"},{"type":"path","d":"M2.42 9.16A12.38 12.38 0 0 1 21.58 9.16A.87 .87 0 0 1 20.22 10.27A10.63 10.63 0 0 0 3.78 10.27A.87 .87 0 0 1 2.42 9.16ZM8.02 9.07A8.87 8.87 0 0 0 5.13 11.38A.87 .87 0 0 0 6.49 12.49A7.12 7.12 0 0 1 17.51 12.49A.87 .87 0 0 0 18.87 11.38A8.88 8.88 0 0 0 8.02 9.07ZM9.59 12.2A5.38 5.38 0 0 0 7.84 13.6A.87 .87 0 0 0 9.19 14.7A3.62 3.62 0 0 1 14.81 14.7A.87 .87 0 0 0 16.16 13.6A5.38 5.38 0 0 0 9.59 12.2Z","fillRule":"evenodd"}]);
