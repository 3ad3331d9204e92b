// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeOnRoute12Icon = createIcon('RealtimeOnRoute12Icon', 12, 12, [{"type":"circle","cx":6,"cy":6,"r":4.666666666666667,"fill":"#B2DFD7"},{"type":"circle","cx":6,"cy":6,"r":2,"fill":"#00957A"}]);
