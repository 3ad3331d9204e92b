// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleFill18Icon = createIcon('DeleteCircleFill18Icon', 18, 18, [{"type":"path","d":"M9 16.5A7.5 7.5 0 0 1 9 1.5A7.5 7.5 0 0 1 9 16.5ZM9 10.06L7.37 11.69A.75 .75 0 0 1 6.31 10.63L7.94 9L6.31 7.37A.75 .75 0 0 1 7.37 6.31L9 7.94L10.63 6.31A.75 .75 0 0 1 11.69 7.37L10.06 9L11.69 10.63A.75 .75 0 0 1 10.63 11.69L9 10.06Z","fillRule":"evenodd"},{"type":"path","d":"M9 16.5A7.5 7.5 0 0 1 9 1.5A7.5 7.5 0 0 1 9 16.5ZM9 10.06L7.37 11.69A.75 .75 0 0 1 6.31 10.63L7.94 9L6.31 7.37A.75 .75 0 0 1 7.37 6.31L9 7.94L10.63 6.31A.75 .75 0 0 1 11.69 7.37L10.06 9L11.69 10.63A.75 .75 0 0 1 10.63 11.69L9 10.06Z","fillRule":"evenodd"}]);
