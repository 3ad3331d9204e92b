// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a cross inside a 1-unit ring; both ring circles wind clockwise, so the middle is open only
 * under an even-odd fill.
 */
export const ErrorOutline12Icon = createIcon('ErrorOutline12Icon', 12, 12, 'M1 6A5 5 0 0 1 11 6A5 5 0 0 1 1 6ZM2 6A4 4 0 0 1 10 6A4 4 0 0 1 2 6ZM4.85 4.15L6 5.29L7.15 4.15A.5 .5 0 0 1 7.85 4.85L6.71 6L7.85 7.15A.5 .5 0 0 1 7.15 7.85L6 6.71L4.85 7.85A.5 .5 0 0 1 4.15 7.15L5.29 6L4.15 4.85A.5 .5 0 0 1 4.85 4.15Z');
