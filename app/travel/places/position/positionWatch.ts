import { positionService } from '../../../platform/positionService';
import type { PositionFix, PositionWatchSettings } from '../../../platform/positionTypes';
import { calculateDistance } from './calculateDistance';

const WATCH_SETTINGS: PositionWatchSettings = { distanceFilter: 5, timeout: 5000, maximumAge: 600_000 };

interface PositionFollower {
  /** Whether a position that is some minutes old will do. It is available at once. */
  isRoughEnough?: boolean;
  onFix(fix: PositionFix): void;
  /** Called at most once, as an error ends the watch. */
  onError(error: unknown): void;
}

const followers = new Set<PositionFollower>();
let stopWatch: (() => void) | undefined;
let latestFix: PositionFix | undefined;

/**
 * Joins the position watch that the whole app shares. Later followers get the latest position at once. Returns a
 * function that stops following.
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
  // Browsers ignore the distance filter.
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
