// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const RealtimeCancelled18Icon = createIcon('RealtimeCancelled18Icon', 18, 18, [{"type":"circle","cx":9,"cy":9,"r":7,"fill":"#FBCCCC"},{"type":"circle","cx":9,"cy":9,"r":3,"fill":"#ED0000"}]);
