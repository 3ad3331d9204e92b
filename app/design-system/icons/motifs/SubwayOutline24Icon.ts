// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SubwayOutline24Icon = createIcon('SubwayOutline24Icon', 24, 24, 'M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12ZM4 12A8 8 0 0 1 20 12A8 8 0 0 1 4 12ZM8 9.5A.5 .5 0 0 1 8.5 9H15.5A.5 .5 0 0 1 15.5 10H12.5V16.5A.5 .5 0 0 1 11.5 16.5V10H8.5A.5 .5 0 0 1 8 9.5Z');
