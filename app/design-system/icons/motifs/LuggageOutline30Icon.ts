// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Builds a suitcase from stroked shapes instead of one filled path. The handle path runs on down
 * past the case top to draw a hanging tag, and the r=1.5 wheels at y=26 just touch the case bottom
 * at 24.5.
 */
export const LuggageOutline30Icon = createIcon('LuggageOutline30Icon', 30, 30, [{"type":"path","d":"M12 7.5V2.5H18V7.5V11L19 12V16H17V12L18 11","stroke":"theme","strokeLinejoin":"round"},{"type":"path","d":"M7.5 8.75A1.25 1.25 0 0 1 8.75 7.5H21.25A1.25 1.25 0 0 1 22.5 8.75V23.25A1.25 1.25 0 0 1 21.25 24.5H8.75A1.25 1.25 0 0 1 7.5 23.25Z","stroke":"theme","strokeLinecap":"round","strokeLinejoin":"round"},{"type":"circle","cx":19,"cy":26,"r":1.5,"stroke":"theme"},{"type":"circle","cx":11,"cy":26,"r":1.5,"stroke":"theme"},{"type":"circle","cx":19,"cy":26,"r":1.5,"stroke":"theme"},{"type":"circle","cx":11,"cy":26,"r":1.5,"stroke":"theme"}]);
