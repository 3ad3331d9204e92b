// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const Youtube18Icon = createIcon('Youtube18Icon', 18, 18, 'M15.53 3.52A63.41 63.41 0 0 0 2.47 3.52Q1.2 3.68 1.05 5.02A26.63 26.63 0 0 0 1.05 12.97Q1.2 14.33 2.47 14.47A63.41 63.41 0 0 0 15.53 14.47Q16.8 14.33 16.95 12.97A26.63 26.63 0 0 0 16.95 5.02Q16.8 3.68 15.53 3.52ZM11.63 9L7.31 6.55V11.45L11.63 9Z');
