// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleOutline30Icon = createIcon('DeleteCircleOutline30Icon', 30, 30, 'M3 15A12 12 0 0 1 27 15A12 12 0 0 1 3 15ZM4 15A11 11 0 0 1 26 15A11 11 0 0 1 4 15ZM11.67 10.97L15 14.29L18.33 10.97A.5 .5 0 0 1 19.03 11.67L15.71 15L19.03 18.33A.5 .5 0 0 1 18.33 19.03L15 15.71L11.67 19.03A.5 .5 0 0 1 10.97 18.33L14.29 15L10.97 11.67A.5 .5 0 0 1 11.67 10.97Z');
