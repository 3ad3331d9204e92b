// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadOutline18Icon = createIcon('DownloadOutline18Icon', 18, 18, 'M9.75 2.4V10.63L12.63 7.88A.5 .5 0 0 1 13.32 8.6L9.6 12.16A.5 .5 0 0 1 8.9 12.16L5.18 8.6A.5 .5 0 0 1 5.87 7.88L8.75 10.63V2.4A.5 .5 0 0 1 9.75 2.4ZM16.4 15.1A.5 .5 0 0 0 15.9 14.6H2.6A.5 .5 0 0 0 2.6 15.6H15.9A.5 .5 0 0 0 16.4 15.1Z');
