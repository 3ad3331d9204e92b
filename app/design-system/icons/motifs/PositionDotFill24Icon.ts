// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionDotFill24Icon = createIcon('PositionDotFill24Icon', 24, 24, [{"type":"path","d":"M3 12A9 9 0 0 1 21 12A9 9 0 0 1 3 12Z","fill":"white"},{"type":"circle","cx":12,"cy":12,"r":5.4,"fill":"#4285F4"}]);
