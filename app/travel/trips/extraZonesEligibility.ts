import { isTripSeasonTicket } from './itemKinds';
import type { Ticket } from './olderTicket';
import {
  belongsToOtherDevice,
  isCancelledOrExpired,
  isHereAndNowTicket,
  isPeriodTicket,
  isSingleTicket,
  isValid,
  isVovavTicket,
  isZoneExtensionTicket,
} from './olderTicketRules';
import { SeasonOrZoneTicketBaseType } from './ticketEnumerations';
import type { TicketsAndTrips } from './ticketListItem';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';

/** Whether extra zones can be bought for a single journey with this season ticket. */
export const isSeasonTicketTripEligibleForVovavExtraZones = (trip: Trip): boolean =>
  isTripSeasonTicket(trip) &&
  isTripActive(trip) &&
  trip.seasonAndZoneTicketInformation?.type === SeasonOrZoneTicketBaseType.SEASON_TICKET_ZONE_BASED &&
  trip.seasonAndZoneTicketInformation.isEligibleForExtraZones;

export const hasSeasonTicketTripEligibleForVovavExtraZones = (trips: Trip[]): boolean =>
  trips.some(isSeasonTicketTripEligibleForVovavExtraZones);

/** The same for an older ticket. */
export const isPeriodTicketEligibleForVovavExtraZones = ({
  validFrom,
  validTo,
  isEligibleForExtraZones = false,
}: Ticket): boolean =>
  isTripActive({ earliestValidFrom: validFrom, latestValidTo: validTo }) && isEligibleForExtraZones;

export const hasPeriodTicketEligibleForVovavExtraZones = (tickets: Ticket[]): boolean =>
  tickets.some(isPeriodTicketEligibleForVovavExtraZones);

export const hasSeasonTicketEligibleForVovavExtraZones = ({
  trips,
  tickets,
}: Pick<TicketsAndTrips, 'trips' | 'tickets'>): boolean =>
  hasSeasonTicketTripEligibleForVovavExtraZones(trips) || hasPeriodTicketEligibleForVovavExtraZones(tickets);

/** Whether zones can be added to the older ticket itself. Only one company sells them for a ticket in use. */
export const isEligibleForZoneExtension = (ticket: Ticket): boolean =>
  (isPeriodTicket(ticket) || isHereAndNowTicket(ticket) || isSingleTicket(ticket)) &&
  isVovavTicket(ticket) &&
  isValid(ticket) &&
  !ticket.isEmployeeTicket &&
  !isCancelledOrExpired(ticket) &&
  !belongsToOtherDevice(ticket) &&
  !isZoneExtensionTicket(ticket) &&
  Boolean(ticket.topologyReferenceCode);
