import { Platform, TurboModuleRegistry } from 'react-native';

/** Google's map throws where the app has no key for it; `app.config.ts` hands the same one to the app. */
const hasKey = Platform.OS !== 'android' || Boolean(process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY);

/** Whether this phone can show a map. */
export const isMapAvailable: boolean = hasKey && TurboModuleRegistry.get('RNMapsAirModule') !== null;
