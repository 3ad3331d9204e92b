// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DownloadOutline24Icon = createIcon('DownloadOutline24Icon', 24, 24, 'M12.5 3.25V14.65L16.55 10.71A.5 .5 0 0 1 17.25 11.43L12.35 16.19A.5 .5 0 0 1 11.65 16.19L6.75 11.43A.5 .5 0 0 1 7.45 10.71L11.5 14.65V3.25A.5 .5 0 0 1 12.5 3.25ZM21.25 20.25A.5 .5 0 0 0 20.75 19.75H3.25A.5 .5 0 0 0 3.25 20.75H20.75A.5 .5 0 0 0 21.25 20.25Z');
