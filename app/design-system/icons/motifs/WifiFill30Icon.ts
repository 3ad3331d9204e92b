// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WifiFill30Icon = createIcon('WifiFill30Icon', 30, 30, 'M8.41 6.33A17 17 0 0 0 3.21 9.76A1 1 0 0 0 4.59 11.2A15 15 0 0 1 25.41 11.2A1 1 0 0 0 26.79 9.76A17 17 0 0 0 8.41 6.33ZM6.68 13.36A12 12 0 0 1 23.33 13.36A1 1 0 0 1 21.94 14.8A10 10 0 0 0 8.06 14.8A1 1 0 0 1 6.68 13.36ZM10.14 16.96A7 7 0 0 1 19.86 16.96A1 1 0 0 1 18.47 18.4A5 5 0 0 0 11.53 18.4A1 1 0 0 1 10.14 16.96ZM15 19.5A2.5 2.5 0 0 0 15 24.5A2.5 2.5 0 0 0 15 19.5Z');
