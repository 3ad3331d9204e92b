const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const folders = ['root', 'file', 'database', 'sharedpref', 'external'];
const rules = `<data-extraction-rules>
  <device-transfer>
${folders.map((domain) => `    <exclude domain="${domain}" path="."/>`).join('\n')}
  </device-transfer>
</data-extraction-rules>
`;

/**
 * Since Android 12 `allowBackup` doesn't cover transfers to a new phone. These would copy the keychain's file without
 * its key, which never leaves the old phone.
 */
module.exports = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (mod) => {
      mod.modResults.manifest.application[0].$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
      return mod;
    }),
    [
      'android',
      (mod) => {
        const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
        return mod;
      },
    ],
  );
