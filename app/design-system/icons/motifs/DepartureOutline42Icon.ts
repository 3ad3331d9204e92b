// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws two one-unit rings directly, without a mask. The four circles alternate in direction, so
 * the gaps stay open under either fill rule.
 */
export const DepartureOutline42Icon = createIcon('DepartureOutline42Icon', 42, 42, [{"type":"path","d":"M4.5 21A16.5 16.5 0 0 1 37.5 21A16.5 16.5 0 0 1 4.5 21ZM5.5 21A15.5 15.5 0 0 0 36.5 21A15.5 15.5 0 0 0 5.5 21ZM10.8 21A10.2 10.2 0 0 1 31.2 21A10.2 10.2 0 0 1 10.8 21ZM11.8 21A9.2 9.2 0 0 0 30.2 21A9.2 9.2 0 0 0 11.8 21Z"}]);
