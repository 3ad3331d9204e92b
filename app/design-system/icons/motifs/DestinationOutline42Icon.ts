// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DestinationOutline42Icon = createIcon('DestinationOutline42Icon', 42, 42, 'M10.75 7.25A14.5 14.5 0 0 0 11.44 28.4L20.23 38.99A1 1 0 0 0 21.77 38.99L30.56 28.4A14.5 14.5 0 0 0 21 3A14.5 14.5 0 0 0 10.75 7.25ZM8.53 12.33A13.5 13.5 0 0 1 34.5 17.5A13.5 13.5 0 0 1 29.9 27.65L29.84 27.7L21 38.35L12.16 27.7L12.1 27.65A13.5 13.5 0 0 1 8.53 12.33ZM13 17.5A8 8 0 0 1 29 17.5A8 8 0 0 1 13 17.5ZM14 17.5A7 7 0 0 1 28 17.5A7 7 0 0 1 14 17.5Z');
