import type { Moment } from 'moment-timezone';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { formatServerDate } from '../../../core/formatting/backendDateFormats';
import { inTime } from '../../../core/lifecycle/inTime';
import { useNewest } from '../../../core/lifecycle/newest';
import type { ItineraryWithSeatReservation } from '../../../travel/seat-reservations/itineraryWithReservations';
import { getTicketIdOfType } from '../../../travel/seat-reservations/reservationTickets';
import {
  getItineraryWithReservations,
  getReservationDataForTicket,
} from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';
import { getSearchStart } from './getSearchStart';
import { getWay, type TicketDirection } from './ticketStations';

interface Departures {
  itineraries: ItineraryWithSeatReservation[];
  scrollBack: string | null;
  /** Empty when there is no later page. */
  scrollForth: string;
  state: 'loading' | 'found' | 'failed';
}

const NONE: Departures = { itineraries: [], scrollBack: '', scrollForth: '', state: 'found' };
const DIRECTIONS = ['from', 'to'] as const;

/** Milliseconds for which a search waits to know what is reserved. */
const PATIENCE = 10_000;

interface DeparturesInput {
  trip: Trip;
  direction: TicketDirection;
  activeDate: Moment;
  updateReservationData: (data: SeatReservationData) => void;
  onFailure: (error: unknown) => void;
}

/** What is reserved with a ticket, read anew on demand. The answer to an older question never counts. */
function useReservations(trip: Trip, updateReservationData: DeparturesInput['updateReservationData']) {
  const newest = useNewest();
  const data = useRef<SeatReservationData>(undefined);
  const newestLoad = useRef<Promise<void>>(undefined);
  const load = async () => {
    const isNewest = newest.begin();
    data.current = undefined;
    const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION) ?? getTicketIdOfType(trip, JourneyType.ZONE);
    const found = ticketId ? await getReservationDataForTicket(ticketId).catch(() => undefined) : undefined;
    if (!found || !isNewest()) return;
    data.current = found;
    updateReservationData(found);
  };
  const fetchReservations = () => {
    newestLoad.current = load();
  };
  /** A slow answer is not waited for any longer. */
  const getReservations = async () => {
    if (newestLoad.current) await inTime(newestLoad.current, PATIENCE);
    return data.current?.journeyReservations ?? [];
  };
  return { fetchReservations, getReservations };
}

/** The departures of a day in both directions, of which one is shown. */
export function useDepartures(input: DeparturesInput) {
  const current = useRef(input);
  current.current = input;
  const { trip, direction, activeDate } = input;
  const [departures, setDepartures] = useState({ to: NONE, from: NONE });
  const [isFetchingLater, setIsFetchingLater] = useState(false);
  const [hasFailedFetchingLater, setHasFailedFetchingLater] = useState(false);
  const searches = useNewest();
  /** Of the search whose departures are shown. */
  const isNewestSearch = useRef((): boolean => false);
  const isBusyWithLater = useRef(false);
  const { fetchReservations, getReservations } = useReservations(trip, input.updateReservationData);

  const set = (side: TicketDirection, change: (before: Departures) => Departures) =>
    setDepartures((both) => ({ ...both, [side]: change(both[side]) }));

  /** From now on, nothing that was asked for before counts. */
  const beginSearch = () => {
    isNewestSearch.current = searches.begin();
    isBusyWithLater.current = false;
    setIsFetchingLater(false);
    setHasFailedFetchingLater(false);
    setDepartures({ to: { ...NONE, state: 'loading' }, from: { ...NONE, state: 'loading' } });
    return isNewestSearch.current;
  };

  const fetchItinerariesForDirection = async (
    isWanted: () => boolean,
    side: TicketDirection,
    shown: TicketDirection,
  ) => {
    const way = getWay(trip, side);
    const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION);
    if (!way || !ticketId) return set(side, () => NONE);
    const reservations = await getReservations();
    if (!isWanted()) return;
    const start = getSearchStart(trip, side, current.current.activeDate, reservations);
    try {
      const found = await getItineraryWithReservations(ticketId, ...way, formatServerDate(start));
      if (isWanted()) set(side, () => ({ ...found, state: 'found' }));
    } catch (error) {
      if (!isWanted()) return;
      set(side, () => ({ ...NONE, state: 'failed' }));
      if (side === shown) current.current.onFailure(error);
    }
  };

  const fetchItineraries = async () => {
    const isWanted = beginSearch();
    const shown = current.current.direction;
    await Promise.all(DIRECTIONS.map((side) => fetchItinerariesForDirection(isWanted, side, shown)));
  };

  const reloadScreen = async () => {
    fetchReservations();
    await fetchItineraries();
  };

  const fetchLaterItinerariesForCurrentDirection = async () => {
    const way = getWay(trip, direction);
    const ticketId = getTicketIdOfType(trip, JourneyType.SEASON_STATION);
    if (isBusyWithLater.current || !way || !ticketId) return;
    const isWanted = isNewestSearch.current;
    isBusyWithLater.current = true;
    setIsFetchingLater(true);
    const { scrollForth } = departures[direction];
    const page = await getItineraryWithReservations(ticketId, ...way, formatServerDate(activeDate), scrollForth).catch(
      () => undefined,
    );
    if (!isWanted()) return;
    isBusyWithLater.current = false;
    setIsFetchingLater(false);
    if (!page) return setHasFailedFetchingLater(true);
    set(direction, ({ itineraries }) => ({
      ...page,
      itineraries: [...itineraries, ...page.itineraries],
      state: 'found',
    }));
  };

  const beginVisit = useEffectEvent(fetchReservations);
  useEffect(() => void beginVisit(), []);
  const searchDay = useEffectEvent(fetchItineraries);
  // Only another day needs another search.
  useEffect(() => void searchDay(), [activeDate]);

  return {
    shown: departures[direction],
    isFetchingLater,
    hasFailedFetchingLater,
    fetchItineraries,
    fetchLaterItinerariesForCurrentDirection,
    reloadScreen,
  };
}
