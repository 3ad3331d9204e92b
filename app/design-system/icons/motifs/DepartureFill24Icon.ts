// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DepartureFill24Icon = createIcon('DepartureFill24Icon', 24, 24, [{"type":"circle","cx":12,"cy":12,"r":7,"stroke":"theme","strokeWidth":4}]);
