import { isTripSingleZoneTicket } from './itemKinds';
import { SendToOthersType } from './ticketEnumerations';
import { tripTicketsOnCurrentDevice } from './ticketsOnThisPhone';
import type { Trip } from './trip';
import { isTripActive, isTripExpired } from './tripTimes';

/** A ticket from another traveller that waits to be started. */
export const isReceivedTicketAndNotActiveOrExpired = (trip: Trip): boolean =>
  isTripSingleZoneTicket(trip) &&
  trip.seasonAndZoneTicketInformation?.sendToOthersType === SendToOthersType.TRANSFERRED &&
  tripTicketsOnCurrentDevice(trip) &&
  !isTripExpired(trip) &&
  !isTripActive(trip);
