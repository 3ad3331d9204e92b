// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a heart outline from two contours whose lobe radii, 3.75 and 2.75, leave a 1-unit line.
 * The highlight is the same subpath as in LikeFill18Icon, so keep the two in step.
 */
export const LikeOutline18Icon = createIcon('LikeOutline18Icon', 18, 18, 'M2.03 6.21A3.75 3.75 0 0 1 9 4.29A3.75 3.75 0 0 1 15.97 6.21A3.75 3.75 0 0 1 15.24 8.43L9.97 15.59A1.2 1.2 0 0 1 8.03 15.59L2.76 8.44A3.75 3.75 0 0 1 2.03 6.21ZM3.57 7.84A2.75 2.75 0 0 1 7.72 4.27A2.75 2.75 0 0 1 8.14 4.8L9 6.24L9.86 4.8A2.75 2.75 0 0 1 14.97 6.21A2.75 2.75 0 0 1 14.43 7.84L9.16 15A.2 .2 0 0 1 8.84 15L3.57 7.84ZM3.54 6.41A2.25 2.25 0 0 1 5.01 4.1A.5 .5 0 0 1 5.35 5.04A1.25 1.25 0 0 0 4.53 6.32A.5 .5 0 0 1 3.54 6.41Z');
