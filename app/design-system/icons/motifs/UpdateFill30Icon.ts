// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The second arrow is the first turned half round 15 15, so 4.83 12.35 becomes 25.17 17.65. Any
 * change to one needs 30 minus each coordinate in the other.
 */
export const UpdateFill30Icon = createIcon('UpdateFill30Icon', 30, 30, 'M4.83 12.35A10.6 10.6 0 0 1 22.97 7.94A10.78 10.78 0 0 1 23.23 8.25L23.4 6.12A1 1 0 0 1 25.4 6.28L25 11.28A1 1 0 0 1 23.96 12.2L18.96 12A1 1 0 0 1 19.04 10L22.15 10.13A8.57 8.57 0 0 0 6.77 12.85A1 1 0 0 1 4.83 12.35ZM25.17 17.65A10.6 10.6 0 0 1 7.03 22.06A10.78 10.78 0 0 1 6.77 21.75L6.6 23.88A1 1 0 0 1 4.6 23.72L5 18.72A1 1 0 0 1 6.04 17.8L11.04 18A1 1 0 0 1 10.96 20L7.85 19.87A8.57 8.57 0 0 0 23.23 17.15A1 1 0 0 1 25.17 17.65Z');
