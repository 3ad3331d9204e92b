// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a ring and a cross in one path. Ring points lie inside one outline, the space between
 * inside two and the cross inside three, so an even-odd fill paints ring and cross.
 */
export const DeleteCircleOutline18Icon = createIcon('DeleteCircleOutline18Icon', 18, 18, 'M1.5 9A7.5 7.5 0 0 1 16.5 9A7.5 7.5 0 0 1 1.5 9ZM2.5 9A6.5 6.5 0 0 1 15.5 9A6.5 6.5 0 0 1 2.5 9ZM11.85 11.15L9.71 9L11.85 6.85A.5 .5 0 0 0 11.15 6.15L9 8.29L6.85 6.15A.5 .5 0 0 0 6.15 6.85L8.29 9L6.15 11.15A.5 .5 0 0 0 6.85 11.85L9 9.71L11.15 11.85A.5 .5 0 0 0 11.85 11.15Z');
