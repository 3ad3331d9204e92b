// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const BatteryOutline18Icon = createIcon('BatteryOutline18Icon', 18, 18, 'M2.13 4A1.13 1.13 0 0 0 1 5.13V12.88A1.13 1.13 0 0 0 2.13 14H14.6A1.13 1.13 0 0 0 15.72 12.88V11A.38 .38 0 0 0 15.77 11H16.63A.38 .38 0 0 0 17 10.63V7.38A.37 .37 0 0 0 16.63 7H15.77A.38 .38 0 0 0 15.72 7V5.13A1.12 1.12 0 0 0 14.6 4H2.13ZM2 5.13V12.88A.12 .12 0 0 0 2.13 13H14.6A.12 .12 0 0 0 14.72 12.88V5.13A.13 .13 0 0 0 14.6 5H2.13A.13 .13 0 0 0 2 5.13ZM2.69 5.89A.3 .3 0 0 0 2.6 6.1V11.9A.3 .3 0 0 0 2.9 12.2H6.14A.3 .3 0 0 0 6.44 11.9V6.1A.3 .3 0 0 0 6.14 5.8H2.9A.3 .3 0 0 0 2.69 5.89Z');
