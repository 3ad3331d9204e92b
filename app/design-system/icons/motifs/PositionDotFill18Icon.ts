// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PositionDotFill18Icon = createIcon('PositionDotFill18Icon', 18, 18, [{"type":"path","d":"M1.5 8.5A7.5 7.5 0 0 1 16.5 8.5A7.5 7.5 0 0 1 1.5 8.5Z","fill":"white"},{"type":"path","d":"M4.5 8.5A4.5 4.5 0 0 1 13.5 8.5A4.5 4.5 0 0 1 4.5 8.5Z","fill":"#4285F4"}]);
