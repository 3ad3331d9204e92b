import moment from 'moment-timezone';
import { toPhoneTime } from '../../core/http/serverClock';
import type { TicketValidation, Trip } from './trip';
import { isTripExpired } from './tripTimes';

export const isValidationOnThisPhone = ({ belongsTo }: Pick<TicketValidation, 'belongsTo'>) =>
  belongsTo.belongsOn === 'CURRENT_DEVICE';

export const tripTicketsOnCurrentDevice = ({ validations }: Pick<Trip, 'validations'>) =>
  validations?.some(isValidationOnThisPhone) ?? false;

/** Another phone holds it. What has ended is of no use on this one either. */
export const canMoveHere = (trip: Trip) => !tripTicketsOnCurrentDevice(trip) && !isTripExpired(trip);

/** Until then a ticket that was moved between phones is hidden, by the phone's clock. One that is slow hides it no longer. */
export function getEndOfTransfer({ hideValidationButtonUntil }: Pick<Trip, 'hideValidationButtonUntil'>): number {
  if (!hideValidationButtonUntil) return 0;
  const end = moment(hideValidationButtonUntil).valueOf();
  return Math.min(end, toPhoneTime(end));
}

/** After a move between phones inspection waits until the backend knows the new one. */
export const shouldShowValidationButtonAfterTransfer = (trip: Pick<Trip, 'hideValidationButtonUntil'>): boolean =>
  getEndOfTransfer(trip) < Date.now();
