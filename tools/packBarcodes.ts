// Writes the encoders of the two kinds of code that the app draws, a tenth of what bwip-js brings for a hundred. Run it
// after an update of bwip-js: npx node tools/packBarcodes.ts
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const source = readFileSync(join(root, 'node_modules/bwip-js/dist/bwipp.mjs'), 'utf8');
/** It begins with its licence. */
const [licence] = readFileSync(join(root, 'node_modules/bwip-js/dist/bwip-js-gen.mjs'), 'utf8').split('"use strict"');

/** Each function and each value of the file, by its name. */
const pieces = new Map(
  source
    .replace(/^\/\/.*\n|[ \t]*\/\/#\d+$/gm, '')
    .split(/^(?=(?:function|var|const|export) )/m)
    .map((piece) => [/^\w+ ([\w$]+)/.exec(piece)?.[1] ?? '', piece.trimEnd()]),
);
// The app draws by itself, so this only hands over what there is to draw.
pieces.set('bwipp_renmatrix', 'function bwipp_renmatrix() {\n    $_.bwipjs_rawstack.push($k[--$j]);\n}');

const packed = new Set<string>();
/** With all that it needs. */
function pack(name: string): void {
  const piece = pieces.get(name);
  if (!piece || packed.has(name)) return;
  packed.add(name);
  piece.match(/[\w$]+/g)?.forEach(pack);
}
for (const name of ['bwipp_encode', 'bwipp_azteccode', 'bwipp_qrcode']) pack(name);

const text = `${licence?.trim()}
// Written by tools/packBarcodes.ts
// @ts-nocheck

${[...pieces].flatMap(([name, piece]) => (packed.has(name) ? [piece] : [])).join('\n')}
export { bwipp_azteccode as azteccode, bwipp_encode as encode, bwipp_qrcode as qrcode };
`;
writeFileSync(join(root, 'app/platform/barcodeEncoders.ts'), text);
