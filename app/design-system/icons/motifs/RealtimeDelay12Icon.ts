// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeDelay12Icon = createIcon('RealtimeDelay12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":4.666666666666667,"fill":"#FDF3BA"},{"type":"circle","cx":6,"cy":6,"r":2,"fill":"#F1C400"}]);
