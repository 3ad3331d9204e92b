// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteFill24Icon = createIcon('DeleteFill24Icon', 24, 24, 'M9.34 4.66V3.5A1.5 1.5 0 0 1 10.84 2H13.16A1.5 1.5 0 0 1 14.66 3.5V4.66H18A.5 .5 0 0 1 18 5.66H6A.5 .5 0 0 1 6 4.66H9.34ZM10.34 4.66H13.66V3.5A.5 .5 0 0 0 13.16 3H10.84A.5 .5 0 0 0 10.34 3.5V4.66ZM6.54 6H17.46L16.75 20.57A1.5 1.5 0 0 1 15.25 22H8.75A1.5 1.5 0 0 1 7.25 20.57L6.54 6ZM10.7 9.72V18.08A.5 .5 0 0 1 9.7 18.08V9.72A.5 .5 0 0 1 10.7 9.72ZM14.3 18.08V9.72A.5 .5 0 0 0 13.3 9.72V18.08A.5 .5 0 0 0 14.3 18.08Z');
