// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DepartureFill42Icon = createIcon('DepartureFill42Icon', 42, 42, [{"type":"circle","cx":21,"cy":21,"r":12.85,"stroke":"theme","strokeWidth":7.3}]);
