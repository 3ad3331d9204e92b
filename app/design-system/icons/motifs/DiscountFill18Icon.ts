// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DiscountFill18Icon = createIcon('DiscountFill18Icon', 18, 18, [{"type":"path","d":"M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM5.95 7.86A1.35 1.35 0 0 1 7.85 5.94A1.35 1.35 0 0 1 5.95 7.86ZM11.59 7.11L7.11 11.59A.5 .5 0 0 1 6.41 10.89L10.89 6.41A.5 .5 0 0 1 11.59 7.11ZM10.15 10.14A1.35 1.35 0 0 0 12.05 12.06A1.35 1.35 0 0 0 10.15 10.14Z","fillRule":"evenodd"},{"type":"path","d":"M6.55 6.9A.35 .35 0 0 0 7.25 6.9A.35 .35 0 0 0 6.55 6.9ZM10.75 11.1A.35 .35 0 0 1 11.45 11.1A.35 .35 0 0 1 10.75 11.1Z","fillRule":"evenodd"}]);
