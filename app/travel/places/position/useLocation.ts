import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useRetry } from '../../../core/remoteData/failedReads';
import { useIsScreenInFront } from '../../../platform/useIsScreenInFront';
import type { Location } from '../../legs/Location';
import { useLocationAuthorization } from './locationPermission';
import { mapPositionError } from './mapPositionError';
import { followPosition } from './positionWatch';

export type LocationState =
  { status: 'init' } | { status: 'success'; location: Location } | { status: 'denied' } | { status: 'unavailable' };

/** Milliseconds before a failed watch starts again, for example after a tunnel. */
const PAUSE = 10_000;

/**
 * The device's position, once or continuously, if the traveller has allowed it; it never asks for permission. It is
 * read again when `occasion` changes or, after a failure, when the traveller returns to the app.
 */
export function useLocation(follow = false, occasion = 0, isRoughEnough = false): LocationState {
  const [state, setState] = useState<LocationState>({ status: 'init' });
  const { status } = useLocationAuthorization();
  const isHeld = !useIsScreenInFront() && follow; // saves battery while another screen covers this one
  const [tries, setTries] = useState(0);
  const tryAgain = useCallback(() => setTries((count) => count + 1), []);
  const hasFailed = state.status === 'denied' || state.status === 'unavailable';
  useRetry(hasFailed, tryAgain);
  useEffect(() => {
    if (!hasFailed || !follow || isHeld) return;
    const timer = setTimeout(tryAgain, PAUSE);
    return () => clearTimeout(timer);
  }, [state, hasFailed, follow, isHeld, tryAgain]); // `state` restarts the timer after each failure
  // `occasion` and `tries` only start this effect again.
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

/**
 * A rough position that is available at once, for sorting: a late one would reorder the list under the traveller's
 * finger.
 */
export const useRoughLocation = (): LocationState => useLocation(false, 0, true);

/** For maps: starts with the rough position and keeps it if no exact one can be found. */
export function useLocationForMap(): LocationState {
  const [rough, exact] = [useRoughLocation(), useLocation()];
  return exact.status === 'success' ? exact : rough;
}

/** The latest position in a ref, for callbacks that must not change whenever the traveller moves. */
export function useMutableLocation(): RefObject<LocationState> {
  const location = useLocation(true);
  const latest = useRef(location);
  useEffect(() => {
    latest.current = location;
  }, [location]);
  return latest;
}
