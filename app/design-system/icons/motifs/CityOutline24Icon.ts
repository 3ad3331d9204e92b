// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CityOutline24Icon = createIcon('CityOutline24Icon', 24, 24, 'M6 2A1 1 0 0 0 5 3V15H3A1 1 0 0 0 2 16V21A1 1 0 0 0 3 22H21A1 1 0 0 0 22 21V12A1 1 0 0 0 21 11H15V3A1 1 0 0 0 14 2H6ZM14 11V3H6V15H8V4H9V15H11V4H12V11H14ZM11 16H3V21H11V16ZM12 12V21H21V12H12Z');
