// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DepartureFill30Icon = createIcon('DepartureFill30Icon', 30, 30, [{"type":"circle","cx":15,"cy":15,"r":9,"stroke":"theme","strokeWidth":6}]);
