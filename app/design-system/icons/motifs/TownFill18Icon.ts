// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const TownFill18Icon = createIcon('TownFill18Icon', 18, 18, [{"type":"path","d":"M17 5.5L12.5 1L8 5.5V8.85L12.5 11.42V17H17V5.5ZM14 8.5V5.5H11V8.5H14Z","fillRule":"evenodd"},{"type":"path","d":"M11.5 12L6.25 9L1 12V17H11.5V12ZM7 12H4V15H7V12Z","fillRule":"evenodd"}]);
