import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The names of all settings that a production build must have. */
export function listBuildSettings(project = '.'): string[] {
  const source = readFileSync(join(project, 'app/platform/buildSettings.ts'), 'utf8');
  return [...new Set(source.match(/EXPO_PUBLIC_[A-Z0-9_]+/g))];
}
