// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws one disc of radius 12, without a separate ring; the cross winds against it and so cuts
 * through under either fill rule.
 */
export const DeleteCircleFill30Icon = createIcon('DeleteCircleFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM10.85 10.15L15 14.29L19.15 10.15A.5 .5 0 0 1 19.85 10.85L15.71 15L19.85 19.15A.5 .5 0 0 1 19.15 19.85L15 15.71L10.85 19.85A.5 .5 0 0 1 10.15 19.15L14.29 15L10.15 10.85A.5 .5 0 0 1 10.85 10.15Z');
