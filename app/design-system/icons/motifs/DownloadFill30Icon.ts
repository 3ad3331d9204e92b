// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadFill30Icon = createIcon('DownloadFill30Icon', 30, 30, [{"type":"path","d":"M16 17.51V4.75A1 1 0 0 0 14 4.75V17.51L9.97 13.47A1 1 0 0 0 8.55 14.89L14.29 20.63C14.29 20.63 14.3 20.63 14.3 20.63A1 1 0 0 0 15.71 20.63L21.45 14.89A1 1 0 0 0 20.03 13.47L16 17.51Z","fillRule":"evenodd"},{"type":"path","d":"M4.75 26.25A1 1 0 0 1 4.75 24.25H25.25A1 1 0 0 1 25.25 26.25H4.75Z","fillRule":"evenodd"}]);
