// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The C keeps the filled form's outer radius of 5.2 but has an inner one of 3.4, so its stroke is
 * 1.8, like the W's.
 */
export const ToiletOutline30Icon = createIcon('ToiletOutline30Icon', 30, 30, 'M23.29 18.4A3.4 3.4 0 0 0 26.01 17.04L27.45 18.12A5.2 5.2 0 0 1 18.09 15A5.2 5.2 0 0 1 27.45 11.88L26.01 12.96A3.4 3.4 0 0 0 19.89 15A3.4 3.4 0 0 0 23.29 18.4ZM2.55 9.85H4.35L6.68 17.28L9.01 9.85H10.81L13.14 17.28L15.47 9.85H17.27L14.04 20.15H12.24L9.91 12.72L7.58 20.15H5.78L2.55 9.85Z', false);
