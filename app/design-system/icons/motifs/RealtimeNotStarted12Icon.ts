// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeNotStarted12Icon = createIcon('RealtimeNotStarted12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":4.666666666666667,"fill":"#D7D8D9"},{"type":"circle","cx":6,"cy":6,"r":2,"fill":"#888B8E"}]);
