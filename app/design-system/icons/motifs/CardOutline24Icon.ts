// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CardOutline24Icon = createIcon('CardOutline24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 12 20A8 8 0 0 0 12 4ZM7.96 8.4A1 1 0 0 0 6.96 9.4V14.6A1 1 0 0 0 7.96 15.6H16.04A1 1 0 0 0 17.04 14.6V9.4A1 1 0 0 0 16.04 8.4H7.96ZM16.04 10.49V9.4H7.96V10.49H16.04ZM7.96 11.74V14.6H16.04V11.74H7.96Z');
