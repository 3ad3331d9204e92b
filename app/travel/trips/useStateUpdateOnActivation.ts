import { useAtomValue } from 'jotai';
import moment from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import { clockLeadAtom } from '../../core/http/serverClock';
import { callAt } from '../../core/lifecycle/callAt';
import { appStore } from '../../core/state/appStore';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';

/** A ticket that is loaded again by then begins another wait. */
const LONGEST_WAIT = 12 * 3_600_000;

/** Tells a ticket's screen that it has begun to hold. */
export function useStateUpdateOnActivation(
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>,
  onActivation: (isActive: boolean) => void,
  disabled = false,
): void {
  const tellActivation = useEffectEvent(onActivation);
  const clockLead = useAtomValue(clockLeadAtom, { store: appStore }); // it may be told only while the ticket is shown
  useEffect(() => {
    const start = moment(trip.earliestValidFrom).valueOf() - clockLead + 1000;
    const delay = start - Date.now();
    if (disabled || delay <= 0 || delay >= LONGEST_WAIT) return;
    return callAt(start, () => tellActivation(isTripActive(trip)));
  }, [trip, disabled, clockLead]);
}
