const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Whoever makes the letters larger keeps the screen and what was typed: Android would begin the app anew, which can draw its
 * texts again by itself.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$['android:configChanges'] += '|fontScale';
    return mod;
  });
