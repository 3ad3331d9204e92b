// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadOutline30Icon = createIcon('DownloadOutline30Icon', 30, 30, [{"type":"path","d":"M15.5 18.95V4.25A.5 .5 0 0 0 14.5 4.25V18.95L9.33 13.79A.5 .5 0 0 0 8.63 14.49L14.65 20.51A.5 .5 0 0 0 15.35 20.51L21.37 14.49A.5 .5 0 0 0 20.67 13.79L15.5 18.95Z","fillRule":"evenodd"},{"type":"path","d":"M4.25 26.25A.5 .5 0 0 1 4.25 25.25H25.75A.5 .5 0 0 1 25.75 26.25H4.25Z","fillRule":"evenodd"}]);
