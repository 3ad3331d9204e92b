// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const ProfileOutline18Icon = createIcon('ProfileOutline18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 13.24 15.18C13.25 15.18 13.26 15.17 13.26 15.17A7.5 7.5 0 0 0 9 1.5ZM13.63 13.56A6.49 6.49 0 0 0 4.4 4.4A6.5 6.5 0 0 0 4.37 13.56A5.4 5.4 0 0 1 13.63 13.56ZM5.14 14.23A6.41 6.41 0 0 0 6.61 15.04A6.5 6.5 0 0 0 12.86 14.23A4.34 4.34 0 0 0 12.11 13.24A4.4 4.4 0 0 0 5.14 14.23ZM7.36 5.41A2.32 2.32 0 0 0 10.64 8.69A2.32 2.32 0 0 0 7.36 5.41ZM7.68 7.05A1.32 1.32 0 0 0 10.32 7.05A1.32 1.32 0 0 0 7.68 7.05Z');
