import Svg, { Circle } from 'react-native-svg';
import { LoopAnimation } from './LoopAnimation';

interface TrackSpinnerProps {
  /** Colour values of the round track and the train. */
  track: string;
  train: string;
  /** False shows the first frame. */
  isPlaying?: boolean | undefined;
  speed?: number | undefined;
}

const round = { '0%': { transform: [{ rotate: '0deg' }] }, '100%': { transform: [{ rotate: '360deg' }] } };
const ring = { cx: 24, cy: 24, r: 20, fill: 'none', strokeWidth: 5 } as const;
const LENGTH = 2 * Math.PI * ring.r;

/** A train on a round track, as large as its container. */
export const TrackSpinner = ({ track, train, isPlaying, speed }: TrackSpinnerProps) => (
  <LoopAnimation
    keyframes={round}
    duration={1200}
    isPlaying={isPlaying}
    speed={speed}
    style={{ width: '100%', height: '100%' }}
  >
    <Svg width="100%" height="100%" viewBox="0 0 48 48">
      <Circle {...ring} stroke={track} />
      <Circle {...ring} stroke={train} strokeLinecap="round" strokeDasharray={`${LENGTH * 0.3} ${LENGTH}`} />
    </Svg>
  </LoopAnimation>
);
