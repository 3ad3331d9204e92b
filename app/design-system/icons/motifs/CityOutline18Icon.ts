// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CityOutline18Icon = createIcon('CityOutline18Icon', 18, 18, 'M4 2A1 1 0 0 1 5 1H11A1 1 0 0 1 12 2V8H16A1 1 0 0 1 17 9V16A1 1 0 0 1 16 17H2A1 1 0 0 1 1 16V12A1 1 0 0 1 2 11H4V2ZM8 16V12H2V16H8ZM8 11V9A1 1 0 0 1 9 8H11V2H5V11H6V3H7V11H8ZM9 16V9H16V16H9Z');
