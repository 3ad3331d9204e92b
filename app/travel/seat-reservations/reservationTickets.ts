import type { Trip } from '../trips/trip';

/** Whether it is a season ticket for buses, with which places on a bus can be reserved. */
export const isSeasonTicketBus = ({ seasonAndZoneTicketInformation }: Trip): boolean =>
  Boolean(seasonAndZoneTicketInformation?.turnitSeasonTicketMetadata);

export const getFirstTicketId = ({ validations }: Trip): string | undefined => validations?.[0]?.ticketId;

/** The id of the first part of the ticket with this `JourneyType`. */
export const getTicketIdOfType = ({ validations }: Trip, journeyType: string): string | undefined =>
  validations?.find(({ journey }) => journey?.journeyType === journeyType)?.ticketId;
