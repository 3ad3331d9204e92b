// Creates the app's fonts from open fonts: node tools/fonts/build.ts
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { packFont } from './packFont.ts';
import { renameFont } from './renameFont.ts';

const require = createRequire(import.meta.url);
const target = join(import.meta.dirname, '../../app/design-system/fonts');
const folderOf = (name: string) => dirname(require.resolve(`@expo-google-fonts/${name}/package.json`));
const sans = folderOf('source-sans-3');
const display = folderOf('bricolage-grotesque');

interface Cut {
  /** File names by which Android finds the font's bold and italic variants. */
  files: string[];
  source: string;
  family: string;
  style: string;
}

const CUTS: Cut[] = [
  {
    files: ['TavoSans-Regular'],
    source: join(sans, '400Regular/SourceSans3_400Regular.ttf'),
    family: 'TavoSans',
    style: 'Regular',
  },
  {
    files: ['TavoSans-Regular_bold', 'TavoSans-Bold'],
    source: join(sans, '700Bold/SourceSans3_700Bold.ttf'),
    family: 'TavoSans',
    style: 'Bold',
  },
  {
    files: ['TavoSans-Regular_italic', 'TavoSans-RegularItalic'],
    source: join(sans, '400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
    family: 'TavoSans',
    style: 'RegularItalic',
  },
  {
    files: ['TavoSans-Regular_bold_italic'],
    source: join(sans, '700Bold_Italic/SourceSans3_700Bold_Italic.ttf'),
    family: 'TavoSans',
    style: 'BoldItalic',
  },
  {
    files: ['TavoSans-Light'],
    source: join(sans, '300Light/SourceSans3_300Light.ttf'),
    family: 'TavoSans',
    style: 'Light',
  },
  {
    files: ['TavoDisplay-Medium'],
    source: join(display, '500Medium/BricolageGrotesque_500Medium.ttf'),
    family: 'TavoDisplay',
    style: 'Medium',
  },
  {
    files: ['TavoDisplay-Medium_bold'],
    source: join(display, '700Bold/BricolageGrotesque_700Bold.ttf'),
    family: 'TavoDisplay',
    style: 'Bold',
  },
];

for (const { files, source, family, style } of CUTS) {
  const font = renameFont(readFileSync(source), family, style);
  for (const file of files) writeFileSync(join(target, `${file}.ttf`), font);
  writeFileSync(join(target, `${files[0]}.woff2`), packFont(font));
}
copyFileSync(join(sans, 'LICENSE_FONT'), join(target, 'LICENSE-TavoSans.txt'));
copyFileSync(join(display, 'LICENSE_FONT'), join(target, 'LICENSE-TavoDisplay.txt'));
