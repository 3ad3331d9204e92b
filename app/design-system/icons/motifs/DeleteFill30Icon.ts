// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Draws a bin whose lid is a plain bar and whose body is a separate tapering shape. The bar ends
 * at y 7.22 and the body starts at 7.8, so a gap of .58 shows between them.
 */
export const DeleteFill30Icon = createIcon('DeleteFill30Icon', 30, 30, 'M11.8 6.22V4.75A1.75 1.75 0 0 1 13.55 3H16.45A1.75 1.75 0 0 1 18.2 4.75V6.22H22.5A.5 .5 0 0 1 22.5 7.22H7.5A.5 .5 0 0 1 7.5 6.22H11.8ZM12.8 6.22H17.2V4.75A.75 .75 0 0 0 16.45 4H13.55A.75 .75 0 0 0 12.8 4.75V6.22ZM8.28 7.8H21.72L20.85 25.22A1.88 1.88 0 0 1 18.98 27H11.02A1.87 1.87 0 0 1 9.15 25.22L8.28 7.8ZM13.25 12.24V22.36A.5 .5 0 0 1 12.25 22.36V12.24A.5 .5 0 0 1 13.25 12.24ZM17.75 22.36V12.24A.5 .5 0 0 0 16.75 12.24V22.36A.5 .5 0 0 0 17.75 22.36Z');
