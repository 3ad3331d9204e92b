import moment from 'moment-timezone';
import { useState } from 'react';
import { useIsMounted } from '../../../core/lifecycle/useIsMounted';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { whenBackendIsDone } from '../../../core/session/sendAndVerifyChange';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import type {
  ItineraryWithSeatReservation,
  LegWithSeatReservation,
} from '../../../travel/seat-reservations/itineraryWithReservations';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import {
  getReservationDataForTicket,
  reserveSeat as requestSeat,
} from '../../../travel/seat-reservations/seatReservationApi';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';
import type { TicketDirection } from '../departures/ticketStations';
import type { SeatAppSeat } from '../seat-map/SeatAppMessage';
import { Status } from './Status';

export interface SeatChooserParams {
  leg: LegWithSeatReservation;
  itinerary: ItineraryWithSeatReservation;
  trip: Trip;
  /** Reloads the reservations. */
  onSeatReserved: () => Promise<void>;
  direction: TicketDirection;
}

/** Milliseconds to wait for the reloaded reservations, and to show the message of success. */
const PATIENCE_WITH_RELOAD = 5000;
const TIME_TO_READ = 1200;

/** Undefined unless the ticket is for travel between two stations. */
function getRequest({ trip, leg, itinerary, direction }: SeatChooserParams) {
  const { fromId, toId } = trip.seasonAndZoneTicketInformation ?? {};
  const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION);
  const identifier = leg.trainJourney?.identifier;
  if (!fromId || !toId || !ticketId || !identifier) return undefined;
  const [departure, arrival] = direction === 'to' ? [fromId, toId] : [toId, fromId];
  return [departure, arrival, ticketId, identifier, itinerary.departureScheduled] as const;
}

/** Whether the traveller has a seat on the leg. If `seat` is given, it must be that one. */
const isHeld = (journeys: JourneyReservation[], { departureScheduled }: LegWithSeatReservation, seat?: SeatAppSeat) =>
  journeys
    .flatMap(({ legs }) => legs)
    .some(
      ({ departureTime, reservation }) =>
        reservation &&
        moment(departureTime).isSame(departureScheduled, 'minute') &&
        (!seat || `${reservation.railcarId} ${reservation.seatNumber}` === `${seat.carNumber} ${seat.seatNumber}`),
    );

/** Reserves one seat, then closes the screen after a short message of success. */
export function useReserveSeat(params: SeatChooserParams, leave: () => void) {
  const [status, setStatus] = useState<Status>(Status.seatChooserVisible);
  const { run } = useOneAtATime();
  const isMounted = useIsMounted();

  /** Also runs after a late answer, when the traveller may have returned to the departures. */
  const celebrate = async () => {
    await waitAtMost(params.onSeatReserved(), PATIENCE_WITH_RELOAD).catch(doNothingAndReturnUndefined);
    setStatus(Status.seatReservedSuccessfully);
    // A browser's back button may have closed it already.
    setTimeout(() => isMounted.current && leave(), TIME_TO_READ);
  };

  const reserveSeat = async (seat?: SeatAppSeat) => {
    const request = getRequest(params);
    if (!request) return setStatus(Status.reservingSeatFailed);
    setStatus(Status.isReservingSeat);
    const isSameTraveller = createSameTravellerCheck();
    const answer = requestSeat(...request, seat);
    const outcome = await changeOwnData({
      send: () => answer,
      load: () => getReservationDataForTicket(request[2]),
      isDone: ({ journeyReservations }) => isHeld(journeyReservations, params.leg, seat),
    });
    switch (outcome.type) {
      case 'left':
        return setStatus(Status.seatChooserVisible);
      case 'done':
        return celebrate();
      case 'failed':
        remoteLogger.error(LogSource.SEASON_TICKET, 'Reserving seat for periodticket failed', { error: outcome.error });
    }
    setStatus(outcome.type === 'failed' ? Status.reservingSeatFailed : Status.reservingSeatUnclear);
    // A late answer can still bring success. Otherwise, reload the departures when the backend has finished.
    answer.then(
      () => (isSameTraveller() ? celebrate() : undefined),
      () => whenBackendIsDone(answer).then(params.onSeatReserved),
    );
  };

  const handleReserveSeat = ([seat]: SeatAppSeat[]) => {
    if (seat) void run(() => reserveSeat(seat));
  };

  const onError = (error: unknown) => {
    remoteLogger.error(LogSource.SEASON_TICKET, 'Error from seat web view', { error });
    setStatus(Status.showingSeatChooserFailed);
  };

  return { status, handleReserveSeat, reserveSeatAutomatically: () => void run(reserveSeat), onError };
}
