// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ExpandOutline18Icon = createIcon('ExpandOutline18Icon', 18, 18, 'M10.58 1.9H15.6A.5 .5 0 0 1 16.1 2.4V7.42A.5 .5 0 0 1 15.1 7.42V3.61L10.67 8.03A.5 .5 0 0 1 9.97 7.33L14.39 2.9H10.58A.5 .5 0 0 1 10.58 1.9ZM2.9 14.39L7.33 9.97A.5 .5 0 0 1 8.03 10.67L3.61 15.1H7.42A.5 .5 0 0 1 7.42 16.1H2.4A.5 .5 0 0 1 1.9 15.6V10.58A.5 .5 0 0 1 2.9 10.58V14.39Z');
