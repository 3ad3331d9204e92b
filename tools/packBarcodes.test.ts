import { raw } from 'bwip-js';
import { packBarcodes } from './packBarcodes';

const packed: typeof raw = require(packBarcodes(process.cwd())).raw;

const bytes = String.fromCharCode(...Array.from({ length: 256 }, (_, byte) => byte));

test.each<[string, string, object]>([
  ['azteccode', 'a token, åpen for 2 dager', {}],
  ['azteccode', 'AB12, cd. 34: '.repeat(40), {}],
  ['azteccode', bytes, { binarytext: true }],
  ['azteccode', '7', { format: 'compact', eclevel: 50 }],
  ['qrcode', '0123456789'.repeat(9), { eclevel: 'M', binarytext: false }],
  ['qrcode', 'HTTPS://TAVO.EXAMPLE/ÆØÅ 漢字', { eclevel: 'M', binarytext: false }],
  ['qrcode', bytes.repeat(4), { eclevel: 'M', binarytext: true }],
])('the packed library encodes like the full one: %s %#', (kind, text, options) => {
  expect(raw(kind, text, { ...options })).toMatchObject(packed(kind, text, { ...options }));
});

test('refuses texts that are too long for a code', () => {
  for (const kind of ['azteccode', 'qrcode']) expect(() => packed(kind, 'x'.repeat(9000))).toThrow();
});
