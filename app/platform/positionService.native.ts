import {
  Accuracy,
  getLastKnownPositionAsync,
  type LocationObject,
  type LocationSubscription,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { permissions } from './permissions';
import { PositionError, PositionErrorCode, type PositionService, type PositionWatchSettings } from './positionTypes';

/** What the library calls its failures, Android's names before those of iOS. */
const CODES: Record<string, PositionErrorCode> = {
  ERR_LOCATION_UNAUTHORIZED: PositionErrorCode.PERMISSION_DENIED,
  ERR_LOCATION_UNAVAILABLE: PositionErrorCode.POSITION_UNAVAILABLE,
  ERR_CURRENT_LOCATION_IS_UNAVAILABLE: PositionErrorCode.POSITION_UNAVAILABLE,
  ERR_LOCATION_UNKNOWN: PositionErrorCode.POSITION_UNAVAILABLE,
  ERR_LOCATION_SETTINGS_UNSATISFIED: PositionErrorCode.SETTINGS_NOT_SATISFIED,
  ERR_LOCATION_REQUEST_REJECTED: PositionErrorCode.INTERNAL_ERROR,
  ERR_DENIED_FOREGROUND_LOCATION_PERMISSION: PositionErrorCode.PERMISSION_DENIED,
  ERR_LOCATION_SERVICES_DISABLED: PositionErrorCode.POSITION_UNAVAILABLE,
};

function toPositionError(error: unknown): unknown {
  const { code = '', message = '' } = error as { code?: string; message?: string };
  const known = CODES[code];
  return known ? new PositionError(known, message) : error;
}

/** Milliseconds after which a watch has surely begun. */
const BEGUN = 1000;

/** Milliseconds. A train is a kilometre further on by then, and the next stop may lie in another zone. */
const NEW = 30_000;
/** Metres by which an exact fix may be wrong. A phone that only knows its next mast may be in another zone. */
const EXACT = 500;
/** How long a new fix may take before an older one has to do. */
const PATIENCE = 1500;
/** When that was the last time: what follows at once needn't wait again. */
let waitedInVainAt = Number.NEGATIVE_INFINITY;

export const positionService: PositionService = {
  async requestPermission() {
    await requestForegroundPermissionsAsync();
    return (await permissions.checkLocation()) === 'granted' ? 'granted' : 'denied';
  },
  watch(settings, onFix, onError) {
    const progress = { isRunning: true, isPatient: Date.now() - waitedInVainAt > NEW };
    let subscription: LocationSubscription | undefined;
    let old: LocationObject | undefined;
    const stop = () => {
      progress.isRunning = false;
      clearTimeout(timer);
      clearTimeout(patience);
      subscription?.remove();
    };
    const report = (fix: LocationObject) => {
      old = undefined;
      progress.isPatient = false;
      if (!progress.isRunning) return;
      clearTimeout(timer);
      onFix(fix);
    };
    const fail = (error: unknown) => {
      if (old) report(old);
      if (!progress.isRunning) return; // who wants one fix has it
      stop();
      onError(error);
    };
    /** What phones begin with may be some minutes old, or no more than the next mast. */
    const take = (fix: LocationObject) => {
      const isExact = (fix.coords.accuracy ?? 0) <= EXACT;
      if (isExact && (!progress.isPatient || Date.now() - fix.timestamp <= NEW)) return report(fix);
      if (!old && progress.isRunning) onFix({ coords: fix.coords, isRough: true });
      if (isExact) old = fix;
    };
    const timer = setTimeout(
      () => fail(new PositionError(PositionErrorCode.TIMEOUT, 'No position in time')),
      settings.timeout,
    );
    const patience = setTimeout(() => {
      progress.isPatient = false;
      if (!old) return;
      waitedInVainAt = Date.now();
      report(old);
    }, PATIENCE);
    const begin = async () => {
      const remembered = await getLastKnownPositionAsync({ maxAge: settings.maximumAge }).catch(() => null);
      if (remembered) take(remembered);
      if (!progress.isRunning) return;
      const started = await startWatch(settings, take, fail);
      subscription = started;
      // An iPhone that is told to end what it has hardly begun goes on for ever.
      if (!progress.isRunning) setTimeout(() => started.remove(), BEGUN);
    };
    begin().catch(fail);
    return stop;
  },
};

async function startWatch(
  { distanceFilter }: PositionWatchSettings,
  onFix: (fix: LocationObject) => void,
  onError: (error: unknown) => void,
): Promise<LocationSubscription> {
  const options = { accuracy: Accuracy.High, distanceInterval: distanceFilter, mayShowUserSettingsDialog: false };
  try {
    return await watchPositionAsync(options, onFix, (reason) =>
      onError(new PositionError(PositionErrorCode.POSITION_UNAVAILABLE, reason)),
    );
  } catch (error) {
    throw toPositionError(error);
  }
}
