import moment from 'moment-timezone';
import { useEffect, useReducer } from 'react';
import { toPhoneTime } from '../../../core/http/serverClock';
import { callAt } from '../../../core/lifecycle/callAt';
import { getInspectionEnd, getInspectionStart } from '../../../travel/trips/inspectionRules';
import { getTicketEnd } from '../../../travel/trips/olderTicketRules';
import { NO_TICKETS_AND_TRIPS } from '../../../travel/trips/ticketListItem';
import { getEndOfTransfer } from '../../../travel/trips/ticketsOnThisPhone';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { getTripEnd } from '../../../travel/trips/tripTimes';

/** Tickets also end overnight, and the next day's tickets then come first. */
const LONGEST_WAIT = 12 * 3_600_000;

/** Re-renders at the times when the inspection of a ticket opens or closes. */
export function useRedrawAtInspectionTimes(): void {
  const [count, redraw] = useReducer((count: number) => count + 1, 0);
  const activeTrips = useActiveTrips();
  const { trips, tickets, contracts } = activeTrips.state === 'hasValue' ? activeTrips.contents : NO_TICKETS_AND_TRIPS;
  const now = Date.now();
  const starts = [
    ...trips.map(({ earliestValidFrom }) => earliestValidFrom),
    ...tickets.map(({ validFrom }) => validFrom),
    ...contracts.map(({ startDateTime }) => startDateTime),
  ];
  const ends = [
    ...trips.map(getTripEnd),
    ...tickets.map(getTicketEnd),
    ...contracts.map(({ endDateTime }) => moment(endDateTime)),
  ];
  const changes = [
    ...starts.map((start) => getInspectionStart(start).valueOf()),
    ...starts.map((start) => moment(start).startOf('day').valueOf()), // most tickets can be shown all day
    ...ends.map((end) => getInspectionEnd(end).valueOf()),
  ];
  const times = [
    ...changes,
    ...changes.map(toPhoneTime), // by the phone's clock or the backend's
    ...trips.map(getEndOfTransfer), // a ticket can't be shown while it is moving between phones
  ];
  const next = Math.min(...times.filter((time) => time >= now));
  // Each re-render starts the next timer.
  useEffect(() => {
    if (next !== Number.POSITIVE_INFINITY) return callAt(Math.min(next + 100, Date.now() + LONGEST_WAIT), redraw);
  }, [next, count]);
}
