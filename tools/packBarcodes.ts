import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Replaces the library's `raw` function and only supports the two kinds of code that the app draws. */
const RAW = `
exports.raw = function (kind, text, options) {
  var encoders = { azteccode: bwipp_azteccode, qrcode: bwipp_qrcode };
  return bwipp_encode(null, encoders[kind], text, options, true).map(function (symbol) {
    var pixs = symbol.get('pixs'); // a part of a longer list
    return { pixs: pixs.b.slice(pixs.o, pixs.o + pixs.length), pixx: symbol.get('pixx'), pixy: symbol.get('pixy') };
  });
};`;

/** Extracts the tenth of bwip-js that the app uses, writes it into node_modules and returns its path. */
export function packBarcodes(root: string): string {
  const source = readFileSync(join(root, 'node_modules/bwip-js/dist/bwipp.mjs'), 'utf8');
  /** All functions and values of the file by name. */
  const pieces = new Map(
    source
      .replace(/^\/\/.*\n|[ \t]*\/\/#\d+$/gm, '')
      .split(/^(?=(?:function|var|const|export) )/m)
      .map((piece) => [/^\w+ ([\w$]+)/.exec(piece)?.[1] ?? '', piece.trimEnd()]),
  );
  // The app draws codes by itself, so this only returns their data.
  pieces.set('bwipp_renmatrix', 'function bwipp_renmatrix() {\n    $_.bwipjs_rawstack.push($k[--$j]);\n}');

  const packed = new Set<string>();
  /** Adds everything that the code uses, recursively. */
  const pack = (piece: string): void => {
    for (const name of piece.match(/[\w$]+/g) ?? []) {
      const needed = pieces.get(name);
      if (!needed || packed.has(name)) continue;
      packed.add(name);
      pack(needed);
    }
  };
  pack(RAW);
  const text = [...[...pieces].flatMap(([name, piece]) => (packed.has(name) ? [piece] : [])), RAW].join('\n');

  const folder = join(root, 'node_modules/.cache/tavo');
  const path = join(folder, 'bwip-js.js');
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return path;
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${path}.${process.pid}`, text); // renamed when complete, as others may read it
  renameSync(`${path}.${process.pid}`, path);
  return path;
}
