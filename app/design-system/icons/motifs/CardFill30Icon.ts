// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CardFill30Icon = createIcon('CardFill30Icon', 30, 30, [{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 15 26A11 11 0 0 0 15 4Z","fillRule":"evenodd"},{"type":"path","d":"M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM8.28 11.2A1 1 0 0 1 9.28 10.2H20.72A1 1 0 0 1 21.72 11.2V12.98H8.28V11.2ZM8.28 18.8V14.23H21.72V18.8A1 1 0 0 1 20.72 19.8H9.28A1 1 0 0 1 8.28 18.8Z","fillRule":"evenodd"}]);
