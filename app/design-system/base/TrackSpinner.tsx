import { Animated } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { LoopAnimation } from './LoopAnimation';

interface TrackSpinnerProps {
  /** Raw colours of the round track and of the train that runs on it. */
  track: string;
  train: string;
}

const LENGTH = 2 * Math.PI * 20;

/** A train on a round track; fills the box it stands in. */
export const TrackSpinner = ({ track, train }: TrackSpinnerProps) => (
  <LoopAnimation duration={1400}>
    {(progress) => {
      const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
      return (
        <Animated.View style={{ width: '100%', height: '100%', transform: [{ rotate }] }}>
          <Svg width="100%" height="100%" viewBox="0 0 48 48">
            <Circle cx={24} cy={24} r={20} fill="none" stroke={track} strokeWidth={4} />
            <Circle
              cx={24}
              cy={24}
              r={20}
              fill="none"
              stroke={train}
              strokeWidth={4}
              strokeLinecap="round"
              strokeDasharray={`${LENGTH * 0.28} ${LENGTH}`}
            />
          </Svg>
        </Animated.View>
      );
    }}
  </LoopAnimation>
);
