// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CardFill18Icon = createIcon('CardFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 9 15.5A6.5 6.5 0 0 0 9 2.5Z","fillRule":"evenodd"},{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM4.8 7A1 1 0 0 1 5.8 6H12.2A1 1 0 0 1 13.2 7V7.74H4.8V7ZM4.8 11V8.99H13.2V11A1 1 0 0 1 12.2 12H5.8A1 1 0 0 1 4.8 11Z","fillRule":"evenodd"}]);
