import { SeasonOrZoneTicketBaseType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';

/** "to" leads from the first station of the ticket to the second, "from" back again. */
export type TicketDirection = 'to' | 'from';

const isStationBased = ({ seasonAndZoneTicketInformation: ticket }: Trip) =>
  ticket?.type === SeasonOrZoneTicketBaseType.SEASON_TICKET_STATION_BASED;

export const getStationFromCode = (trip: Trip): string | undefined => {
  const ticket = trip.seasonAndZoneTicketInformation;
  return isStationBased(trip) ? ticket?.fromId : ticket?.zones?.[0];
};

export const getStationToCode = (trip: Trip): string | undefined => {
  const ticket = trip.seasonAndZoneTicketInformation;
  return isStationBased(trip) ? ticket?.toId : ticket?.zones?.at(-1);
};

export const getStationFrom = (trip: Trip): string | undefined => {
  const ticket = trip.seasonAndZoneTicketInformation;
  return isStationBased(trip) ? ticket?.from : ticket?.turnitSeasonTicketMetadata?.firstZoneName;
};

export const getStationTo = (trip: Trip): string | undefined => {
  const ticket = trip.seasonAndZoneTicketInformation;
  return isStationBased(trip) ? ticket?.to : ticket?.turnitSeasonTicketMetadata?.secondZoneName;
};

/** The station codes from start to end of a direction. Undefined if the ticket lacks one of them. */
export function getStationCodes(trip: Trip, direction: TicketDirection): [from: string, to: string] | undefined {
  const [start, end] = [getStationFromCode(trip), getStationToCode(trip)];
  if (!start || !end) return undefined;
  return direction === 'to' ? [start, end] : [end, start];
}
