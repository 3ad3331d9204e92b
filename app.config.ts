import type { ConfigContext, ExpoConfig } from 'expo/config';

/** Google's maps need a key on Android. A build without one shows no maps. */
const apiKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;

/** Adds to `app.json` what only the machine that builds the app knows. */
export default ({ config }: ConfigContext): ExpoConfig => ({
  ...(config as ExpoConfig),
  android: { ...config.android, ...(apiKey && { config: { googleMaps: { apiKey } } }) },
});
