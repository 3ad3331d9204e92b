import { readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { PluginObj, types } from '@babel/core';

const folder = join(import.meta.dirname, '../../app/design-system/icons');

/** The module of each icon, by the icon's name. */
function readIndex(): Map<string, string> {
  const index = readFileSync(join(folder, 'index.ts'), 'utf8');
  const lines = index.matchAll(/^export \{([^}]+)\} from '\.\/([^']+)'/gm);
  return new Map(
    [...lines].flatMap(([, names = '', file = '']) => names.split(',').map((name) => [name.trim(), file])),
  );
}

/**
 * A Babel plugin that lets a file import its icons from their own modules instead of the index, so that a bundle holds
 * only those that are used. An import that the index lacks stays unchanged, and the type check reports it.
 */
export function importIconModules({ types: t }: { types: typeof types }): PluginObj {
  const files = readIndex();
  return {
    visitor: {
      ImportDeclaration(path, { filename = '' }) {
        const { importKind, source, specifiers } = path.node;
        if (importKind === 'type' || !source.value.startsWith('.')) return;
        if (resolve(dirname(filename), source.value) !== folder) return;
        const imports = specifiers.map((specifier) => {
          const name = t.isImportSpecifier(specifier) && t.isIdentifier(specifier.imported) && specifier.imported.name;
          const file = name && files.get(name);
          return file && t.importDeclaration([specifier], t.stringLiteral(`${source.value}/${file}`));
        });
        if (imports.every((one) => typeof one === 'object')) path.replaceWithMultiple(imports);
      },
    },
  };
}
