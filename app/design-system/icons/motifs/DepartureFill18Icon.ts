// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DepartureFill18Icon = createIcon('DepartureFill18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":5.75,"stroke":"theme","strokeWidth":3.5}]);
