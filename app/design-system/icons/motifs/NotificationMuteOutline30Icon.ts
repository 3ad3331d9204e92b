// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined bell split by a slash, one even-odd path per side. The right path's wall, x=20 to 21,
 * ends on a diagonal parallel to the slash, so the gap stays about one unit wide.
 */
export const NotificationMuteOutline30Icon = createIcon('NotificationMuteOutline30Icon', 30, 30, [{"type":"path","d":"M15 3A6 6 0 0 1 20.77 7.34L24.11 3.19A.5 .5 0 0 1 24.89 3.81L20.99 8.66L20 9.89L10.26 22L9.46 23L6.39 26.81A.5 .5 0 0 1 5.61 26.19L8.17 23H5.5A.5 .5 0 0 1 5.5 22H5.95L9 13.4V9A6 6 0 0 1 15 3ZM8.98 22H7.02L10 13.57V9A5 5 0 0 1 19.96 8.35L8.98 22Z","fillRule":"evenodd"},{"type":"path","d":"M10.74 23H11A4 4 0 0 0 19 23H24.5A.5 .5 0 0 0 24.5 22H24.05L21 13.4V10.24L20 11.49V13.57L22.98 22H11.54L10.74 23ZM15 26A3 3 0 0 1 12 23H18A3 3 0 0 1 15 26Z","fillRule":"evenodd"}]);
