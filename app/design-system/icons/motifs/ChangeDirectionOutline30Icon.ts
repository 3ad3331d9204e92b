// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ChangeDirectionOutline30Icon = createIcon('ChangeDirectionOutline30Icon', 30, 30, 'M4.07 9.04L9.79 3.88A.5 .5 0 0 1 10.46 3.88L16.18 9.04A.5 .5 0 0 1 15.51 9.78L10.62 5.37V25.75A.5 .5 0 0 1 9.62 25.75V5.37L4.73 9.78A.5 .5 0 0 1 4.07 9.04ZM20.21 26.12A.5 .5 0 0 1 19.54 26.12L13.82 20.96A.5 .5 0 0 1 14.49 20.22L19.38 24.63V4.25A.5 .5 0 0 1 20.38 4.25V24.63L25.27 20.22A.5 .5 0 0 1 25.93 20.96L20.21 26.12Z');
