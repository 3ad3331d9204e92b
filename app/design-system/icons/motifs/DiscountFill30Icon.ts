// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DiscountFill30Icon = createIcon('DiscountFill30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM11.64 13.8A2.16 2.16 0 0 1 11.64 9.48A2.16 2.16 0 0 1 11.64 13.8ZM18.33 10.97L10.97 18.33A.5 .5 0 0 0 11.67 19.03L19.03 11.67A.5 .5 0 0 0 18.33 10.97ZM18.36 16.2A2.16 2.16 0 0 0 18.36 20.52A2.16 2.16 0 0 0 18.36 16.2Z","fillRule":"evenodd"},{"type":"path","d":"M10.48 11.64A1.16 1.16 0 0 0 12.8 11.64A1.16 1.16 0 0 0 10.48 11.64ZM17.2 18.36A1.16 1.16 0 0 1 19.52 18.36A1.16 1.16 0 0 1 17.2 18.36Z","fillRule":"evenodd"}]);
