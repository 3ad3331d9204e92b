// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const Youtube24Icon = createIcon('Youtube24Icon', 24, 24, 'M20.7 4.7A84.55 84.55 0 0 0 3.3 4.7Q1.6 4.9 1.4 6.7A35.51 35.51 0 0 0 1.4 17.3Q1.6 19.1 3.3 19.3A84.55 84.55 0 0 0 20.7 19.3Q22.4 19.1 22.6 17.3A35.51 35.51 0 0 0 22.6 6.7Q22.4 4.9 20.7 4.7ZM15.5 12L9.75 8.73V15.27L15.5 12Z');
