// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseFill24Icon = createIcon('CloseFill24Icon', 24, 24, 'M11.94 10.7L6.62 5.38A.87 .87 0 0 0 5.38 6.62L10.7 11.94L5.38 17.25A.87 .87 0 0 0 6.62 18.49L11.94 13.17L17.25 18.49A.87 .87 0 0 0 18.49 17.25L13.17 11.94L18.49 6.62A.87 .87 0 0 0 17.25 5.38L11.94 10.7Z');
