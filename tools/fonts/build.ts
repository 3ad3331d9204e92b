// Writes the app's fonts from the open ones that they are taken from: node tools/fonts/build.ts
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { renameFont } from './renameFont.ts';

const require = createRequire(import.meta.url);
const target = join(import.meta.dirname, '../../app/design-system/fonts');
const folderOf = (name: string) => dirname(require.resolve(`@expo-google-fonts/${name}/package.json`));
const sans = folderOf('source-sans-3');
const display = folderOf('bricolage-grotesque');

// Android takes the bold and italic cuts of a family by these file names.
const FONTS: [file: string, source: string, family: string, style: string][] = [
  ['TavoSans-Regular', join(sans, '400Regular/SourceSans3_400Regular.ttf'), 'TavoSans', 'Regular'],
  ['TavoSans-Regular_bold', join(sans, '700Bold/SourceSans3_700Bold.ttf'), 'TavoSans', 'Bold'],
  [
    'TavoSans-Regular_italic',
    join(sans, '400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
    'TavoSans',
    'RegularItalic',
  ],
  [
    'TavoSans-RegularItalic',
    join(sans, '400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
    'TavoSans',
    'RegularItalic',
  ],
  ['TavoSans-Bold', join(sans, '700Bold/SourceSans3_700Bold.ttf'), 'TavoSans', 'Bold'],
  ['TavoSans-Light', join(sans, '300Light/SourceSans3_300Light.ttf'), 'TavoSans', 'Light'],
  ['TavoDisplay-Medium', join(display, '500Medium/BricolageGrotesque_500Medium.ttf'), 'TavoDisplay', 'Medium'],
];

for (const [file, source, family, style] of FONTS) {
  writeFileSync(join(target, `${file}.ttf`), renameFont(readFileSync(source), family, style));
}
copyFileSync(join(sans, 'LICENSE_FONT'), join(target, 'LICENSE-TavoSans.txt'));
copyFileSync(join(display, 'LICENSE_FONT'), join(target, 'LICENSE-TavoDisplay.txt'));
