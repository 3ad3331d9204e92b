// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOffOutline30Icon = createIcon('SoundOffOutline30Icon', 30, 31, [{"type":"path","d":"M3 12.25A1.25 1.25 0 0 1 4.25 11H8.28L13.46 6.97A1.25 1.25 0 0 1 15.48 7.96V22.04A1.25 1.25 0 0 1 13.46 23.03L8.28 19H4.25A1.25 1.25 0 0 1 3 17.75V12.25ZM4.07 17.93A.25 .25 0 0 0 4.25 18H8.62L14.08 22.24A.25 .25 0 0 0 14.48 22.04V7.96A.25 .25 0 0 0 14.08 7.76L8.62 12H4.25A.25 .25 0 0 0 4 12.25V17.75A.25 .25 0 0 0 4.07 17.93Z"},{"type":"path","d":"M19.46 11.57L22.82 14.35L26.18 11.57A.5 .5 0 0 1 26.82 12.35L23.61 15L26.82 17.65A.5 .5 0 0 1 26.18 18.43L22.82 15.65L19.46 18.43A.5 .5 0 0 1 18.82 17.65L22.03 15L18.82 12.35A.5 .5 0 0 1 19.46 11.57Z","fillRule":"evenodd"}]);
