// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteOutline24Icon = createIcon('DeleteOutline24Icon', 24, 24, 'M9.34 4.66V3.5A1.5 1.5 0 0 1 10.84 2H13.16A1.5 1.5 0 0 1 14.66 3.5V4.66H18A.5 .5 0 0 1 18 5.66H6A.5 .5 0 0 1 6 4.66H9.34ZM10.34 4.66H13.66V3.5A.5 .5 0 0 0 13.16 3H10.84A.5 .5 0 0 0 10.34 3.5V4.66ZM17.46 6H6.54L7.25 20.57A1.5 1.5 0 0 0 8.75 22H15.25A1.5 1.5 0 0 0 16.75 20.57L17.46 6ZM8.25 20.52L7.59 7H16.41L15.75 20.52A.5 .5 0 0 1 15.25 21H8.75A.5 .5 0 0 1 8.25 20.52ZM10.7 9.72V18.08A.5 .5 0 0 1 9.7 18.08V9.72A.5 .5 0 0 1 10.7 9.72ZM14.3 18.08V9.72A.5 .5 0 0 0 13.3 9.72V18.08A.5 .5 0 0 0 14.3 18.08Z');
