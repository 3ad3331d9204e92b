import moment from 'moment-timezone';
import type { TicketValidation, Trip } from './trip';

export const isValidationOnThisPhone = ({ belongsTo }: Pick<TicketValidation, 'belongsTo'>) =>
  belongsTo.belongsOn === 'CURRENT_DEVICE';

export const tripTicketsOnCurrentDevice = ({ validations }: Pick<Trip, 'validations'>) =>
  validations?.some(isValidationOnThisPhone) ?? false;

/** After a move between phones inspection waits until the backend knows the new one. */
export const shouldShowValidationButtonAfterTransfer = ({
  hideValidationButtonUntil,
}: Pick<Trip, 'hideValidationButtonUntil'>) =>
  !hideValidationButtonUntil || moment(hideValidationButtonUntil).isBefore(moment());
