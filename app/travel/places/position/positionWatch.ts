import { positionService } from '../../../platform/positionService';
import type { PositionFix, PositionWatchSettings } from '../../../platform/positionTypes';
import { calculateDistance } from './calculateDistance';

const WATCH_SETTINGS: PositionWatchSettings = { distanceFilter: 5, timeout: 5000, maximumAge: 600_000 };

interface PositionFollower {
  /** It needn't be the very stop: a fix of some minutes ago will do, which is there at once. */
  isRoughEnough?: boolean;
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
    Promise.resolve().then(() => followers.has(follower) && tell(follower, fix));
  }
  return () => {
    if (followers.delete(follower) && followers.size === 0) endWatch();
  };
}

function tell(follower: PositionFollower, fix: PositionFix): void {
  if (!fix.isRough || follower.isRoughEnough) follower.onFix(fix);
}

function handleFix(fix: PositionFix): void {
  // Browsers report every step.
  const isNear = latestFix && calculateDistance(latestFix.coords, fix.coords) * 1000 < WATCH_SETTINGS.distanceFilter;
  if (isNear && !latestFix?.isRough) return;
  latestFix = fix;
  for (const follower of [...followers]) tell(follower, fix);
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
