const { withAndroidManifest } = require('expo/config-plugins');
/** Since Android 11 an app can only detect other apps that it declares. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest.queries[0].intent.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'vipps' } }],
    });
    return mod;
  });
