import type { Moment } from 'moment-timezone';

/** Whether the new Swedish sales, which include round trips, cover a journey at this time. They have not begun yet. */
export const isValidFromAfterFirstTravelDateInSweden = (_time: Moment, _firstTravelDate: string): boolean => false;
