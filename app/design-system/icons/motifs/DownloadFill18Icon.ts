// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadFill18Icon = createIcon('DownloadFill18Icon', 18, 18, 'M10 2.65V9.93L12.32 7.72A.75 .75 0 0 1 13.35 8.8L9.77 12.22A.75 .75 0 0 1 8.73 12.22L5.15 8.8A.75 .75 0 0 1 6.18 7.72L8.5 9.93V2.65A.75 .75 0 0 1 10 2.65ZM16.4 14.85A.75 .75 0 0 0 15.65 14.1H2.85A.75 .75 0 0 0 2.85 15.6H15.65A.75 .75 0 0 0 16.4 14.85Z');
