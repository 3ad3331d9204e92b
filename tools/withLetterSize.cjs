const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Keeps the screen and typed text when the traveller changes the text size. Android would restart the activity, but the
 * app can re-render its texts itself.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$['android:configChanges'] += '|fontScale';
    return mod;
  });
