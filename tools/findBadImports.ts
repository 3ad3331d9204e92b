import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** From the top of the house to the bottom: a room may use the rooms below it, never one above. */
const FLOORS = ['shell', 'screens', 'components', 'design-system', 'core', 'platform', 'images'];
const PLATFORMS = { ios: ['.ios', '.native', ''], android: ['.android', '.native', ''], web: ['.web', ''] };
const IMPORT = /^\s*(?:import|export)\s(type\s)?[^'";=]*['"]([^'"]+)|\b(?:import|require)\(\s*['"]([^'"]+)/gm;

/** Import cycles and upward imports, followed through the files of each platform as its bundle would. */
export function findBadImports(appFolder: string): string[] {
  const found = new Set<string>();
  const files = globSync('**/*.{ts,tsx}', { cwd: appFolder }).filter((file) => !file.includes('.test.'));
  const texts = new Map(files.map((file) => [file, readFileSync(join(appFolder, file), 'utf8')]));

  for (const suffixes of Object.values(PLATFORMS)) {
    const finished = new Set<string>();
    const resolve = (from: string, specifier: string) => {
      const path = join(dirname(from), specifier);
      return [path, join(path, 'index')]
        .flatMap((base) => suffixes.flatMap((suffix) => [`${base}${suffix}.ts`, `${base}${suffix}.tsx`]))
        .find((file) => texts.has(file));
    };
    const visit = (file: string, path: string[]) => {
      if (path.includes(file)) found.add(`cycle: ${[...path.slice(path.indexOf(file)), file].join(' > ')}`);
      if (path.includes(file) || finished.has(file)) return;
      for (const [, type, named, called] of texts.get(file)?.matchAll(IMPORT) ?? []) {
        const specifier = named ?? called ?? '';
        const target = specifier.startsWith('.') ? resolve(file, specifier) : undefined;
        if (!target) continue;
        if (floorOf(target) < floorOf(file)) found.add(`upwards: ${file} > ${target}`);
        if (!type) visit(target, [...path, file]);
      }
      finished.add(file);
    };
    for (const file of files) {
      const suffix = /\.(ios|android|native|web)(?=\.)/.exec(file)?.[0] ?? '';
      if (suffixes.includes(suffix)) visit(file, []);
    }
  }
  return [...found];
}

const floorOf = (file: string) => FLOORS.indexOf(file.split('/')[0] ?? '');
