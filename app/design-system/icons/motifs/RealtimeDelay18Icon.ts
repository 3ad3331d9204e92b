// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeDelay18Icon = createIcon('RealtimeDelay18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":7,"fill":"#FDF3BA"},{"type":"circle","cx":9,"cy":9,"r":3,"fill":"#F1C400"}]);
