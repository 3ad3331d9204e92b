import { useAtomValue } from 'jotai';
import moment from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import { clockLeadAtom } from '../../core/http/serverClock';
import { callAt } from '../../core/lifecycle/callAt';
import { appStore } from '../../core/state/appStore';
import type { Trip } from './trip';
import { isTripActive } from './tripTimes';

/** For longer waits there is no timer: the ticket is reloaded before then. */
const LONGEST_WAIT = 12 * 3_600_000;

/** Calls back when the ticket becomes valid while its screen is open. */
export function useStateUpdateOnActivation(
  trip: Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>,
  onActivation: (isActive: boolean) => void,
  disabled = false,
): void {
  const tellActivation = useEffectEvent(onActivation);
  const clockLead = useAtomValue(clockLeadAtom, { store: appStore }); // the lead can change while the ticket is shown
  useEffect(() => {
    const start = moment(trip.earliestValidFrom).valueOf() - clockLead + 1000;
    const delay = start - Date.now();
    if (disabled || delay <= 0 || delay >= LONGEST_WAIT) return;
    return callAt(start, () => tellActivation(isTripActive(trip)));
  }, [trip, disabled, clockLead]);
}
