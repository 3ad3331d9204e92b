// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeNotStarted18Icon = createIcon('RealtimeNotStarted18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":7,"fill":"#D7D8D9"},{"type":"circle","cx":9,"cy":9,"r":3,"fill":"#888B8E"}]);
