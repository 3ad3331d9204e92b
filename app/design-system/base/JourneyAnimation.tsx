import Svg, { Circle, Path } from 'react-native-svg';
import { Box } from '../Box';
import { FIRST_STOP, getPlaceOnWay, LAST_STOP, linePath } from './journeyRoute';
import { LoopAnimation } from './LoopAnimation';
import type { Keyframes } from './LoopAnimationProps';

interface JourneyAnimationProps {
  /** Colour values. */
  track: string;
  train: string;
  firstStop: string;
  lastStop: string;
}

const VIEW_BOX = '0 0 246 78';
const DURATION = 2000;
const LINE_WIDTH = 13.6;
const STOP_RADIUS = 11;
const CARRIAGES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Delay between two carriages, as a fraction of the animation. */
const DISTANCE = 0.011;
/** Duration of one carriage's journey, as a fraction, so that the last one arrives at the end. */
const WAY = 1 - CARRIAGES.length * DISTANCE;
const FRAMES = 40;

const easeInOut = (t: number) => (1 - Math.cos(Math.PI * t)) / 2;

/**
 * Keyframes for a carriage. It is drawn on a layer of its own that moves by percentages, so the animation fits any
 * width.
 */
const journey: Keyframes = {};
for (let frame = 0; frame <= FRAMES; frame += 1) {
  const [x, y] = getPlaceOnWay(easeInOut(frame / FRAMES));
  const translateX = `${(((x - FIRST_STOP[0]) / 246) * 100).toFixed(2)}%`;
  const translateY = `${(((y - FIRST_STOP[1]) / 78) * 100).toFixed(2)}%`;
  journey[`${(frame / FRAMES) * WAY * 100}%`] = { transform: [{ translateX }, { translateY }] };
}
journey['100%'] = journey[`${WAY * 100}%`] ?? {};

const sheet = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;

/** An animated train between two stops, as wide as its container. */
export const JourneyAnimation = ({ track, train, firstStop, lastStop }: JourneyAnimationProps) => (
  <Box width="100%" style={{ aspectRatio: 246 / 78 }}>
    <Svg style={[sheet]} viewBox={VIEW_BOX}>
      <Path d={linePath} fill="none" stroke={track} strokeWidth={LINE_WIDTH} strokeLinecap="round" />
    </Svg>
    {CARRIAGES.map((carriage) => (
      <LoopAnimation
        key={carriage}
        keyframes={journey}
        duration={DURATION}
        delay={carriage * DISTANCE * DURATION}
        style={sheet}
      >
        <Svg width="100%" height="100%" viewBox={VIEW_BOX}>
          <Circle cx={FIRST_STOP[0]} cy={FIRST_STOP[1]} r={LINE_WIDTH / 2} fill={train} />
        </Svg>
      </LoopAnimation>
    ))}
    <Stop place={FIRST_STOP} color={firstStop} keyframes={departure} />
    <Stop place={LAST_STOP} color={lastStop} keyframes={arrival} />
  </Box>
);

const atRest = { transform: [{ scale: 1 }] };
const swollen = { transform: [{ scale: 1.2 }] };
const departure: Keyframes = { '0%': swollen, '18%': atRest, '88%': atRest, '100%': swollen };
const arrival: Keyframes = { '0%': atRest, '72%': atRest, '86%': swollen, '100%': atRest };

interface StopProps {
  place: readonly [x: number, y: number];
  color: string;
  keyframes: Keyframes;
}

const Stop = ({ place: [x, y], color, keyframes }: StopProps) => (
  <LoopAnimation
    keyframes={keyframes}
    duration={DURATION}
    easing="ease-in-out"
    style={[sheet, { transformOrigin: `${(x / 246) * 100}% ${(y / 78) * 100}%` }]}
  >
    <Svg width="100%" height="100%" viewBox={VIEW_BOX}>
      <Circle cx={x} cy={y} r={STOP_RADIUS} fill={color} />
    </Svg>
  </LoopAnimation>
);
