// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The slash path relies on even-odd filling to hollow the cone and box. The second path has no
 * holes, hence no fill rule, and starts clear of the slash.
 */
export const SoundOffOutline24Icon = createIcon('SoundOffOutline24Icon', 24, 25, [{"type":"path","d":"M16.51 5.57L18.63 3.17A.5 .5 0 0 1 19.37 3.83L17 6.52L16 7.66L9.4 15.13L4.37 20.83A.5 .5 0 0 1 3.63 20.17L7.68 15.57L7.5 15.5H5A1.5 1.5 0 0 1 3.5 14V10A1.5 1.5 0 0 1 5 8.5H7.5L8.5 8.13L15.65 5.5A1 1 0 0 1 16.51 5.57ZM15.62 6.57L8.5 9.2V14.64L15.62 6.57ZM7.5 9.5V14.5H5A.5 .5 0 0 1 4.5 14V10A.5 .5 0 0 1 5 9.5H7.5Z","fillRule":"evenodd"},{"type":"path","d":"M9.7 16.31L10.41 15.51L16 17.57V9.17L17 8.03V17.57A1 1 0 0 1 15.65 18.5L9.7 16.31Z"}]);
