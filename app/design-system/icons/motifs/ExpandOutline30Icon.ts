// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandOutline30Icon = createIcon('ExpandOutline30Icon', 30, 30, 'M17.58 3.75H25.75A.5 .5 0 0 1 26.1 3.9A.53 .53 0 0 1 26.11 3.9A.5 .5 0 0 1 26.25 4.25V12.42A.5 .5 0 0 1 25.25 12.42V5.46L17.5 13.2A.5 .5 0 0 1 16.8 12.5L24.54 4.75H17.58A.5 .5 0 0 1 17.58 3.75ZM4.75 24.54L12.5 16.8A.5 .5 0 0 1 13.2 17.5L5.46 25.25H12.42A.5 .5 0 0 1 12.42 26.25H4.25A.5 .5 0 0 1 3.75 25.75V17.58A.5 .5 0 0 1 4.75 17.58V24.54Z');
