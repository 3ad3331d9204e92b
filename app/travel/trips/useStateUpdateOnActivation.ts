import moment from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';

/** Phones keep no longer timers; a ticket that is loaded again by then begins another. */
const LONGEST_WAIT = 12 * 3_600_000;

/** Tells a ticket's screen that it has begun to hold. */
export function useStateUpdateOnActivation(
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>,
  onActivation: (isActive: boolean) => void,
  disabled = false,
): void {
  const tellActivation = useEffectEvent(onActivation);
  useEffect(() => {
    const delay = moment(trip.earliestValidFrom).diff(moment()) + 1000;
    if (disabled || delay <= 0 || delay >= LONGEST_WAIT) return;
    const timer = setTimeout(() => tellActivation(isTripActive(trip)), delay);
    return () => clearTimeout(timer);
  }, [trip, disabled]);
}
