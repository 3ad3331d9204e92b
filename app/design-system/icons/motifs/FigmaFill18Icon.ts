// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a four-part mark in fixed greys, one fill per path. The parts share edges at y 6.67 and
 * 11.33 and at x 8.5, so moving one edge means moving its neighbour's; the top pill spans both
 * columns.
 */
export const FigmaFill18Icon = createIcon('FigmaFill18Icon', 18, 18, [{"type":"path","d":"M6 6.67H8.5V11.33H6C4.62 11.33 3.5 10.29 3.5 9C3.5 7.71 4.62 6.67 6 6.67Z","fill":"#AFB2B3"},{"type":"path","d":"M8.5 9C8.5 7.71 9.62 6.67 11 6.67C12.38 6.67 13.5 7.71 13.5 9C13.5 10.29 12.38 11.33 11 11.33C9.62 11.33 8.5 10.29 8.5 9Z","fill":"#AFB2B3"},{"type":"path","d":"M6 11.33H8.5V13.67C8.5 14.96 7.38 16 6 16C4.62 16 3.5 14.96 3.5 13.67C3.5 12.38 4.62 11.33 6 11.33Z","fill":"#D7D8D9"},{"type":"path","d":"M3.5 4.33C3.5 3.04 4.62 2 6 2H11C12.38 2 13.5 3.04 13.5 4.33C13.5 5.62 12.38 6.67 11 6.67H6C4.62 6.67 3.5 5.62 3.5 4.33Z","fill":"#888B8E"}]);
