// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const EditOutline24Icon = createIcon('EditOutline24Icon', 24, 24, 'M20.67 5.96L18.04 3.33A1 1 0 0 0 16.63 3.33L15.07 4.89A.5 .5 0 0 0 14.48 5.48L4.77 15.19A.5 .5 0 0 0 4.1 15.87L3.19 20.09A.6 .6 0 0 0 3.91 20.81L8.13 19.9A.5 .5 0 0 0 8.81 19.23L18.52 9.52A.5 .5 0 0 0 19.11 8.93L20.67 7.37A1 1 0 0 0 20.67 5.96ZM8.12 18.51L17.76 8.87L15.13 6.24L5.49 15.88L8.12 18.51ZM4.94 16.73L4.3 19.7L7.27 19.06L4.94 16.73ZM15.83 5.54L18.46 8.17L19.97 6.66L17.34 4.03L15.83 5.54Z');
