import { raw } from 'bwip-js';

/** An SVG path with all dark modules, in a square of `count` by `count` units. */
export interface DrawnBarcode {
  count: number;
  shape: string;
}

/** Throws if the text can't be encoded, rather than drawing an empty square. */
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
