// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionFill24Icon = createIcon('ChangeDirectionFill24Icon', 24, 24, 'M4.25 7.11L8.1 3.16A.88 .88 0 0 1 9.35 3.16L13.2 7.11A.87 .87 0 0 1 11.94 8.33L9.6 5.93V20.23A.87 .87 0 0 1 7.85 20.23V5.93L5.5 8.33A.87 .87 0 0 1 4.25 7.11ZM15.9 20.84A.98 .98 0 0 1 15.89 20.85A.88 .88 0 0 1 14.65 20.84L10.8 16.89A.87 .87 0 0 1 12.06 15.67L14.4 18.07V3.78A.87 .87 0 0 1 16.15 3.78V18.07L18.5 15.67A.87 .87 0 0 1 19.75 16.89L15.9 20.84Z');
