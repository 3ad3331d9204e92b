import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';

/** Oslo's central station. */
const COORDS = { latitude: 59.9109, longitude: 10.7527, accuracy: 10, altitude: 5, heading: 0, speed: 0 };

/** The native half of `expo-location`, for a phone that stays where it is. */
export function createLocationModule({ call }: Engine, { permissions }: Memory) {
  const getPermission = async () => {
    const { position: status } = permissions;
    const granted = status === 'granted';
    return { status: granted ? 'granted' : 'denied', granted, canAskAgain: status === 'denied' };
  };
  return {
    getForegroundPermissionsAsync: getPermission,
    requestForegroundPermissionsAsync: getPermission,
    getLastKnownPositionAsync: async () => null,
    async watchPositionImplAsync(this: { emit(event: string, told: object): void }, watchId: number) {
      const location = { coords: COORDS, timestamp: Date.now() };
      setTimeout(() => call(() => this.emit('Expo.locationChanged', { watchId, location })), 100);
    },
    removeWatchAsync: async () => {},
  };
}
