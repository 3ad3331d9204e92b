// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationOutline18Icon = createIcon('DestinationOutline18Icon', 18, 18, 'M9 1A6.5 6.5 0 0 0 4.82 12.48L8.24 16.51A1 1 0 0 0 9.76 16.51L13.18 12.48A6.5 6.5 0 0 0 9 1ZM6.98 2.39A5.5 5.5 0 0 1 12.54 11.71L12.47 11.76L9 15.86L5.53 11.76L5.46 11.71A5.5 5.5 0 0 1 6.98 2.39ZM5.5 7.5A3.5 3.5 0 0 1 12.5 7.5A3.5 3.5 0 0 1 5.5 7.5ZM6.5 7.5A2.5 2.5 0 0 1 11.5 7.5A2.5 2.5 0 0 1 6.5 7.5Z');
