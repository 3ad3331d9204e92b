const { withAndroidManifest } = require('expo/config-plugins');
/** Since Android 11 an app sees only the apps that it names. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    mod.modResults.manifest.queries[0].intent.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'vipps' } }],
    });
    return mod;
  });
