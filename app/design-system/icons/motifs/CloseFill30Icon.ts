// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const CloseFill30Icon = createIcon('CloseFill30Icon', 30, 30, 'M15 13.59L7.21 5.79A1 1 0 0 0 5.79 7.21L13.59 15L5.79 22.79A1 1 0 0 0 7.21 24.21L15 16.41L22.79 24.21A1 1 0 0 0 24.21 22.79L16.41 15L24.21 7.21A1 1 0 0 0 22.79 5.79L15 13.59Z');
