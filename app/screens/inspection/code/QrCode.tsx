import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { drawBarcode } from '../../../platform/drawBarcode';

interface QrCodeProps {
  value: string;
  size: number;
  /** Whether each character of the value stands for one byte. */
  isBinary?: boolean;
}

/** The quiet zone that scanners need, in modules. */
const MARGIN = 2;

/** A QR code as a single vector shape. Throws if the value has no valid code, since an empty square would mislead. */
export function QrCode({ value, size, isBinary = false }: QrCodeProps) {
  const { count, shape } = useMemo(
    () => drawBarcode('qrcode', value, { eclevel: 'M', binarytext: isBinary }),
    [value, isBinary],
  );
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
