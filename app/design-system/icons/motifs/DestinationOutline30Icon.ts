// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationOutline30Icon = createIcon('DestinationOutline30Icon', 30, 30, 'M15 2A10.5 10.5 0 0 0 7.94 20.28L14.22 27.98A1 1 0 0 0 15.78 27.98L22.06 20.28A10.5 10.5 0 0 0 15 2ZM11.5 3.67A9.5 9.5 0 0 1 21.38 19.53L21.33 19.58L15 27.35L8.67 19.58L8.62 19.53A9.5 9.5 0 0 1 11.5 3.67ZM9.5 12.5A5.5 5.5 0 0 1 20.5 12.5A5.5 5.5 0 0 1 9.5 12.5ZM10.5 12.5A4.5 4.5 0 0 1 19.5 12.5A4.5 4.5 0 0 1 10.5 12.5Z');
