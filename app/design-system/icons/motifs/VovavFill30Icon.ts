// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Four crossing strokes are merged into one outline, so the slanted centre must be cut as its own
 * subpath between y 11.8 and 18.2.
 */
export const VovavFill30Icon = createIcon('VovavFill30Icon', 30, 30, 'M13.12 4.17L12.13 9.8H19.7L20.75 3.83A1 1 0 0 1 22.72 4.17L21.73 9.8H26A1 1 0 0 1 26 11.8H21.38L20.25 18.2H25A1 1 0 0 1 25 20.2H19.9L18.85 26.17A1 1 0 0 1 16.88 25.83L17.87 20.2H10.3L9.25 26.17A1 1 0 0 1 7.28 25.83L8.27 20.2H4A1 1 0 0 1 4 18.2H8.62L9.75 11.8H5A1 1 0 0 1 5 9.8H10.1L11.15 3.83A1 1 0 0 1 13.12 4.17ZM10.65 18.2H18.22L19.35 11.8H11.78L10.65 18.2Z');
