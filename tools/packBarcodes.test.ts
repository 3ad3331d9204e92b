import { raw } from 'bwip-js';
import { drawBarcode } from '../app/platform/drawBarcode';

const encodeWithAll = raw as unknown as (kind: string, text: string, options: object) => [{ pixs: number[] }];

/** Row by row, 1 for a dark module. */
function readModules({ count, shape }: ReturnType<typeof drawBarcode>): number[] {
  const modules = new Array<number>(count * count).fill(0);
  for (const [, x, y, length] of shape.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    const first = Number(y) * count + Number(x);
    modules.fill(1, first, first + Number(length));
  }
  return modules;
}

const bytes = String.fromCharCode(...Array.from({ length: 256 }, (_, byte) => byte));

test.each([
  ['azteccode', 'a token, åpen for 2 dager', {}],
  ['azteccode', 'AB12, cd. 34: '.repeat(40), {}],
  ['azteccode', bytes, { binarytext: true }],
  ['azteccode', '7', { format: 'compact', eclevel: 50 }],
  ['qrcode', '0123456789'.repeat(9), { eclevel: 'M', binarytext: false }],
  ['qrcode', 'HTTPS://TAVO.EXAMPLE/ÆØÅ 漢字', { eclevel: 'M', binarytext: false }],
  ['qrcode', bytes.repeat(4), { eclevel: 'M', binarytext: true }],
] as const)('the packed encoders draw what the whole library draws: %s %#', (kind, text, options) => {
  const [symbol] = encodeWithAll(kind, text, { ...options });
  expect(readModules(drawBarcode(kind, text, { ...options }))).toEqual([...symbol.pixs]);
});

test('what is too long for a code is told', () => {
  for (const kind of ['azteccode', 'qrcode'] as const) expect(() => drawBarcode(kind, 'x'.repeat(9000))).toThrow();
  expect(() => drawBarcode('qrcode', '')).toThrow();
});
