// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ShareFill30Icon = createIcon('ShareFill30Icon', 30, 30, 'M18.31 4.39A3.8 3.8 0 0 0 17.62 8.83L11.79 12.65A3.8 3.8 0 0 0 5 15A3.8 3.8 0 0 0 11.79 17.35L17.62 21.17A3.8 3.8 0 0 0 23.69 25.61A3.8 3.8 0 0 0 18.31 20.23A3.8 3.8 0 0 0 18.2 20.35L12.3 16.49A3.8 3.8 0 0 0 12.3 13.51L18.2 9.65A3.8 3.8 0 0 0 24.8 7.08A3.8 3.8 0 0 0 18.31 4.39Z');
