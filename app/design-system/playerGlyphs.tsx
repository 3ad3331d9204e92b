import { Path, Svg } from 'react-native-svg';

interface GlyphProps {
  /** Colour value of the shape. Holes are transparent. */
  backgroundColor: string;
  width?: number;
  height?: number;
}

const DISC = 'M30 0A30 30 0 1 1 30 60A30 30 0 1 1 30 0Z';
const PLAY = 'M20.91 17.04A3 3 0 0 1 25.75 14.67L42.41 27.63A3 3 0 0 1 42.41 32.37L25.75 45.33A3 3 0 0 1 20.91 42.96Z';
const PAUSE =
  'M21 20.25A2.25 2.25 0 0 1 25.5 20.25V39.75A2.25 2.25 0 0 1 21 39.75Z' +
  'M34.5 20.25A2.25 2.25 0 0 1 39 20.25V39.75A2.25 2.25 0 0 1 34.5 39.75Z';

const Disc = ({ sign, backgroundColor, width = 60, height = 60 }: GlyphProps & { sign: string }) => (
  <Svg width={width} height={height} viewBox="0 0 60 60">
    <Path d={DISC + sign} fill={backgroundColor} fillRule="evenodd" />
  </Svg>
);

export const PlayIcon = (props: GlyphProps) => <Disc {...props} sign={PLAY} />;
export const PauseIcon = (props: GlyphProps) => <Disc {...props} sign={PAUSE} />;

const SKIP = 'M5 5V25L23.6 15ZM25 5V25';
const JUMP = 'M25.5 16.5A10.5 10.5 0 1 1 15 6H18.5M15 2L19 6L15 10';
const FIFTEEN =
  'M10.4 14.6L12.4 13.2V20.8M19 13.2H15.8L15.4 16.6C17.2 15.6 19.4 16.4 19.4 18.4C19.4 20.7 16.6 21.5 15 20';

interface LineDrawingProps extends GlyphProps {
  lines: string;
  isMirrored?: boolean;
  /** Digits on the shape. They are thinner, and aren't mirrored with it. */
  digits?: string;
}

function LineDrawing({ lines, isMirrored, digits, backgroundColor, width = 30, height = 30 }: LineDrawingProps) {
  const pen = { fill: 'none', stroke: backgroundColor, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={width} height={height} viewBox="0 0 30 30">
      <Path d={lines} strokeWidth={2} {...pen} {...(isMirrored && { transform: 'matrix(-1 0 0 1 30 0)' })} />
      {digits ? <Path d={digits} strokeWidth={1.75} {...pen} /> : null}
    </Svg>
  );
}

export const NextIcon = (props: GlyphProps) => <LineDrawing {...props} lines={SKIP} />;
export const PreviousIcon = (props: GlyphProps) => <LineDrawing {...props} lines={SKIP} isMirrored />;
export const ForwardIcon = (props: GlyphProps) => <LineDrawing {...props} lines={JUMP} digits={FIFTEEN} />;
export const BackwardIcon = (props: GlyphProps) => <LineDrawing {...props} lines={JUMP} digits={FIFTEEN} isMirrored />;
