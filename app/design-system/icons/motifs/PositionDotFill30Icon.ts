// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionDotFill30Icon = createIcon('PositionDotFill30Icon', 30, 30, [{"type":"path","d":"M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15Z","fill":"white"},{"type":"circle","cx":15,"cy":15,"r":7.2,"fill":"#4285F4"}]);
