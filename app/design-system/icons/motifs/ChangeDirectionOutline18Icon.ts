// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionOutline18Icon = createIcon('ChangeDirectionOutline18Icon', 18, 18, 'M3.23 5.23L6.15 2.06A.5 .5 0 0 1 6.88 2.06L9.8 5.23A.5 .5 0 0 1 9.06 5.91L7.02 3.68V15.6A.5 .5 0 0 1 6.02 15.6V3.68L3.97 5.91A.5 .5 0 0 1 3.23 5.23ZM11.85 15.94A.53 .53 0 0 1 11.82 15.97A.5 .5 0 0 1 11.12 15.94L8.2 12.77A.5 .5 0 0 1 8.94 12.09L10.98 14.32V2.4A.5 .5 0 0 1 11.98 2.4V14.32L14.03 12.09A.5 .5 0 0 1 14.77 12.77L11.85 15.94Z');
