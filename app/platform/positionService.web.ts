import { requestForegroundPermissionsAsync } from 'expo-location';
import { PositionError, PositionErrorCode, type PositionService } from './positionTypes';

const CODES = [
  PositionErrorCode.INTERNAL_ERROR,
  PositionErrorCode.PERMISSION_DENIED,
  PositionErrorCode.POSITION_UNAVAILABLE,
  PositionErrorCode.TIMEOUT,
] as const;

/** Uses the browser's API, because the library doesn't report errors in browsers. */
export const positionService: PositionService = {
  async requestPermission() {
    return (await requestForegroundPermissionsAsync()).status === 'granted' ? 'granted' : 'denied';
  },
  watch({ timeout, maximumAge }, onFix, onError) {
    const watchId = navigator.geolocation.watchPosition(
      onFix,
      ({ code, message }) => onError(new PositionError(CODES[code] ?? PositionErrorCode.INTERNAL_ERROR, message)),
      { enableHighAccuracy: true, timeout, maximumAge },
    );
    return () => navigator.geolocation.clearWatch(watchId);
  },
};
