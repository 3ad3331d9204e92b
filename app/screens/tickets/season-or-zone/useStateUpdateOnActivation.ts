import moment from 'moment-timezone';
import { useEffect, useRef } from 'react';
import type { Trip } from '../../../travel/trips/trip';
import { isTripActive } from '../../../travel/trips/tripTimes';

/** Phones keep no longer timers; whoever looks at a ticket for that long comes back to it anyway. */
const LONGEST_WAIT = 12 * 3_600_000;

/** Tells a ticket's screen that it has begun to hold. */
export function useStateUpdateOnActivation(
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>,
  onActivation: (isActive: boolean) => void,
  disabled = false,
): void {
  const latest = useRef(onActivation);
  latest.current = onActivation;
  const { earliestValidFrom, latestValidTo } = trip;
  useEffect(() => {
    const delay = moment(earliestValidFrom).diff(moment()) + 1000;
    if (disabled || delay <= 0 || delay >= LONGEST_WAIT) return;
    const timer = setTimeout(() => latest.current(isTripActive({ earliestValidFrom, latestValidTo })), delay);
    return () => clearTimeout(timer);
  }, [earliestValidFrom, latestValidTo, disabled]);
}
