import { positionService } from '../../../platform/positionService';
import type { PositionFix, PositionWatchSettings } from '../../../platform/positionTypes';
import { calculateDistance } from './calculateDistance';

const WATCH_SETTINGS: PositionWatchSettings = { distanceFilter: 5, timeout: 5000, maximumAge: 600_000 };

interface PositionFollower {
  onFix(fix: PositionFix): void;
  /** Nothing follows it: an error ends the watch. */
  onError(error: unknown): void;
}

const followers = new Set<PositionFollower>();
let stopWatch: (() => void) | undefined;
let latestFix: PositionFix | undefined;

/**
 * Follows the app's one position watch, which runs while anybody follows it. Who comes later gets the latest fix at once.
 * Gives the function that ends it.
 */
export function followPosition(follower: PositionFollower): () => void {
  followers.add(follower);
  if (!stopWatch) stopWatch = positionService.watch(WATCH_SETTINGS, handleFix, handleError);
  else if (latestFix) {
    const fix = latestFix;
    Promise.resolve().then(() => followers.has(follower) && follower.onFix(fix));
  }
  return () => {
    if (followers.delete(follower) && followers.size === 0) endWatch();
  };
}

function handleFix(fix: PositionFix): void {
  // Browsers report every step.
  if (latestFix && calculateDistance(latestFix.coords, fix.coords) * 1000 < WATCH_SETTINGS.distanceFilter) return;
  latestFix = fix;
  for (const follower of [...followers]) follower.onFix(fix);
}

function handleError(error: unknown): void {
  const told = [...followers];
  followers.clear();
  endWatch();
  for (const follower of told) follower.onError(error);
}

function endWatch(): void {
  stopWatch?.();
  stopWatch = undefined;
  latestFix = undefined;
}
