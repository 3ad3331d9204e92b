import type { ConfigContext, ExpoConfig } from 'expo/config';

/** Google's maps need a key on Android; a build without one shows none. */
const apiKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;

/** What `app.json` says, and what only the machine that builds the app knows. */
export default ({ config }: ConfigContext): ExpoConfig => ({
  ...(config as ExpoConfig),
  android: { ...config.android, ...(apiKey && { config: { googleMaps: { apiKey } } }) },
});
