import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useRetry } from '../../../core/remoteData/failedReads';
import { useIsScreenInFront } from '../../../platform/useIsScreenInFront';
import type { Location } from '../../legs/Location';
import { useLocationAuthorization } from './locationPermission';
import { mapPositionError } from './mapPositionError';
import { followPosition } from './positionWatch';

export type LocationState =
  { status: 'init' } | { status: 'success'; location: Location } | { status: 'denied' } | { status: 'unavailable' };

/** Milliseconds until whoever is followed is looked for again: a tunnel ends. */
const PAUSE = 10_000;

/**
 * The device's position, once or continuously, as soon as the traveller has allowed it. Never asks for the permission. A
 * new occasion reads it anew, and so does the way back to the app after a failure.
 */
export function useLocation(follow = false, occasion = 0, isRoughEnough = false): LocationState {
  const [state, setState] = useState<LocationState>({ status: 'init' });
  const { status } = useLocationAuthorization();
  const isHeld = !useIsScreenInFront() && follow; // a screen below another needs no more fixes, which are dear
  const [tries, setTries] = useState(0);
  const tryAgain = useCallback(() => setTries((count) => count + 1), []);
  const hasFailed = state.status === 'denied' || state.status === 'unavailable';
  useRetry(hasFailed, tryAgain);
  useEffect(() => {
    if (!hasFailed || !follow || isHeld) return;
    const timer = setTimeout(tryAgain, PAUSE);
    return () => clearTimeout(timer);
  }, [state, hasFailed, follow, isHeld, tryAgain]); // each failure has a state of its own
  // The occasion does no more than this.
  useEffect(() => {
    if (status !== 'authorized' || isHeld) return;
    const stopFollowing = followPosition({
      isRoughEnough,
      onFix: ({ coords: { latitude, longitude } }) => {
        if (!follow) stopFollowing();
        setState({ status: 'success', location: { latitude, longitude } });
      },
      onError: (error) => setState({ status: mapPositionError(error) }),
    });
    return stopFollowing;
  }, [follow, status, occasion, isHeld, isRoughEnough, tries]);
  return state;
}

/** In which town the device is, for what sorts by it: nothing changes places under a finger because that comes late. */
export const useRoughLocation = (): LocationState => useLocation(false, 0, true);

/** For a map, which would else open elsewhere first, or leave when nothing more exact comes. */
export function useLocationForMap(): LocationState {
  const [rough, exact] = [useRoughLocation(), useLocation()];
  return exact.status === 'success' ? exact : rough;
}

/** The latest state of a continuous follow, for callbacks that must not be rebuilt at each step of the traveller. */
export function useMutableLocation(): RefObject<LocationState> {
  const location = useLocation(true);
  const latest = useRef(location);
  useEffect(() => {
    latest.current = location;
  }, [location]);
  return latest;
}
