import { JourneyType } from '../../travel/trips/ticketEnumerations';
import type { TicketValidation } from '../../travel/trips/trip';

type Kind = Pick<TicketValidation, 'journey'>;

export const isZoneTicketValidation = ({ journey }: Kind) => journey?.journeyType === JourneyType.ZONE;
export const isSeasonTicketValidation = ({ journey }: Kind) => journey?.journeyType === JourneyType.SEASON_STATION;
export const isMultiModalTicketValidation = (validation: Kind) =>
  !isZoneTicketValidation(validation) && !isSeasonTicketValidation(validation);

export const passengerTypeIsDiscounted = (passengerType: string) => !passengerType.includes('ADULT');
