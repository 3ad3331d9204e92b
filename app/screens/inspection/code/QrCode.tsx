import barcodes from 'bwip-js/generic';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';

interface QrCodeProps {
  value: string;
  size: number;
  /** Each character of the value stands for one byte. */
  isBinary?: boolean;
}

/** The free margin that readers need, in modules. */
const MARGIN = 2;

/** A code that is drawn as one shape, sharp at any size. Throws when there is none, for an empty square helps nobody. */
export function QrCode({ value, size, isBinary = false }: QrCodeProps) {
  const { count, shape } = useMemo(() => drawModules(value, isBinary), [value, isBinary]);
  return (
    <Svg width={size} height={size} viewBox={`${-MARGIN} ${-MARGIN} ${count + 2 * MARGIN} ${count + 2 * MARGIN}`}>
      <Path
        d={`M${-MARGIN} ${-MARGIN}h${count + 2 * MARGIN}v${count + 2 * MARGIN}h${-count - 2 * MARGIN}z`}
        fill="#FFF"
      />
      <Path d={shape} fill="#000" />
    </Svg>
  );
}

function drawModules(value: string, isBinary: boolean): { count: number; shape: string } {
  const options: object = { eclevel: 'M', binarytext: isBinary }; // its types lack the options of each kind
  const [symbol] = value ? barcodes.raw('qrcode', value, options) : [];
  if (!symbol || !('pixs' in symbol)) throw new Error('The code can not be drawn');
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
