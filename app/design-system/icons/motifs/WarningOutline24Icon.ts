// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WarningOutline24Icon = createIcon('WarningOutline24Icon', 24, 24, 'M13.31 2.87L22.11 18.77A1.5 1.5 0 0 1 20.8 21H3.2A1.5 1.5 0 0 1 1.89 18.77L10.69 2.87A1.5 1.5 0 0 1 13.31 2.87ZM12.44 3.36L21.24 19.26A.5 .5 0 0 1 20.8 20H3.2A.5 .5 0 0 1 2.76 19.26L11.56 3.36A.5 .5 0 0 1 12.44 3.36ZM11.5 8.5A.5 .5 0 0 1 12.5 8.5V14.5A.5 .5 0 0 1 11.5 14.5V8.5ZM11.25 16.75A.75 .75 0 0 1 12.75 16.75A.75 .75 0 0 1 11.25 16.75Z');
