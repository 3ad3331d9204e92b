import { isSeasonTicketBus } from '../../travel/seat-reservations/reservationTickets';
import { isSeasonOrZoneTrip, isStationBasedSeasonOrZoneTrip, isTripType } from '../../travel/trips/itemKinds';
import type { TicketListItem } from '../../travel/trips/ticketListItem';
import type { SeasonOrZoneTrip } from '../../travel/trips/trip';
import { isTripValid } from '../../travel/trips/tripTimes';

const hasSeats = (item: TicketListItem): item is SeasonOrZoneTrip =>
  isTripType(item) &&
  isSeasonOrZoneTrip(item) &&
  !isSeasonTicketBus(item) &&
  isStationBasedSeasonOrZoneTrip(item) &&
  item.seasonAndZoneTicketInformation.isEligibleForSeatReservation &&
  isTripValid(item);

/** The season ticket whose seats are shown on the home screen. */
export const getFirstSeatReservationSeasonTrip = (items: TicketListItem[]): SeasonOrZoneTrip | undefined =>
  items.find(hasSeats);
