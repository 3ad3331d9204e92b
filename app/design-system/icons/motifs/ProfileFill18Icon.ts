// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The inner 6.5 radius arc breaks off to follow the shoulders, which leaves the body solid and
 * joined to the surrounding ring.
 */
export const ProfileFill18Icon = createIcon('ProfileFill18Icon', 18, 18, 'M9 1.5A7.5 7.5 0 0 0 9 16.5A7.5 7.5 0 0 0 9 1.5ZM9 2.5A6.5 6.5 0 0 0 4.22 13.4L4.55 11.94A2.5 2.5 0 0 1 6.99 10H11.01A2.5 2.5 0 0 1 13.45 11.94L13.78 13.4A6.5 6.5 0 0 0 9 2.5ZM7.23 4.73A2.5 2.5 0 0 0 10.77 8.27A2.5 2.5 0 0 0 7.23 4.73Z');
