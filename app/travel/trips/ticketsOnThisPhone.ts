import moment from 'moment-timezone';
import { toPhoneTime } from '../../core/http/serverClock';
import type { TicketValidation, Trip } from './trip';
import { isTripExpired } from './tripTimes';

export const isValidationOnThisPhone = ({ belongsTo }: Pick<TicketValidation, 'belongsTo'>) =>
  belongsTo.belongsOn === 'CURRENT_DEVICE';

export const tripTicketsOnCurrentDevice = ({ validations }: Pick<Trip, 'validations'>) =>
  validations?.some(isValidationOnThisPhone) ?? false;

/** Whether the ticket is on another phone and can be moved. Ended tickets can't. */
export const canMoveHere = (trip: Trip) => !tripTicketsOnCurrentDevice(trip) && !isTripExpired(trip);

/** Until when a ticket is hidden after a move between phones. A slow phone clock doesn't prolong this. */
export function getEndOfTransfer({ hideValidationButtonUntil }: Pick<Trip, 'hideValidationButtonUntil'>): number {
  if (!hideValidationButtonUntil) return 0;
  const end = moment(hideValidationButtonUntil).valueOf();
  return Math.min(end, toPhoneTime(end));
}

/** After a move between phones, inspection has to wait until the backend knows the new phone. */
export const shouldShowValidationButtonAfterTransfer = (trip: Pick<Trip, 'hideValidationButtonUntil'>): boolean =>
  getEndOfTransfer(trip) < Date.now();
