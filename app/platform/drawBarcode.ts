import { azteccode, encode, qrcode } from './barcodeEncoders';

const encoders = { azteccode, qrcode };

/** One shape for all the dark modules, in a square of `count` by `count`. */
export interface DrawnBarcode {
  count: number;
  shape: string;
}

interface EncodedBarcode {
  /** The modules row by row, 1 for a dark one: a part of a longer list, from `o` on. */
  get(name: 'pixs'): { b: number[]; o: number; length: number };
  get(name: 'pixx'): number;
}

/** Throws when there is no symbol for the text, for an empty square helps nobody. */
export function drawBarcode(kind: 'azteccode' | 'qrcode', text: string, options: object = {}): DrawnBarcode {
  if (!text) throw new Error('There is nothing to draw');
  const [encoded] = encode(null, encoders[kind], text, options, true) as unknown as [EncodedBarcode];
  const { b: modules, o: first, length: end } = encoded.get('pixs');
  const pixs = modules.slice(first, first + end);
  const count = encoded.get('pixx');
  let shape = '';
  for (let at = 0; at < pixs.length; at += 1) {
    if (!pixs[at] || (at % count !== 0 && pixs[at - 1])) continue;
    let length = 1;
    while ((at + length) % count !== 0 && pixs[at + length]) length += 1;
    shape += `M${at % count} ${Math.floor(at / count)}h${length}v1h${-length}z`;
  }
  return { count, shape };
}
