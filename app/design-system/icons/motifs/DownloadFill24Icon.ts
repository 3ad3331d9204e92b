// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadFill24Icon = createIcon('DownloadFill24Icon', 24, 24, 'M12.88 3.63V13.58L16.08 10.47A.87 .87 0 0 1 17.3 11.73L12.61 16.28A.88 .88 0 0 1 11.39 16.28L6.7 11.73A.87 .87 0 0 1 7.92 10.47L11.13 13.58V3.63A.87 .87 0 0 1 12.88 3.63ZM21.25 19.88A.88 .88 0 0 0 20.38 19H3.63A.87 .87 0 0 0 3.63 20.75H20.38A.88 .88 0 0 0 21.25 19.88Z');
