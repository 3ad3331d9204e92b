// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HistoryFill30Icon = createIcon('HistoryFill30Icon', 30, 30, 'M5.72 19.3A10.25 10.25 0 0 1 4.75 14.99A1 1 0 0 0 2.75 15.01A12.25 12.25 0 0 0 27.14 16.58A12.25 12.25 0 0 0 6.2 6.41L6.1 4.15A1 1 0 0 0 4.1 4.25L4.33 9.2A1 1 0 0 0 5.32 10.15H10.27A1 1 0 0 0 10.27 8.15H7.34L7.64 7.8A10.24 10.24 0 0 1 23.3 20.94A10.25 10.25 0 0 1 5.72 19.3ZM16 9.15V15.08L19.98 17.27A1 1 0 0 1 19.02 19.03L14.52 16.55A1 1 0 0 1 14 15.68V9.15A1 1 0 0 1 16 9.15Z');
