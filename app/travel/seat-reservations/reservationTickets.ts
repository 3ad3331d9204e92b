import type { Trip } from '../trips/trip';

/** A season ticket for two places on bus lines, on which spots are reserved. */
export const isSeasonTicketBus = ({ seasonAndZoneTicketInformation }: Trip): boolean =>
  Boolean(seasonAndZoneTicketInformation?.turnitSeasonTicketMetadata);

export const getFirstTicketId = ({ validations }: Trip): string | undefined => validations?.[0]?.ticketId;

/** Of the first part of the ticket that is of this `JourneyType`. */
export const getTicketIdOfType = ({ validations }: Trip, journeyType: string): string | undefined =>
  validations?.find(({ journey }) => journey?.journeyType === journeyType)?.ticketId;
