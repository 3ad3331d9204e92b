import moment from 'moment-timezone';
import { useEffect, useReducer } from 'react';
import type { Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';

const HOUR = 3_600_000;
/** Whoever keeps a screen open for longer sees it drawn again for other reasons. */
const FORESIGHT = 12 * HOUR;

/** When a ticket may first be shown: an hour before it holds, and once its move between phones is through. */
const getOpeningTimes = ({ earliestValidFrom, hideValidationButtonUntil }: Trip): number[] => [
  moment(earliestValidFrom).valueOf() - HOUR,
  hideValidationButtonUntil ? moment(hideValidationButtonUntil).valueOf() : 0,
];

/** Nothing but the clock tells that a ticket can be shown from now on. */
export function useRedrawWhenTicketsOpen(): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const activeTrips = useActiveTrips();
  const trips = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  const now = Date.now();
  const next = Math.min(...trips.flatMap(getOpeningTimes).filter((time) => time >= now));
  useEffect(() => {
    const delay = next - Date.now();
    if (delay > FORESIGHT) return;
    const timer = setTimeout(redraw, delay + 100);
    return () => clearTimeout(timer);
  }, [next]);
}
