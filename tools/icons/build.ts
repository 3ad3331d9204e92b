// Writes the app's icons, as drawn by the motifs: npm run icons
//
// --check only says whether the app's files are up to date. --dump FILE writes the shapes as JSON, --page FILE a page
// with all icons, and --sheet FILE a picture of them; --only Ticket,Bus limits these three to some subjects.
import { globSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Icon } from './motif.ts';
import { drawPage } from './page.ts';
import { drawSheet } from './sheet.ts';

const here = import.meta.dirname;
const target = join(here, '../../app/design-system/icons');
const option = (name: string) => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : (process.argv[at + 1] ?? '');
};

const subjectOf = ({ name }: Icon) => name.replace(/(Fill|Outline)?\d+(x\d+)?Icon$/, '');
const byName = (a: string, b: string) => (a < b ? -1 : 1);

async function loadIcons(): Promise<Icon[]> {
  const files = globSync('motifs/*.ts', { cwd: here }).sort(byName);
  const modules = await Promise.all(files.map((file) => import(join(here, file)) as Promise<{ motifs: Icon[][] }>));
  const icons = modules.flatMap(({ motifs }) => motifs.flat()).sort((a, b) => byName(a.name, b.name));
  const twice = icons.find((icon, index) => icon.name === icons[index + 1]?.name);
  if (twice) throw new Error(`${twice.name} is drawn twice`);
  return icons;
}

/** The files by name: the index, and a module for each icon, so that a bundle only contains those that it uses. */
function writeModules(icons: Icon[]): Map<string, string> {
  const files = new Map<string, string>();
  const note = '// Written by tools/icons/build.ts: change the motif there.\n';
  for (const icon of icons) {
    const row = `export const ${icon.name} = createIcon(${writeArguments(icon)});`;
    files.set(`motifs/${icon.name}.ts`, `${note}import { createIcon } from '../createIcon';\n\n${row}\n`);
  }
  const exports = icons.map(({ name }) => `export { ${name} } from './motifs/${name}';`);
  files.set('index.ts', `${note}${exports.join('\n')}\n`);
  return files;
}

function writeArguments({ name, width, height, viewBox, shapes }: Icon): string {
  const [only] = shapes;
  const isSimple = shapes.length === 1 && only?.fillRule === 'evenodd' && Object.keys(only).length === 3;
  const drawing = isSimple ? `'${only.d}'` : JSON.stringify(shapes);
  return [`'${name}'`, width, height, drawing, ...(viewBox ? [] : ['false'])].join(', ');
}

const icons = await loadIcons();
const only = option('only')?.split(',');
const chosen = only ? icons.filter((icon) => only.includes(subjectOf(icon))) : icons;
const [dump, page, sheet] = [option('dump'), option('page'), option('sheet')];
if (dump) writeFileSync(dump, JSON.stringify(chosen));
if (page) writeFileSync(page, drawPage(chosen));
if (sheet) await drawSheet(chosen, sheet);

if (!dump && !page && !sheet) {
  const files = writeModules(icons);
  if (process.argv.includes('--check')) {
    const known = new Set([...globSync('motifs/*.ts', { cwd: target }), 'index.ts']);
    const stale = [...files].filter(
      ([file, text]) => !known.delete(file) || readFileSync(join(target, file), 'utf8') !== text,
    );
    const wrong = [...stale.map(([file]) => file), ...known];
    if (wrong.length) console.log(`These icons are not up to date, run "npm run icons": ${wrong.join(', ')}`);
    process.exitCode = wrong.length ? 1 : 0;
  } else {
    rmSync(join(target, 'motifs'), { recursive: true, force: true });
    mkdirSync(join(target, 'motifs'));
    for (const [file, text] of files) writeFileSync(join(target, file), text);
    console.log(`${icons.length} icons`);
  }
}
