// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleOutline18Icon = createIcon('DeleteCircleOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM11.59 10.89L9.71 9L11.59 7.11A.5 .5 0 0 0 10.89 6.41L9 8.29L7.11 6.41A.5 .5 0 0 0 6.41 7.11L8.29 9L6.41 10.89A.5 .5 0 0 0 7.11 11.59L9 9.71L10.89 11.59A.5 .5 0 0 0 11.59 10.89Z');
