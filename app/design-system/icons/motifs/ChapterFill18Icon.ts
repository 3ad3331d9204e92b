// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws an open book as one silhouette with two page openings, leaving a spine strip from x 8.5 to
 * 9.5. The pages wind against the silhouette, so they stay open under either fill rule.
 */
export const ChapterFill18Icon = createIcon('ChapterFill18Icon', 18, 18, [{"type":"path","d":"M3.5 3.4Q5.8 2.48 8.1 3.8H9.9Q12.2 2.48 14.5 3.4V4.03L16 4.7Q16.5 4.9 16.5 5.4V13.2Q16.5 13.7 15.9 13.7Q11.75 13.5 9 15.1Q6.25 13.5 2.1 13.7Q1.5 13.7 1.5 13.2V5.4Q1.5 4.9 2 4.7L3.5 4.03V3.4ZM8.39 5.19Q7.21 4.29 6.07 4.08A3.8 3.8 0 0 0 4.5 4.13V11.19Q6.51 11.14 8.5 12.15V5.28L8.39 5.19ZM13.5 11.19V4.13A3.88 3.88 0 0 0 11.93 4.08Q10.79 4.29 9.61 5.19L9.5 5.28V12.15Q11.49 11.14 13.5 11.19Z"}]);
