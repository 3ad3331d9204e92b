import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { formatServerDate } from '../../../core/formatting/backendDateFormats';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import type { ItineraryWithSeatReservation } from '../../../travel/seat-reservations/itineraryWithReservations';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import { getItineraryWithReservations } from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';
import { getSearchStart } from './getSearchStart';
import { getStationCodes, type TicketDirection } from './ticketStations';
import { useReservations } from './useReservations';

interface Departures {
  itineraries: ItineraryWithSeatReservation[];
  scrollBack: string | null;
  /** Empty when there is no later page. */
  scrollForth: string;
  state: 'loading' | 'found' | 'failed';
}

const NONE: Departures = { itineraries: [], scrollBack: '', scrollForth: '', state: 'found' };
const AWAITED: Departures = { ...NONE, state: 'loading' };
const DIRECTIONS = ['from', 'to'] as const;

interface DeparturesInput {
  trip: Trip;
  direction: TicketDirection;
  activeDate: Moment;
  updateReservationData: (data: SeatReservationData) => void;
  onFailure: (error: unknown) => void;
}

/** Returns the search for one direction, or undefined if the ticket doesn't contain its stations. */
function getSearch(trip: Trip, direction: TicketDirection) {
  const way = getStationCodes(trip, direction);
  const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION);
  if (!way || !ticketId) return undefined;
  return (time: Moment, page?: string) => getItineraryWithReservations(ticketId, ...way, formatServerDate(time), page);
}

/** The departures of a day in both directions, of which one is shown. */
export function useDepartures(input: DeparturesInput) {
  const latest = useLatestValue(input);
  const { trip, direction, activeDate } = input;
  const [departures, setDepartures] = useState({ to: NONE, from: NONE });
  const [later, setLater] = useState<'not asked' | 'loading' | 'failed'>('not asked');
  const searches = useLatestRequest();
  const isBusyWithLater = useRef(false);
  const { fetchReservations, getReservations } = useReservations(trip, input.updateReservationData);

  const set = (side: TicketDirection, change: (before: Departures) => Departures) =>
    setDepartures((both) => ({ ...both, [side]: change(both[side]) }));

  const fetchItinerariesForDirection = async (
    isWanted: () => boolean,
    side: TicketDirection,
    shown: TicketDirection,
  ) => {
    const search = getSearch(trip, side);
    if (!search) return set(side, () => NONE);
    const reservations = await getReservations();
    if (!isWanted()) return;
    try {
      const found = await search(getSearchStart(trip, side, latest.current.activeDate, reservations));
      if (isWanted()) set(side, () => ({ ...found, state: 'found' }));
    } catch (error) {
      if (!isWanted()) return;
      set(side, () => ({ ...NONE, state: 'failed' }));
      if (side === shown) latest.current.onFailure(error);
    }
  };

  const fetchItineraries = async () => {
    const isWanted = searches.begin();
    const shown = latest.current.direction;
    isBusyWithLater.current = false;
    setLater('not asked');
    setDepartures({ to: AWAITED, from: AWAITED });
    await Promise.all(DIRECTIONS.map((side) => fetchItinerariesForDirection(isWanted, side, shown)));
  };

  const reloadScreen = async () => {
    fetchReservations();
    await fetchItineraries();
  };

  const fetchLaterItinerariesForCurrentDirection = async () => {
    const search = getSearch(trip, direction);
    if (isBusyWithLater.current || !search) return;
    const isWanted = searches.join();
    isBusyWithLater.current = true;
    setLater('loading');
    const page = await search(activeDate, departures[direction].scrollForth).catch(() => undefined);
    if (!isWanted()) return;
    isBusyWithLater.current = false;
    if (!page) return setLater('failed');
    setLater('not asked');
    set(direction, (before) => ({ ...before, ...page, itineraries: [...before.itineraries, ...page.itineraries] }));
  };

  const beginVisit = useEffectEvent(fetchReservations);
  useEffect(() => void beginVisit(), []);
  const searchDay = useEffectEvent(fetchItineraries);
  // Only search again when the day changes.
  useEffect(() => void searchDay(), [activeDate]);

  return {
    shown: departures[direction],
    isFetchingLater: later === 'loading',
    hasFailedFetchingLater: later === 'failed',
    fetchItineraries,
    fetchLaterItinerariesForCurrentDirection,
    reloadScreen,
  };
}
