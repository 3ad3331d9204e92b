import type { Engine } from './engine.ts';
import type { Memory } from './memory.ts';
import type { System } from './specs.ts';

/** Each system's names for exact and approximate positions. */
const ACCURACIES = { android: { exact: 'fine', rough: 'coarse' }, ios: { exact: 'full', rough: 'reduced' } };

/** Oslo's central station. */
const PLACE = { latitude: 59.9109, longitude: 10.7527, accuracy: 10, altitude: 5, heading: 0, speed: 0 };
/** The phone's first position, and the only one if the owner only allows approximate ones. It lies in another zone. */
const AREA = { ...PLACE, latitude: 59.99, accuracy: 9000 };

const locate = (coords: typeof PLACE) => ({ coords, timestamp: Date.now() });

/** Imitates the native half of `expo-location`, on a phone that doesn't move. */
export function createLocationModule(system: System, { call }: Engine, memory: Memory) {
  const { permissions } = memory;
  const getPermission = async () => {
    const { position } = permissions;
    const granted = position === 'granted' || position === 'rough';
    const accuracy = ACCURACIES[system][position === 'rough' ? 'rough' : 'exact'];
    const status = granted ? 'granted' : 'denied';
    return { status, granted, canAskAgain: position === 'denied', ...(granted && { [system]: { accuracy } }) };
  };
  return {
    getForegroundPermissionsAsync: getPermission,
    requestForegroundPermissionsAsync: getPermission,
    getLastKnownPositionAsync: async () => locate(AREA),
    async watchPositionImplAsync(this: { emit(event: string, told: object): void }, watchId: number) {
      const tell = (coords: typeof PLACE) =>
        call(() => this.emit('Expo.locationChanged', { watchId, location: locate(coords) }));
      setTimeout(() => tell(AREA), 100);
      if (permissions.position === 'granted' && !memory.isInValley) setTimeout(() => tell(PLACE), 500);
    },
    removeWatchAsync: async () => {},
  };
}
