// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * Bed, sleeper and two Z shapes. The head's radius 3 circle touches the base at y 22 and is
 * hollowed by a radius 2 circle; the slot in the base is one unit tall.
 */
export const SleepFill30Icon = createIcon('SleepFill30Icon', 30, 30, 'M13 4H18A.5 .5 0 0 1 18.35 4.85L14.21 9H18A.5 .5 0 0 1 18 10H13A.5 .5 0 0 1 12.65 9.15L16.79 5H13A.5 .5 0 0 1 13 4ZM10 10H6.5A.5 .5 0 0 0 6.5 11H8.79L6.15 13.65A.5 .5 0 0 0 6.5 14.5H10A.5 .5 0 0 0 10 13.5H7.71L10.35 10.85A.5 .5 0 0 0 10 10ZM11.5 14.5A.5 .5 0 0 0 11 15V22H7.5A3 3 0 0 0 7.5 16A3 3 0 0 0 7.5 22H4V16.5A.5 .5 0 0 0 3 16.5V25.5A.5 .5 0 0 0 3.5 26H26.5A.5 .5 0 0 0 27 25.5V22.5A.5 .5 0 0 0 26.5 22H26V19.5A5 5 0 0 0 21 14.5H11.5ZM7.5 17A2 2 0 0 0 7.5 21A2 2 0 0 0 7.5 17ZM4 24V25H26V24H4Z');
