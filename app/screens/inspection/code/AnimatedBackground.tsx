import { StyleSheet } from 'react-native';
import { LoopAnimation } from '../../../design-system/base/LoopAnimation';

interface AnimatedBackgroundProps {
  backgroundColor: string | undefined;
  /** Milliseconds from full to nothing. */
  speed: number | undefined;
}

/** A colour that comes and goes behind the picture of a running ticket. */
export const AnimatedBackground = ({ backgroundColor, speed }: AnimatedBackgroundProps) => (
  <LoopAnimation
    isEssential
    keyframes={{ '0%': { opacity: 1 }, '50%': { opacity: 0 }, '100%': { opacity: 1 } }}
    duration={2 * (speed || 1000)}
    style={[StyleSheet.absoluteFill, { backgroundColor }]}
  />
);
