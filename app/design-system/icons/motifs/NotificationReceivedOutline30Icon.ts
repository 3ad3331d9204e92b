// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Outlined bell interrupted by a red circle of radius 5.5. The wall ends follow a 6.5 arc about
 * the circle's centre, so the clearance is one unit.
 */
export const NotificationReceivedOutline30Icon = createIcon('NotificationReceivedOutline30Icon', 30, 30, [{"type":"circle","cx":21.5,"cy":8.5,"r":5.5,"fill":"#ED0000"},{"type":"path","d":"M20.48 14.92L22.98 22H7.02L10 13.57V9A5 5 0 0 1 16.58 4.26A6.5 6.5 0 0 1 17.36 3.49A6 6 0 0 0 9 9V13.4L5.95 22H5.5A.5 .5 0 0 0 5.5 23H11A4 4 0 0 0 19 23H24.5A.5 .5 0 0 0 24.5 22H24.05L21.57 15A6.5 6.5 0 0 1 20.48 14.92ZM15 26A3 3 0 0 1 12 23H18A3 3 0 0 1 15 26Z","fillRule":"evenodd"}]);
