import { Platform, TurboModuleRegistry } from 'react-native';

/** Google's map throws without an API key. `app.config.ts` puts the same key into the app. */
const hasKey = Platform.OS !== 'android' || Boolean(process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY);

/** Whether this phone can show a map. */
export const isMapAvailable: boolean = hasKey && TurboModuleRegistry.get('RNMapsAirModule') !== null;
