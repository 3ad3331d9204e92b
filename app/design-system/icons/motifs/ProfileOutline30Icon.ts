// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Five subpaths alternate filled and empty areas: disc, background, head, head opening, body
 * opening. Each inner radius is one less than its partner, such as 4.5 and 3.5 for the head.
 */
export const ProfileOutline30Icon = createIcon('ProfileOutline30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM15 4A11 11 0 0 0 7.24 22.8L7.86 19.72A4 4 0 0 1 11.78 16.5H18.22A4 4 0 0 1 22.14 19.72L22.76 22.8A11 11 0 0 0 15 4ZM10.5 10.5A4.5 4.5 0 0 1 19.5 10.5A4.5 4.5 0 0 1 10.5 10.5ZM11.75 11.79A3.5 3.5 0 0 1 18.25 9.21A3.5 3.5 0 0 1 11.75 11.79ZM15 26A11 11 0 0 1 8.11 23.57L8.84 19.91A3 3 0 0 1 11.78 17.5H18.22A3 3 0 0 1 21.16 19.91L21.89 23.57A11 11 0 0 1 15 26Z');
