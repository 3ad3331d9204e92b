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

/** Error codes of the library: first Android's, then those of iOS. */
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

/** Milliseconds after which a watch has certainly started. */
const BEGUN = 1000;

/** Milliseconds for which a position is new. A train travels a kilometre meanwhile, perhaps to another zone. */
const NEW = 30_000;
/** Maximum error of an exact position, in metres. A position by phone mast can be in another zone. */
const EXACT = 500;
/** Milliseconds to wait for a new position before using an older one. */
const PATIENCE = 1500;
/** When this last happened. Requests soon afterwards don't wait again. */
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
      if (!progress.isRunning) return; // the caller wanted one position and has it
      stop();
      onError(error);
    };
    /** The first position from the phone may be minutes old, or only that of the nearest phone mast. */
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
      // iPhones ignore the removal of a watch that has only just started.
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
