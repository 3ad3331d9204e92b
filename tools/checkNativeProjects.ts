// Generates the native projects for both phones in a temporary folder and compares them with this table, in both
// directions. Builds and downloads nothing.
import { spawnSync } from 'node:child_process';
import { copyFileSync, globSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';

const FONTS = readdirSync('app/design-system/fonts').filter((name) => name.endsWith('.ttf'));
const NEEDS = {
  'Android: name and id': ['Tavo', 'com.tavo'],
  'Android: ground of the icon': ['#00685E'],
  'Android: permissions': [
    ...['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'POST_NOTIFICATIONS', 'DETECT_SCREEN_CAPTURE'],
    ...['FOREGROUND_SERVICE', 'FOREGROUND_SERVICE_MEDIA_PLAYBACK', 'MODIFY_AUDIO_SETTINGS', 'WAKE_LOCK', 'VIBRATE'],
    ...['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE', 'DOWNLOAD_WITHOUT_NOTIFICATION'],
    ...['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'USE_BIOMETRIC', 'USE_FINGERPRINT'],
  ],
  'Android: work in the background': ['expo.modules.audio.service.AudioControlsService'],
  'Android: schemes that open the app': ['com.tavo'],
  'Android: schemes that the app looks for': ['https', 'vipps'],
  'Android: sheet to pay by card, and the way back to it': [
    'setLauncherActivity',
    'handleIntent',
    'handleActivityResult',
  ],
  'Android: key for maps': ['made-up'],
  'Android: changes that the app lives through': [
    ...['keyboard', 'keyboardHidden', 'orientation', 'screenSize', 'screenLayout', 'uiMode', 'smallestScreenSize'],
    ...['assetsPaths', 'fontScale'],
  ],
  'Android: allowBackup': ['false'],
  'Android: folders that stay when a new phone takes over': ['root', 'file', 'database', 'sharedpref', 'external'],
  'Android: ground of the first picture': ['#00685E'],
  'Android: light or dark': ['light'],
  'Android: fonts': FONTS,
  'iOS: name and id': ['Tavo', 'com.tavo'],
  'iOS: permissions': ['NSLocationWhenInUseUsageDescription'],
  'iOS: languages that ask for the position': ['en', 'nb', 'sv'],
  'iOS: permissions that the app looks up': ['Notifications'],
  'iOS: work in the background': ['audio'],
  'iOS: schemes that open the app': ['com.tavo'],
  'iOS: schemes that the app looks for': ['vipps'],
  'iOS: way back from a card payment': ['applicationDidOpen'],
  'iOS: ground of the first picture': ['#00685E'],
  'iOS: light or dark': ['Light'],
  'iOS: fonts': FONTS,
};
type Found = Partial<Record<keyof typeof NEEDS, string[]>>;

const project = mkdtempSync(join(tmpdir(), 'tavo-native-'));

function makeProjects(): void {
  for (const name of readdirSync('.')) {
    const isMade = /^(\.|android$|ios$|dist$)/.test(name);
    if (!isMade && name !== 'package.json') symlinkSync(resolve(name), join(project, name));
  }
  copyFileSync('package.json', join(project, 'package.json')); // a copy, as the command may change it
  const { status, stdout, stderr } = spawnSync(resolve('node_modules/.bin/expo'), ['prebuild', '--no-install'], {
    cwd: project,
    encoding: 'utf8',
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_GOOGLE_MAPS_KEY: 'made-up',
      TMPDIR: project, // or the template would stay in the system's temporary folder
    },
  });
  if (status !== 0) throw new Error(`${stdout}${stderr}`);
}

/** The content of all files that match the pattern. */
const read = (pattern: string) =>
  globSync(pattern, { cwd: project })
    .map((path) => readFileSync(join(project, path), 'utf8'))
    .join('\n');

/** All matches of the pattern's first group. */
const find = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, group = '']) => group);

function lookAtAndroid(): Found {
  const main = 'android/app/src/main';
  const manifest = read(`${main}/AndroidManifest.xml`);
  const [queries = '', application = ''] = manifest.split('</queries>');
  const values = read(`${main}/res/values/*.xml`);
  // Packages declare permissions as well; the app's manifest can remove them.
  const declared = manifest + read('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml');
  const removed = find(manifest, /permission\.(\w+)" tools:node="remove"/g);
  const isStaying = application.includes('android:dataExtractionRules="@xml/data_extraction_rules"');
  return {
    'Android: name and id': [
      ...find(values, /"app_name">(.+?)</g),
      ...find(read('android/app/build.gradle'), /applicationId '(.+?)'/g),
    ],
    'Android: ground of the icon': find(values, /"iconBackground">(.+?)</g),
    'Android: permissions': find(declared, /<uses-permission android:name="android\.permission\.(\w+)"/g).filter(
      (name) => !removed.includes(name),
    ),
    'Android: work in the background': find(application, /<service android:name="(.+?)"/g),
    'Android: schemes that open the app': find(application, /android:scheme="(.+?)"/g),
    'Android: schemes that the app looks for': find(queries, /android:scheme="(.+?)"/g),
    'Android: sheet to pay by card, and the way back to it': find(
      read(`${main}/java/**/MainActivity.kt`),
      /Checkout\.(\w+)\(/g,
    ),
    'Android: key for maps': find(application, /geo\.API_KEY" android:value="(.+?)"/g),
    'Android: changes that the app lives through': find(application, /(?<=android:configChanges="[^"]*)(\w+)/g),
    'Android: allowBackup': find(application, /android:allowBackup="(.+?)"/g),
    'Android: folders that stay when a new phone takes over': isStaying
      ? find(read(`${main}/res/xml/data_extraction_rules.xml`), /exclude domain="(.+?)" path="\."/g)
      : [],
    'Android: ground of the first picture': find(values, /"splashscreen_background">(.+?)</g),
    'Android: light or dark': find(values, /"expo_system_ui_user_interface_style".*?>(.+?)</g),
    'Android: fonts': globSync(`${main}/assets/fonts/*`, { cwd: project }).map((path) => basename(path)),
  };
}

function lookAtIos(): Found {
  const info = read('ios/*/Info.plist');
  const list = (key: string) => {
    const [entries = ''] = find(info, new RegExp(`<key>${key}</key>\\s*<array>([^]*?)</array>`, 'g'));
    return find(entries, /<string>(.+?)</g);
  };
  // Listed by text, so a language whose text equals another's is missing from the result.
  const languages = new Map<string | undefined, string>();
  for (const name of ['en', 'nb', 'sv']) {
    const [text] = find(read(`ios/*/Supporting/${name}.lproj/*`), /"NSLocationWhenInUseUsageDescription" = "(.+?)"/g);
    if (text) languages.set(text, name);
  }
  const ground = read('ios/*/Images.xcassets/SplashScreenBackground.colorset/Contents.json');
  const toHex = (part: string) => {
    const [share] = find(ground, new RegExp(`"${part}": "(.+?)"`, 'g'));
    return (
      share &&
      Math.round(255 * Number(share))
        .toString(16)
        .padStart(2, '0')
        .toUpperCase()
    );
  };
  return {
    'iOS: name and id': [
      ...find(info, /<key>CFBundleDisplayName<\/key>\s*<string>(.+?)</g),
      ...find(read('ios/*/project.pbxproj'), /PRODUCT_BUNDLE_IDENTIFIER = "?(.+?)"?;/g),
    ],
    'iOS: permissions': find(info, /<key>(NS\w+UsageDescription)</g),
    'iOS: languages that ask for the position': [...languages.values()],
    'iOS: permissions that the app looks up': find(read('ios/Podfile'), /setup_permissions\(\[\s*'(.+?)'/g),
    'iOS: work in the background': list('UIBackgroundModes'),
    'iOS: schemes that open the app': list('CFBundleURLSchemes'),
    'iOS: schemes that the app looks for': list('LSApplicationQueriesSchemes'),
    'iOS: way back from a card payment': find(read('ios/*/AppDelegate.swift'), /Component\.(applicationDidOpen)/g),
    'iOS: ground of the first picture': ground ? [`#${['red', 'green', 'blue'].map(toHex).join('')}`] : [],
    'iOS: light or dark': find(info, /<key>UIUserInterfaceStyle<\/key>\s*<string>(.+?)</g),
    'iOS: fonts': list('UIAppFonts'),
  };
}

try {
  makeProjects();
  const found: Found = { ...lookAtAndroid(), ...lookAtIos() };
  for (const [what, needed] of Object.entries(NEEDS)) {
    const there = new Set(found[what as keyof typeof NEEDS]);
    const missing = needed.filter((name) => !there.has(name)).map((name) => `${name} is missing`);
    const tooMuch = [...there].filter((name) => !needed.includes(name)).map((name) => `${name} is too much`);
    for (const fault of [...missing, ...tooMuch]) {
      console.log(`${what}: ${fault}`);
      process.exitCode = 1;
    }
  }
} finally {
  rmSync(project, { recursive: true });
}
