import { buildSettings } from './buildSettings';
import { ownOrigin } from './ownOrigin';

/** A store page of the build; outside production it may be missing, and the local backend answers in its place. */
function storePage(name: string, given: string | undefined): string {
  if (given !== undefined) return given;
  if (buildSettings.ENV === 'production') throw new Error(`The build setting EXPO_PUBLIC_${name} is missing`);
  return `${ownOrigin}/store/${name.toLowerCase()}`;
}

// The bundler replaces each process.env.EXPO_PUBLIC_… by its value, so the names must stand here in full.
export const storeAddresses = {
  vipps: {
    ios: storePage('VIPPS_STORE_URL_IOS', process.env.EXPO_PUBLIC_VIPPS_STORE_URL_IOS),
    android: storePage('VIPPS_STORE_URL_ANDROID', process.env.EXPO_PUBLIC_VIPPS_STORE_URL_ANDROID),
  },
  tavo: {
    ios: storePage('TAVO_STORE_URL_IOS', process.env.EXPO_PUBLIC_TAVO_STORE_URL_IOS),
    android: storePage('TAVO_STORE_URL_ANDROID', process.env.EXPO_PUBLIC_TAVO_STORE_URL_ANDROID),
  },
};
