// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Even-odd nesting goes four deep, so the order of fill and gap matters: disc filled, background
 * cut, cap and head filled, face cut. The knot and strip of the tie are cut from the body.
 */
export const TicketControlFill24Icon = createIcon('TicketControlFill24Icon', 24, 24, 'M5.63 5.63A9 9 0 0 0 18.37 18.37A9 9 0 0 0 5.63 5.63ZM12 4A8 8 0 0 0 6.38 17.7L6.79 15.25A1.5 1.5 0 0 1 8.27 14H15.73A1.5 1.5 0 0 1 17.21 15.25L17.62 17.7A8 8 0 0 0 12 4ZM9 6.75A1.5 1.5 0 0 1 10.5 5.25H13.5A1.5 1.5 0 0 1 15 6.75V8.5A3.25 3.25 0 0 1 12 13A3.25 3.25 0 0 1 9 8.5H7.5A.5 .5 0 0 1 7.5 7.5H9V6.75ZM10.13 8.5A2.25 2.25 0 0 0 12 12A2.25 2.25 0 0 0 13.87 8.5H10.13ZM11.5 15V15.7A.3 .3 0 0 0 11.8 16H12.2A.3 .3 0 0 0 12.5 15.7V15H11.5ZM12 20A8 8 0 0 1 11.32 19.97L11.7 17H12.3L12.68 19.97A8 8 0 0 1 12 20Z');
