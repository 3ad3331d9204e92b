// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleFill24Icon = createIcon('DeleteCircleFill24Icon', 24, 24, [{"type":"path","d":"M5.63 18.37A9 9 0 0 1 18.37 5.63A9 9 0 0 1 5.63 18.37ZM12 10.76L10.02 8.78A.87 .87 0 0 0 8.78 10.02L10.76 12L8.78 13.98A.87 .87 0 0 0 10.02 15.22L12 13.24L13.98 15.22A.87 .87 0 0 0 15.22 13.98L13.24 12L15.22 10.02A.87 .87 0 0 0 13.98 8.78L12 10.76Z","fillRule":"evenodd"},{"type":"path","d":"M5.63 18.37A9 9 0 0 1 18.37 5.63A9 9 0 0 1 5.63 18.37ZM12 10.76L10.02 8.78A.87 .87 0 0 0 8.78 10.02L10.76 12L8.78 13.98A.87 .87 0 0 0 10.02 15.22L12 13.24L13.98 15.22A.87 .87 0 0 0 15.22 13.98L13.24 12L15.22 10.02A.87 .87 0 0 0 13.98 8.78L12 10.76Z","fillRule":"evenodd"}]);
