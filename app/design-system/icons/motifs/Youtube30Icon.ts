// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const Youtube30Icon = createIcon('Youtube30Icon', 30, 30, 'M25.88 5.88A105.69 105.69 0 0 0 4.13 5.88Q2 6.13 1.75 8.38A44.39 44.39 0 0 0 1.75 21.63Q2 23.88 4.13 24.13A105.69 105.69 0 0 0 25.88 24.13Q28 23.88 28.25 21.63A44.39 44.39 0 0 0 28.25 8.38Q28 6.13 25.88 5.88ZM19.38 15L12.19 10.91V19.09L19.38 15Z');
