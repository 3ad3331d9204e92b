import { raw } from 'bwip-js';

/** One shape for all the dark modules, in a square of `count` by `count`. */
export interface DrawnBarcode {
  count: number;
  shape: string;
}

/** Throws when there is no symbol for the text, for an empty square helps nobody. */
export function drawBarcode(kind: 'azteccode' | 'qrcode', text: string, options: object = {}): DrawnBarcode {
  if (!text) throw new Error('There is nothing to draw');
  const [symbol] = raw(kind, text, options);
  if (!symbol || !('pixs' in symbol)) throw new Error('This is no code of squares');
  const { pixs, pixx: count } = symbol;
  let shape = '';
  for (let at = 0; at < pixs.length; at += 1) {
    if (!pixs[at] || (at % count !== 0 && pixs[at - 1])) continue;
    let length = 1;
    while ((at + length) % count !== 0 && pixs[at + length]) length += 1;
    shape += `M${at % count} ${Math.floor(at / count)}h${length}v1h${-length}z`;
  }
  return { count, shape };
}
