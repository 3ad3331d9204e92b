// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Unlike the other sizes, this one is stroked: the ring is an open arc, left without Z, whose gap
 * holds the disc at 18 18.
 */
export const TokensFill24Icon = createIcon('TokensFill24Icon', 24, 24, [{"type":"circle","cx":12,"cy":12,"r":3,"fill":"theme","stroke":"theme"},{"type":"path","d":"M19.17 16.57A8.5 8.5 0 0 0 13.6 3.65A8.5 8.5 0 0 0 3.65 13.6A8.5 8.5 0 0 0 16.57 19.17","stroke":"theme","strokeLinejoin":"round"},{"type":"circle","cx":18,"cy":18,"r":1.5,"fill":"theme","stroke":"theme"}]);
