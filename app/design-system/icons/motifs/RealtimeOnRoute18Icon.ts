// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeOnRoute18Icon = createIcon('RealtimeOnRoute18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":7,"fill":"#B2DFD7"},{"type":"circle","cx":9,"cy":9,"r":3,"fill":"#00957A"}]);
