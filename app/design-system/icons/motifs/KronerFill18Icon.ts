// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a coin in two even-odd paths: a disc of radius 7.5 with the letters "kr" cut out, then a
 * 1-unit ring that retraces the rim down to radius 6.5.
 */
export const KronerFill18Icon = createIcon('KronerFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM6.5 7H7.3V8.88L8.9 7H9.9L8.4 8.75L10.1 11H9.1L7.85 9.35L7.3 9.98V11H6.5V7ZM11.35 8.1H10.6V11H11.35V9.7Q11.35 9.2 11.57 9Q11.78 8.82 12.26 8.87L12.34 8.13Q11.76 8.06 11.35 8.26V8.1Z","fillRule":"evenodd"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5Z","fillRule":"evenodd"}]);
