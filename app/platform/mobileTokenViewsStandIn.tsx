import { useEffect, useReducer } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { drawBarcode } from './drawBarcode';
import { followInspection, getRunningInspection } from './mobileTokenStandIn';
import type { MobileTokenViews } from './mobileTokenTypes';

/** Milliseconds that a code is valid. */
const PERIOD = 10_000;

/** The current code; undefined without an inspection or when its nonces are used up. */
function getCode(): string | undefined {
  const inspection = getRunningInspection();
  const now = Date.now();
  const nonce = inspection?.encryptedNonces.find(({ validFrom, validTo }) => validFrom <= now && now < validTo);
  return inspection && nonce && `${inspection.tokenId}|${nonce.nonce}|${Math.floor(now / PERIOD)}`;
}

function useCode(): string | undefined {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => followInspection(redraw), []);
  const code = getCode();
  useEffect(() => {
    const timer = setTimeout(redraw, PERIOD - (Date.now() % PERIOD) + 1);
    return () => clearTimeout(timer);
  });
  return code;
}

const MARGIN = 2;

function BarcodeInspectionView({ size }: { size: number }) {
  const code = useCode();
  if (!code) return null;
  const { count, shape } = drawBarcode('azteccode', code);
  const side = count + 2 * MARGIN;
  return (
    <Svg width={size} height={size} viewBox={`${-MARGIN} ${-MARGIN} ${side} ${side}`}>
      <Rect x={-MARGIN} y={-MARGIN} width={side} height={side} fill="#FFF" />
      <Path d={shape} fill="#000" />
    </Svg>
  );
}

const COLOURS = ['#0B4F8A', '#037D67', '#A8325A', '#B25000', '#5B3FA0'];
const hash = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);

/** Draws petals whose number, length and colour depend on the code. */
function VisualInspectionView({ size }: { size: number }) {
  const code = useCode();
  if (!code) return null;
  const seed = hash(code);
  const petals = 4 + (seed % 6);
  const colour = COLOURS[Math.floor(seed / 7) % COLOURS.length];
  const radius = 10 + (Math.floor(seed / 41) % 6);
  return (
    <Svg width={size} height={size} viewBox="-50 -50 100 100">
      <Rect x={-50} y={-50} width={100} height={100} fill="#FFF" />
      {Array.from({ length: petals }, (_, index) => {
        const angle = (2 * Math.PI * index) / petals;
        // biome-ignore lint/suspicious/noArrayIndexKey: petals have no other name
        return <Circle key={index} cx={28 * Math.sin(angle)} cy={-28 * Math.cos(angle)} r={radius} fill={colour} />;
      })}
      <Circle r={9} fill="#1C2B33" />
    </Svg>
  );
}

export const mobileTokenViewsStandIn: MobileTokenViews = { BarcodeInspectionView, VisualInspectionView };
